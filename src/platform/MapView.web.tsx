export { DrawnMap as MapView } from './DrawnMap';
export type { MapViewProps } from './MapView';
