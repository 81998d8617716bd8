import { LoadingIndicator } from './LoadingIndicator';

const spinner = (color: string) => <LoadingIndicator color={color} />;

/** The icon of a `GlobalButton` whose work is under way. */
export const buttonSpinner = (isLoading?: boolean) => (isLoading ? spinner : undefined);
