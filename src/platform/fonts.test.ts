import { expect, test } from 'vitest';
import config from '../../app.config';
import { FAMILIES } from './fonts.web';

test('phones bundle the same fonts that browsers load', () => {
  const plugin = config.plugins?.find(([name]) => name === 'expo-font');
  const packaged = plugin?.[1].android.fonts.map(
    (font: { fontFamily: string; fontDefinitions: { weight: number }[] }) => [
      font.fontFamily,
      font.fontDefinitions.map(({ weight }) => String(weight)),
    ],
  );
  const { Roboto: _system, ...shown } = FAMILIES;
  expect(packaged).toEqual(
    Object.entries(shown).map(([family, files]) => [family, Object.keys(files)]),
  );
});
