import type { UprightProps } from './Upright';

/** A browser turns its pages by itself. */
export const Upright = ({ children }: UprightProps) => children;
