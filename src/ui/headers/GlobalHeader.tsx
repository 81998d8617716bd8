import { type ParamListBase, useNavigation } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import { type ReactNode, useLayoutEffect } from 'react';
import { useBackKeyPrevention } from '@/ui/screens/useBackKeyPrevention';
import { HeaderStyles } from '@/ui/theme/spacing';
import { HeaderBar, type HeaderBarProps } from './HeaderBar';
import { type HeaderBackOptions, useHeaderBack, useIsVisit } from './useHeaderBack';

interface GlobalHeaderProps extends Omit<HeaderBarProps, 'onBack'>, HeaderBackOptions {
  /** Colours the header, which then has neither shadow nor border. */
  backgroundColor?: string;
  overrideHeight?: number;
  /** Drawn in place of the usual bar. */
  children?: ReactNode;
}

const drawNothing = () => null;

/** Sets the navigator's header for the screen that it is placed in; draws nothing where it stands. */
export function GlobalHeader({
  backgroundColor,
  overrideHeight: height,
  onGoBackFunction,
  overrideBackFunction,
  alternateScreenForNavigation,
  alternateScreenForNavigationParams,
  children,
  ...bar
}: GlobalHeaderProps) {
  const navigation = useNavigation<StackNavigationProp<ParamListBase>>();
  const onBack = useHeaderBack({
    onGoBackFunction,
    overrideBackFunction,
    alternateScreenForNavigation,
    alternateScreenForNavigationParams,
  });
  // The tab's own pages below this one are not where the shopper came from.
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
