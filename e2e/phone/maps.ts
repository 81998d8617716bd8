import type { Screen } from './screen';
import { type View, viewsOfKind } from './view';

/** Google's map on the screen. */
export function makeMap({ views, send }: Screen) {
  function open(): View {
    const [map] = viewsOfKind('RNMapsMapView', views());
    if (!map) throw new Error('No map is open');
    return map;
  }
  return {
    /** Google's library has loaded. The map gets its markers only after that. */
    load: () => send(open(), 'topMapReady'),
    /** Whether the map is dark on a phone that is set to dark mode. */
    followsDarkMode: () => open().props.userInterfaceStyle === 'system',
  };
}
