import JsBarcode from 'jsbarcode';
import { StyleSheet } from 'react-native';
import Svg, { Path, Rect } from 'react-native-svg';

const MARGIN = 10;

/** Encodes a text in Code 128, with "1" for each dark module. Empty if the text can't be encoded. */
export function code128(value: string): string {
  const drawing: { encodings?: { data: string }[] } = {};
  JsBarcode(drawing, value, { format: 'CODE128', valid: () => {} });
  return drawing.encodings?.map(({ data }) => data).join('') ?? '';
}

type BarcodeProps = {
  value: string;
  height: number;
  /** The width of the narrowest bar. */
  moduleWidth: number;
  background?: string;
};

/**
 * Draws a text as a Code 128 barcode, without the text below it. The code becomes narrower if its
 * container is too small. Draws nothing if the text can't be encoded.
 */
export function Barcode({ value, height, moduleWidth, background = 'transparent' }: BarcodeProps) {
  const modules = code128(value);
  if (!modules) return null;

  const bars = [...modules.matchAll(/1+/g)].map(
    ({ index, 0: { length } }) =>
      `M${MARGIN + index * moduleWidth} ${MARGIN}h${length * moduleWidth}v${height}h${-length * moduleWidth}z`,
  );
  const width = modules.length * moduleWidth + 2 * MARGIN;
  const fullHeight = height + 2 * MARGIN;
  return (
    <Svg
      accessibilityLabel="Barcode"
      height={fullHeight}
      preserveAspectRatio="none"
      style={styles.fitting}
      viewBox={`0 0 ${width} ${fullHeight}`}
      width={width}
    >
      <Rect fill={background} height="100%" width="100%" />
      <Path d={bars.join('')} fill="#000000" />
    </Svg>
  );
}

const styles = StyleSheet.create({ fitting: { maxWidth: '100%' } });
