import type { HttpRequest, TransportCallbacks } from './transports';

export function fetchTransport(exchange: HttpRequest, outcome: TransportCallbacks): () => void {
  const control = new AbortController();
  carry(exchange, control.signal, () => outcome.progress()).then(
    reply => outcome.end(reply),
    reason => outcome.fail(reason),
  );
  return () => control.abort();
}

async function carry(exchange: HttpRequest, signal: AbortSignal, progress: () => void): Promise<ArrayBuffer> {
  const { url, ...how } = exchange;
  const response = await fetch(url, { ...how, signal });
  if (!response.ok) throw new Error(`the server answered ${response.status}`);
  if (!response.body) return response.arrayBuffer();
  const pieces: Uint8Array<ArrayBuffer>[] = [];
  const reader = response.body.getReader();
  for (let next = await reader.read(); !next.done; next = await reader.read()) {
    progress();
    pieces.push(next.value);
  }
  return joined(pieces);
}

function joined(pieces: readonly Uint8Array[]): ArrayBuffer {
  const whole = new Uint8Array(pieces.reduce((sum, { length }) => sum + length, 0));
  let at = 0;
  for (const piece of pieces) {
    whole.set(piece, at);
    at += piece.length;
  }
  return whole.buffer;
}
