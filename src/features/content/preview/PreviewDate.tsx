/*
 * Lets the user pick the date for which content is previewed and then reload the content for it.
 * The choice lives in the `adminTools` state, not in this component: each date button or calendar
 * change writes it there at once, but content is only requested by Submit or Disable. Whether the
 * calendar is open is the parent's state, received as `hasCalendar` and changed through
 * `onToggleCalendar`.
 */
import { StyleSheet, Text, View } from 'react-native';
import { dateDayAdderOrSubtractor } from '@/core/dates/calendar';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { ContentKeys } from '@/features/content/documents/contentKeys';
import { getContentPage, getPlpFilterContent } from '@/features/content/documents/operations';
import { GlobalButton } from '@/ui/buttons/GlobalButton';
import { TextButton } from '@/ui/buttons/TextButton';
import { Calendar } from '@/ui/inputs/Calendar';
import { SheetBody } from '@/ui/sheets/SheetBody';
import { LayoutStyles, Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles } from '@/ui/theme/type';
import { setChosenDate, setPreviewEnabled } from './slice';

interface PreviewDateProps {
  hasCalendar: boolean;
  onToggleCalendar: () => void;
  requestClose: () => void;
}

/** Chooses the date to preview. "Submit" reloads the visible content. */
export function PreviewDate({ hasCalendar, onToggleCalendar, requestClose }: PreviewDateProps) {
  const dispatch = useAppDispatch();
  const { previewEnabled, chosenDate } = useAppSelector(({ adminTools }) => adminTools);

  // Null stands for today and is stored as null. Other days lose their milliseconds: 1700000000123
  // becomes 1700000000000.
  function preview(day: Date | null) {
    // The service expects whole seconds.
    dispatch(setChosenDate(day && Math.floor(day.getTime() / 1000) * 1000));
    // Every choice turns the preview on, "Today" included, so it stays on until Disable is
    // pressed.
    dispatch(setPreviewEnabled(true));
  }
  // Loads the two kinds of content again: the homepage and the product list filter. Both
  // dispatches start without waiting for each other.
  function reload() {
    dispatch(getContentPage({ payload: ContentKeys.HOMEPAGE }));
    dispatch(getPlpFilterContent());
  }
  // Both values are reset before the reload, so the requests start when the state already says
  // that preview is off. The sheet stays open, and the status row disappears because
  // `previewEnabled` is false.
  function disable() {
    dispatch(setPreviewEnabled(false));
    dispatch(setChosenDate(null));
    reload();
  }
  function submit() {
    reload();
    requestClose();
  }

  return (
    <SheetBody style={styles.sheet}>
      {previewEnabled && (
        <View style={styles.status}>
          <Text style={BodyTextStyles.medium}>Content Preview Enabled:</Text>
          <TextButton onPress={disable} title="Disable" underline />
        </View>
      )}
      <View style={styles.days}>
        <View style={LayoutStyles.fill}>
          <GlobalButton
            onPress={() => preview(dateDayAdderOrSubtractor(new Date(), 1))}
            title="Tomorrow"
            variant="tertiary"
          />
        </View>
        <View style={LayoutStyles.fill}>
          <GlobalButton onPress={() => preview(null)} title="Today" variant="tertiary" />
        </View>
      </View>
      <GlobalButton onPress={onToggleCalendar} title="Custom" variant="tertiary" />
      {hasCalendar && <Calendar date={new Date(chosenDate ?? Date.now())} onChange={preview} />}
      <GlobalButton onPress={submit} title="Submit" />
    </SheetBody>
  );
}

const styles = StyleSheet.create({
  sheet: { gap: Spacing.X3, paddingHorizontal: Spacing.GUTTER_TEXT },
  status: { flexDirection: 'row', justifyContent: 'center', gap: Spacing.X1 },
  days: { flexDirection: 'row', gap: Spacing.X3 },
});
