import { type ParamListBase, useNavigation } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import { type ReactNode, useLayoutEffect } from 'react';
import { useBackKeyPrevention } from '@/ui/screens/useBackKeyPrevention';
import { HeaderStyles } from '@/ui/theme/spacing';
import { HeaderBar, type HeaderBarProps } from './HeaderBar';
import { type HeaderBackOptions, useHeaderBack, useIsVisit } from './useHeaderBack';

interface GlobalHeaderProps extends Omit<HeaderBarProps, 'onBack'>, HeaderBackOptions {
  /** A header with a background color has no shadow and no border. */
  backgroundColor?: string;
  overrideHeight?: number;
  /** Replaces the usual `HeaderBar`. */
  children?: ReactNode;
}

const drawNothing = () => null;

/** Sets the navigator's header for the screen it is rendered in. Renders nothing itself. */
export function GlobalHeader({
  backgroundColor,
  overrideHeight: height,
  onGoBackFunction,
  overrideBackFunction,
  alternateScreenForNavigation,
  children,
  ...bar
}: GlobalHeaderProps) {
  const navigation = useNavigation<StackNavigationProp<ParamListBase>>();
  const onBack = useHeaderBack({
    onGoBackFunction,
    overrideBackFunction,
    alternateScreenForNavigation,
  });
  // A shopper who came from another stack goes back there, not to the page below in this stack.
  useBackKeyPrevention(onBack, useIsVisit());

  useLayoutEffect(() => {
    navigation.setOptions({
      headerLeft: drawNothing,
      headerRight: drawNothing,
      headerRightContainerStyle: { flexGrow: 0 },
      headerTitle: () => children ?? <HeaderBar {...bar} onBack={onBack} />,
      headerTitleAlign: 'left',
      headerTitleContainerStyle: { flexGrow: 1 },
      headerStyle: backgroundColor
        ? { ...HeaderStyles.noBorder, backgroundColor, height }
        : { height },
    });
  });

  return null;
}
