import { parentPort } from 'node:worker_threads';
import { FIGURES } from './catalogue';

/** Worker thread: builds the model of each address it receives and sends back the file's bytes. */
parentPort?.on('message', (address: string) => {
  const bytes = FIGURES[address]();
  parentPort?.postMessage(bytes, [bytes.buffer as ArrayBuffer]);
});
