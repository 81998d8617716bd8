/**
 * Renders nothing, so the place of this block stays empty.
 */
export const ProductQuestionsPreviewBlock = () => null;
