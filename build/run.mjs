// Starts a TypeScript file of this project: node build/run.mjs FILE [arguments].
// The file's default export is its main function; what it throws ends the process with 1.
import { resolve } from 'node:path';
import { runnerImport } from 'vite';

const [file, ...args] = process.argv.slice(2);
const { module } = await runnerImport(resolve(file), { logLevel: 'error', configFile: false });
await module.default(args);
