/** The phone's crash reporting. */
export const CrashReports = {
  log(_line: string): void {},
  recordError(_error: Error, _name?: string): void {},
  setUserId(_id: string): void {},
};
