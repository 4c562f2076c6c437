import { getPriority, setPriority } from 'node:os';
import { makeScreens, writeScenes } from './screens';

/** In these tests no real time passes. The browser tests beside them may time out, so they get the processor first. */
const NICENESS = 5;

/** Generates the screens first: the sources import the generated code, and tests open the scenes. */
export default async function beforeTests(): Promise<void> {
  setPriority(Math.max(getPriority(), NICENESS));
  // Vite's own mapping of stack traces throws on modules from its cache, which would hide the fault.
  Reflect.deleteProperty(Error, 'prepareStackTrace');
  await writeScenes(await makeScreens());
}
