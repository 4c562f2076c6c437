import { afterEach, expect } from 'vitest';
import { log } from '#engine/base/log';

// Runs before every unit test file.

// Node.js has no page, so a picture or skeleton with a relative address can't be loaded. That is no fault of the game.
const NO_PAGE = 'no page to load from';
const { fetch } = globalThis;
globalThis.fetch = (url, options) => (URL.canParse(String(url)) ? fetch(url, options) : Promise.reject(NO_PAGE));

// The engine catches what timers, tweens and scripts throw. In a test it must not go unnoticed: a test that throws
// there on purpose spies on `log.error`.
const STEP_ERROR = /^a (timer|tween|script or animation|deferred call) failed$/;
const thrown: unknown[] = [];
const logError = log.error;
log.error = (...what) => {
  if (STEP_ERROR.test(String(what[0]))) thrown.push(what[1]);
  else if (!what.includes(NO_PAGE)) logError(...what);
};
afterEach(() => expect(thrown.splice(0), 'errors thrown during a step').toEqual([]));
