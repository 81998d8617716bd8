// Metro resolves a packaged file to what an image, font or animation source takes.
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
