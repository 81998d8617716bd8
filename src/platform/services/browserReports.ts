declare global {
  /** Browsers only: the calls that a phone would have sent to outside services, oldest first. */
  var __reports: { service: string; call: string; details: unknown[] }[] | undefined;
}

export function keepReport(service: string, call: string, ...details: unknown[]): void {
  globalThis.__reports ??= [];
  globalThis.__reports.push({ service, call, details });
}
