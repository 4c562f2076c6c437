import { parentPort } from 'node:worker_threads';
import { FIGURES } from './catalogue';

/** Makes the figures whose addresses it is sent, one at a time. */
parentPort?.on('message', (address: string) => {
  const bytes = FIGURES[address]();
  parentPort?.postMessage(bytes, [bytes.buffer as ArrayBuffer]);
});
