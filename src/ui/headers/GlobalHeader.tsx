import { type ParamListBase, useNavigation, useRoute } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import { type ReactNode, use, useLayoutEffect } from 'react';
import { useBackKeyPrevention } from '@/ui/screens/useBackKeyPrevention';
import { IsHidden } from '@/ui/screens/useIsShown';
import { HeaderBar, type HeaderBarProps } from './HeaderBar';
import { removeHeader, setHeader } from './headerOptions';
import { type HeaderBackOptions, useHeaderBack, useIsVisit } from './useHeaderBack';

interface GlobalHeaderProps extends Omit<HeaderBarProps, 'onBack'>, HeaderBackOptions {
  backgroundColor?: string;
  overrideHeight?: number;
  /** Replaces the usual `HeaderBar`. */
  children?: ReactNode;
}

/**
 * Sets the navigator's header for the screen it is rendered in. Renders nothing itself. The stack
 * needs `HeaderOptions`. While the page is hidden, the header belongs to the page shown instead.
 */
export const GlobalHeader = (header: GlobalHeaderProps) =>
  use(IsHidden) ? null : <ShownHeader {...header} />;

function ShownHeader({
  backgroundColor,
  overrideHeight: height,
  onGoBackFunction,
  overrideBackFunction,
  alternateScreenForNavigation,
  children,
  ...bar
}: GlobalHeaderProps) {
  const navigation = useNavigation<StackNavigationProp<ParamListBase>>();
  const { key } = useRoute();
  const onBack = useHeaderBack({
    onGoBackFunction,
    overrideBackFunction,
    alternateScreenForNavigation,
  });
  // A shopper who came from another stack goes back there, not to the page below in this stack.
  useBackKeyPrevention(onBack, useIsVisit());

  useLayoutEffect(() => {
    const content = children ?? <HeaderBar {...bar} onBack={onBack} />;
    setHeader(key, { content, backgroundColor });
  });
  useLayoutEffect(() => () => removeHeader(key), [key]);
  useLayoutEffect(() => {
    if (height) navigation.setOptions({ headerStyle: { height } });
  }, [height, navigation]);

  return null;
}
