import { platform } from './conf/platform';
import { start } from './start';

const page = globalThis as { platform?: object };
// The local server has put a stand-in there.
page.platform ??= platform;
start();
