import { makePlatform } from './platform';
import { ask } from './question';

/** On a page of its own the game finds a platform, too. */
const uid = new URLSearchParams(location.search).get('openId') ?? 'page';
Object.assign(globalThis, { platform: makePlatform(ask, { uid, token: '' }) });
