/** The state of one sandbox. Several can run in one process, so keep no state in modules. */
export interface World {
  /** The sandbox's own address, for links in responses. */
  origin: string;
  /** The sandbox's clock. */
  now: () => Date;
  /** How many editions of each product there are. More than one makes lists long. */
  editions: number;
}

/**
 * Defines a feature's own state. Each world creates it when it is first read:
 *
 *   const lists = perWorld(() => new Map<string, SavedList>());
 *   lists(world).get(id);
 */
export function perWorld<T>(create: (world: World) => T): (world: World) => T {
  const states = new WeakMap<World, { value: T }>();
  return (world) => {
    const state = states.get(world) ?? { value: create(world) };
    states.set(world, state);
    return state.value;
  };
}
