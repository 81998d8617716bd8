/**
 * The compiler only accepts built-ins of ES2022 (`lib` in tsconfig.json), because the phone's
 * JavaScript engine lacks many newer ones. It does have this one.
 */
interface Array<T> {
  findLast<Found extends T>(
    isWanted: (value: T, index: number, array: T[]) => value is Found,
  ): Found | undefined;
  findLast(isWanted: (value: T, index: number, array: T[]) => unknown): T | undefined;
}
interface ReadonlyArray<T> {
  findLast<Found extends T>(
    isWanted: (value: T, index: number, array: readonly T[]) => value is Found,
  ): Found | undefined;
  findLast(isWanted: (value: T, index: number, array: readonly T[]) => unknown): T | undefined;
}
