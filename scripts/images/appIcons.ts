import { type Drawing, place, RED, sign, WHITE } from './drawing';

const icon = (ground: string, scale: number): Drawing => {
  const edge = (108 - 64 * scale) / 2;
  return {
    width: 108,
    height: 108,
    shapes: `${ground}${place(edge, edge, scale, sign(RED))}`,
    scale: 1024 / 108,
  };
};

export const appIcon = icon(`<rect width="108" height="108" fill="${WHITE}"/>`, 1.2);

/** Android crops this icon to a shape of its own. Only the middle two thirds are always visible. */
export const appIconForeground = icon('', 0.72);

/** Android uses only the shape of this icon, and gives it a color of its own. */
export const notificationIcon: Drawing = { width: 64, height: 64, shapes: sign(WHITE), scale: 1.5 };
