import type { IncomingMessage } from 'node:http';

const OWN = /^(https?:\/\/)?(localhost|127\.0\.0\.1|\[::1\])(:\d+)?$/;

/**
 * Whether a page of another site sends the request, in a browser on this machine. It could read the game's code, and play
 * in the developer's name. Its own host name may also lead here (DNS rebinding). Links to the page are fine, but none to an
 * action of the server.
 */
export function isForeign({ headers, url }: IncomingMessage): boolean {
  const { host = '', origin, 'sec-fetch-site': site, 'sec-fetch-mode': mode } = headers;
  if (!OWN.test(host)) return true;
  // Scripts and pictures are requested without an origin.
  if (origin) return !OWN.test(origin);
  return site === 'cross-site' && (mode !== 'navigate' || new URL(`http://local${url}`).searchParams.has('action'));
}
