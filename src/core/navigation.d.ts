// Screens are opened by the names of the route tables, from anywhere in the tree.
declare namespace ReactNavigation {
  interface RootParamList {
    [route: string]: object | undefined;
  }
}
