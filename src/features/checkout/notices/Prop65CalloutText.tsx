/** The warning that one state asks for. */
export function Prop65CalloutText() {
  return null;
}
