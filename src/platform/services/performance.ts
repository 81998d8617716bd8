import { guarded } from '../optionalModule';
import { firebaseService } from './firebase';

const performance = firebaseService('Performance tracing', () => {
  const library: typeof import('@react-native-firebase/perf') = require('@react-native-firebase/perf');
  return { ...library, traces: library.getPerformance() };
});

type HttpMethod = import('@react-native-firebase/perf').HttpMethod;

export type HttpOutcome = { status?: number; contentType?: string | null };
export type HttpMetric = { stop(outcome: HttpOutcome): Promise<void> };

/** Measures the duration of requests. A failure here never affects the request. */
export const HttpMetrics = {
  async start(url: string, method: HttpMethod): Promise<HttpMetric> {
    const metric = await guarded('Performance tracing', async () => {
      const service = performance();
      const started = service?.httpMetric(service.traces, url, method);
      await started?.start();
      return started;
    });
    return {
      async stop({ status, contentType }) {
        await guarded('Performance tracing', async () => {
          metric?.setHttpResponseCode(status ?? null);
          metric?.setResponseContentType(contentType ?? null);
          await metric?.stop();
        });
      },
    };
  },
};
