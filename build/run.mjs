// Starts a TypeScript file of this project: node build/run.mjs FILE [arguments].
// The file's default export is its main function; what it throws ends the process with 1.
import { load, printError } from './load.mjs';

// Exits normally on a signal, so that exit handlers run. A closed terminal sends SIGHUP.
for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.on(signal, () => process.exit(0));

const [file, ...args] = process.argv.slice(2);
try {
  const module = await load(file);
  await module.default(args);
} catch (reason) {
  printError(reason);
  process.exit(1);
}
