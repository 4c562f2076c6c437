import { HOSTS } from '../../page/conf/settings';

const OPERATOR = /^https:\/\/[\w-]+\.quillmoor\.example(?=[/?]|$)/;

/** Redirects the operator's host names to the local server, over plain HTTP. */
export function useLocalNetwork(): void {
  const { fetch: reach, WebSocket: Line } = globalThis;
  globalThis.fetch = (address, how) => reach(typeof address === 'string' ? lead(address) : address, how);
  globalThis.WebSocket = class extends Line {
    constructor(address: string | URL) {
      super(String(address).replace(/^wss:/, 'ws:'));
    }
  };
}

function lead(address: string): string {
  if (address.startsWith(HOSTS.miniGameFiles)) return `${location.origin}/${address.slice(HOSTS.miniGameFiles.length)}`;
  return address.replace(OPERATOR, location.origin);
}
