/** The size of the area that a map shows, in degrees. */
export const SPAN = { latitudeDelta: 0.014, longitudeDelta: 0.015 };
