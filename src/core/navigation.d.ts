// Lets `navigate` open any route in `routes.ts`, from any screen.
declare namespace ReactNavigation {
  interface RootParamList {
    [route: string]: object | undefined;
  }
}
