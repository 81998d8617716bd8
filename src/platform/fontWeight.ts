/** A phone finds the heavier faces of a family by itself. */
export function addFontWeight(_family: string, _weight: number, _file: number): void {}
