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

/** Android cuts its own shape out of this one: only the middle two thirds are sure to be seen. */
export const appIconForeground = icon('', 0.72);

/** Android draws it in one colour. */
export const notificationIcon: Drawing = { width: 64, height: 64, shapes: sign(WHITE), scale: 1.5 };
