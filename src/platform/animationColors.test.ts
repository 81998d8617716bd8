/*
 * Checks that a layer's color reaches the fill and stroke inside its nested group, while the path
 * there and a layer without a color stay equal.
 */
import { expect, it } from 'vitest';
import { recolored } from './animationColors';

const paint = (type: string) => ({ ty: type, c: { a: 0, k: [0, 0, 0, 1] } });
const layer = (nm: string) => ({
  ty: 4,
  nm,
  shapes: [{ ty: 'gr', it: [{ ty: 'sh' }, paint('fl'), paint('st')] }],
});

it('changes the color of the named layers only', () => {
  const file = {
    ...{ v: '5.7.4', fr: 60, ip: 0, op: 90, w: 10, h: 10, assets: [] },
    layers: [layer('Wheel'), layer('Base')],
  };
  const { layers } = recolored(file, { Wheel: '#ff0033' });
  // #ff0033 as fractions of 255: ff is 1, 00 is 0, and 33 is 51 / 255 = 0.2.
  const red = { a: 0, k: [1, 0, 0.2, 1] };
  expect(layers[0].shapes[0].it).toEqual([
    { ty: 'sh' },
    { ty: 'fl', c: red },
    { ty: 'st', c: red },
  ]);
  expect(layers[1]).toEqual(file.layers[1]);
});
