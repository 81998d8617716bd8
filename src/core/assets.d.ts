// Metro turns these imports into values that images, fonts and animations accept as their source.
declare module '*.png' {
  const source: import('react-native').ImageSourcePropType;
  export default source;
}
declare module '*.ttf' {
  const source: number;
  export default source;
}
declare module '*.wasm' {
  const source: number;
  export default source;
}
