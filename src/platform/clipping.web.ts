import { StyleSheet } from 'react-native';

/**
 * Keeps browsers from scrolling views with `overflow: 'hidden'`. Otherwise a page could be moved
 * aside to show the closed drawer next to it, and would stay there.
 */
export function installClipping(): void {
  // All of these views share one CSS rule, which is added when it is first needed.
  StyleSheet.create({ view: { overflow: 'hidden' } });
  const styles = document.querySelector<HTMLStyleElement>('#react-native-stylesheet');
  for (const rule of styles?.sheet?.cssRules ?? []) {
    if (!(rule instanceof CSSStyleRule) || rule.style.overflow !== 'hidden') continue;
    rule.style.overflow = 'clip';
    // With `clip`, a long text would no longer shrink to fit into its row.
    rule.style.minWidth = '0';
    rule.style.minHeight = '0';
  }
}
