import { parentPort } from 'node:worker_threads';
import { CACHED_MODELS } from './catalogue';

/** Worker thread: builds the model of each address it receives and sends back the file's bytes. */
parentPort?.on('message', (address: string) => {
  const bytes = CACHED_MODELS[address]();
  parentPort?.postMessage(bytes, [bytes.buffer as ArrayBuffer]);
});
