import { View } from 'react-native';
import { GlobalButton } from '@/ui/buttons/GlobalButton';
import { LoadingIndicator } from '@/ui/loaders/LoadingIndicator';
import { EmptyDataState } from '@/ui/screens/EmptyDataState';
import { Colors } from '@/ui/theme/colors';
import { LayoutStyles } from '@/ui/theme/spacing';

interface NothingToShowProps {
  isPending: boolean;
  hasFailed: boolean;
  onTryAgain: () => void;
  /** Shown if there really are none. */
  title: string;
  text: string;
}

/**
 * Takes the place of an empty list in the sheet. Shows that the list is loading, has failed or is
 * empty.
 */
export function NothingToShow({
  isPending,
  hasFailed,
  onTryAgain,
  title,
  text,
}: NothingToShowProps) {
  if (isPending) {
    return (
      <View style={LayoutStyles.center}>
        <LoadingIndicator color={Colors.WHITE} />
      </View>
    );
  }
  if (!hasFailed) return <EmptyDataState color={Colors.WHITE} subtitle={text} title={title} />;
  return (
    <EmptyDataState color={Colors.WHITE} subtitle="Something went wrong" title="Error">
      <GlobalButton onPress={onTryAgain} title="Try Again?" variant="tertiary" />
    </EmptyDataState>
  );
}
