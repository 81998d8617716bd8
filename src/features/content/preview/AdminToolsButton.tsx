/*
 * Shows a gear button that opens a bottom sheet with the preview date settings. The gear looks
 * active while the preview is on, which is read from the store, whereas the sheet and its calendar
 * are local state.
 */
import { useState } from 'react';
import { useAppSelector } from '@/core/store/hooks';
import { IconButton } from '@/ui/buttons/IconButton';
import { Icons } from '@/ui/icons/Icons';
import { BottomSheet } from '@/ui/sheets/BottomSheet';
import { useSheet } from '@/ui/sheets/useSheet';
import { PreviewDate } from './PreviewDate';

/** Opens the settings to preview the content on another date. */
export function AdminToolsButton() {
  const { showSheet, openSheet, closeSheet } = useSheet();
  const isOn = useAppSelector(({ adminTools }) => adminTools.previewEnabled);
  // Kept here and not in the sheet's content, so the calendar is still open or closed as before
  // when the sheet is opened again.
  const [hasCalendar, setHasCalendar] = useState(false);
  return (
    <>
      <IconButton label="Admin Tools" onPress={openSheet}>
        <Icons.Gear active={isOn} />
      </IconButton>
      {showSheet && (
        <BottomSheet
          spokenTitle="Preview"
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
