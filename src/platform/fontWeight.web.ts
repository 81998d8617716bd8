import { Asset } from 'expo-asset';

/** Draws texts of this weight with a face of their own: a browser would only smear the regular. */
export function addFontWeight(family: string, weight: number, file: number): void {
  const { uri } = Asset.fromModule(file);
  document.fonts.add(new FontFace(family, `url("${uri}")`, { weight: String(weight) }));
}
