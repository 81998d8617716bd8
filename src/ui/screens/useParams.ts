import { type RouteProp, useRoute } from '@react-navigation/native';
import type { ParamsOf, RouteName } from '@/core/routeParams';

const NONE = {};

/**
 * The parameters of the current page, by the name of its route:
 *
 *   const { id } = useParams<typeof AddressStackScreens.EDIT_ADDRESS_SCREEN>();
 */
export function useParams<Name extends RouteName>(): ParamsOf<Name> {
  const { params = NONE } = useRoute<RouteProp<Record<string, object | undefined>>>();
  // The type says what the page must be opened with, and `navigate` checks it.
  return params as ParamsOf<Name>;
}
