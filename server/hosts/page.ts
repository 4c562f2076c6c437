import { makePlatform } from './platform';
import { ask } from './question';

/** A plain page gets a `platform` object too. */
const uid = new URLSearchParams(location.search).get('openId') ?? 'page';
Object.assign(globalThis, { platform: makePlatform(ask, { uid, token: '' }) });
