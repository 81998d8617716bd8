import { useState } from 'react';

/** Whether a screen draws its sheet. Each opening draws a new one. */
export function useSheet(initiallyShown = false) {
  const [showSheet, setShowSheet] = useState(initiallyShown);
  return {
    showSheet,
    openSheet: () => setShowSheet(true),
    closeSheet: () => setShowSheet(false),
  };
}
