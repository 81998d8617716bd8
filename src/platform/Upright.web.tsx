import type { UprightProps } from './Upright';

/** Browsers rotate their pages themselves. */
export const Upright = ({ children }: UprightProps) => children;
