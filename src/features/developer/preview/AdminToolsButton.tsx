/*
 * Draws a gear button that opens a bottom sheet for choosing the preview date. The gear is active
 * while the preview is enabled in the store, whereas `useSheet` tracks whether the sheet is open.
 */
import { useState } from 'react';
import { Pressable } from 'react-native';
import { useAppSelector } from '@/core/store/hooks';
import { Icons } from '@/ui/icons/Icons';
import { BottomSheet } from '@/ui/sheets/BottomSheet';
import { useSheet } from '@/ui/sheets/useSheet';
import { ICON_HIT_SLOP } from '@/ui/theme/spacing';
import { PreviewDate } from './PreviewDate';

/** Shows the content as it will look on a chosen day. */
export function AdminToolsButton() {
  const { showSheet, openSheet, closeSheet } = useSheet();
  const isOn = useAppSelector(({ adminTools }) => adminTools.previewEnabled);
  // Kept here because the sheet's content is unmounted when it closes; a calendar that was showing
  // is there again at the next opening, as long as this button stays mounted.
  const [hasCalendar, setHasCalendar] = useState(false);
  return (
    <>
      <Pressable
        accessibilityLabel="Admin Tools"
        accessibilityRole="button"
        hitSlop={ICON_HIT_SLOP}
        onPress={openSheet}
        style={({ pressed }) => pressed && { opacity: 0.6 }}
      >
        <Icons.Gear active={isOn} />
      </Pressable>
      {showSheet && (
        <BottomSheet
          onClose={closeSheet}
          renderComponent={(close) => (
            <PreviewDate
              hasCalendar={hasCalendar}
              onToggleCalendar={() => setHasCalendar(!hasCalendar)}
              requestClose={close}
            />
          )}
        />
      )}
    </>
  );
}
