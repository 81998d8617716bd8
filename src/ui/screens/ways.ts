interface Navigation {
  navigate: (screen: string, params: object, options?: { merge: boolean; pop: boolean }) => void;
}

/** Where a stack was led before. With new parameters it would go there once more. */
const NOWHERE_WITHIN = { screen: undefined, params: undefined, state: undefined };

/**
 * Leads back to a screen that is open, which keeps what it was opened with, or else opens it.
 * `navigate` alone puts a second copy on top.
 */
export function returnTo(navigation: Navigation, screen: string, params?: object): void {
  navigation.navigate(screen, { ...NOWHERE_WITHIN, ...params }, { merge: true, pop: true });
}

/** Opens a screen of a tab, with the tab's first page to go back to. */
export function openOnTab(
  navigation: Navigation,
  tab: string,
  screen: string,
  params?: object,
): void {
  navigation.navigate(tab, { screen, initial: false, params });
}
