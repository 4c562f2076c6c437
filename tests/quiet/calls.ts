import { fetchTransport } from '#engine/net/fetchTransport';
import type { HttpRequest, TransportCallbacks } from '#engine/net/transports';

/** HTTP requests that have not ended yet. While a test awaits them, no game time passes. */
export const calls = new Set<Promise<void>>();

export function callServer(request: HttpRequest, outcome: TransportCallbacks): () => void {
  let abort = () => {};
  const call = new Promise<void>(done => {
    const finish = (report: () => void) => {
      calls.delete(call);
      done();
      report();
    };
    abort = fetchTransport(request, {
      progress: () => outcome.progress(),
      end: reply => finish(() => outcome.end(reply)),
      fail: reason => finish(() => outcome.fail(reason)),
    });
  });
  calls.add(call);
  return abort;
}
