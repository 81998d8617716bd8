/**
 * Renders nothing and never calls `onPress`, whatever props it gets.
 */
export const CompleteTheLookButton = (_: {
  productId: string;
  variantId: string;
  onPress: () => void;
}) => null;
