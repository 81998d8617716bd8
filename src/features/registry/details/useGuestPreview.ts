import { useEffect, useState } from 'react';

const SWITCHING = 500;

/** Lets the owner preview what guests see. The preview ends when they leave the page. */
export function useGuestPreview() {
  const [isPreviewMode, setIsPreviewMode] = useState(false);
  const [isWanted, setIsWanted] = useState(false);
  const isSwitching = isWanted !== isPreviewMode;

  useEffect(() => {
    if (!isSwitching) return;
    const switching = setTimeout(() => setIsPreviewMode(isWanted), SWITCHING);
    return () => clearTimeout(switching);
  }, [isSwitching, isWanted]);

  return {
    isPreviewMode,
    isSwitching,
    preview: () => setIsWanted(true),
    exitPreview: () => setIsWanted(false),
  };
}
