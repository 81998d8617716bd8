import { Asset } from 'expo-asset';

/** A face that a browser lacks, or would only make up by smearing the regular one. */
export function addBrowserFace(family: string, weight: number, file: number): void {
  const { uri } = Asset.fromModule(file);
  document.fonts.add(new FontFace(family, `url("${uri}")`, { weight: String(weight) }));
}
