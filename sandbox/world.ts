/** What one sandbox remembers. Several may run in one process, so nothing else may hold state. */
export interface World {
  /** The sandbox's own address, for links inside answers. */
  origin: string;
  /** The sandbox's clock. */
  now: () => Date;
  /** Editions of each product: one, unless lists must be long. */
  editions: number;
}

/**
 * A feature's own part of every world, made when it is first asked for:
 *
 *   const lists = part(() => new Map<string, SavedList>());
 *   lists(world).get(id);
 */
export function part<T>(create: (world: World) => T): (world: World) => T {
  const parts = new WeakMap<World, { value: T }>();
  return (world) => {
    const held = parts.get(world) ?? { value: create(world) };
    parts.set(world, held);
    return held.value;
  };
}
