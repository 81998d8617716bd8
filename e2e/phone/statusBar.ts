/** Android's status bar. The app draws behind it, and chooses the color of its icons. */
export function makeStatusBar() {
  let style = '';
  return {
    style: () => style,
    modules: {
      StatusBarManager: {
        getConstants: () => ({ HEIGHT: 24, DEFAULT_BACKGROUND_COLOR: '#000000' }),
        setStyle(newStyle: string) {
          style = newStyle;
        },
        setColor() {},
        setHidden() {},
        setTranslucent() {},
      },
    },
  };
}
