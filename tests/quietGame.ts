// The whole game in Node.js, without a screen, against the real local server. See docs/testing.md.

import './quiet/client';

export { expectError, takeErrors } from './quiet/errors';
export * from './quiet/flows';
export * from './quiet/screen';
export * from './quiet/serverControl';
export * from './quiet/session';
export { pass, until } from './quiet/time';
