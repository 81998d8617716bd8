import { LoadingIndicator } from './LoadingIndicator';

const spinner = (color: string) => <LoadingIndicator color={color} />;

/** The `renderIcon` of a `GlobalButton` that shows a spinner while loading. */
export const buttonSpinner = (isLoading?: boolean) => (isLoading ? spinner : undefined);
