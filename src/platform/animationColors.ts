/** The contents of a vector animation's file. */
export type AnimationFile = import('lottie-react-native').AnimationObject;

type Rgba = [number, number, number, number];

function rgbaOf(hex: string): Rgba {
  const part = (at: number) => Number.parseInt(hex.slice(at, at + 2), 16) / 255;
  return [part(1), part(3), part(5), 1];
}

const isPaint = (type: unknown) => type === 'fl' || type === 'st';

/** Changes the fills and strokes of the named layers and groups to these colors (#rrggbb). */
export function recolored(file: AnimationFile, colors: Record<string, string>): AnimationFile {
  const repaint = (node: unknown, inherited?: string): unknown => {
    if (Array.isArray(node)) return node.map((entry) => repaint(entry, inherited));
    if (typeof node !== 'object' || node === null) return node;

    const name = 'nm' in node ? String(node.nm) : '';
    const color = colors[name] ?? inherited;
    if (color && 'ty' in node && isPaint(node.ty))
      return { ...node, c: { a: 0, k: rgbaOf(color) } };
    return Object.fromEntries(
      Object.entries(node).map(([key, value]) => [key, repaint(value, color)]),
    );
  };
  return { ...file, layers: file.layers.map((layer) => repaint(layer)) };
}
