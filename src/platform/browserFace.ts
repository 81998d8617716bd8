/** A phone has the system's faces in every weight. */
export function addBrowserFace(_family: string, _weight: number, _file: number): void {}
