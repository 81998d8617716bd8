export const ComplementaryProducts = () => null;
