import { HOSTS } from '../../page/conf/settings';

const originOf = (address: string): string => /^https?:\/\/[^/?]+/.exec(address)?.[0] ?? '';
const OPERATOR = new Set(Object.values(HOSTS).map(originOf));

/** Redirects the operator's addresses to the local server, over plain HTTP. */
export function useLocalNetwork(): void {
  const { fetch: reach, WebSocket: Line, location } = globalThis;
  const lead = (address: string) => localAddress(address, location.origin);
  globalThis.fetch = (address, how) => reach(typeof address === 'string' ? lead(address) : address, how);
  globalThis.WebSocket = class extends Line {
    constructor(address: string | URL) {
      super(String(address).replace(/^wss:/, 'ws:'));
    }
  };
}

function localAddress(address: string, local: string): string {
  const { miniGameFiles } = HOSTS;
  if (miniGameFiles && address.startsWith(miniGameFiles)) return local + address.slice(miniGameFiles.length);
  const origin = originOf(address);
  return origin && OPERATOR.has(origin) ? local + address.slice(origin.length) : address;
}
