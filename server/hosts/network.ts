import { HOSTS } from '../../page/conf/settings';

const OPERATOR = /^https:\/\/[\w-]+\.quillmoor\.example(?=[/?]|$)/;

/** In this network the names of all the operator's services lead to the local server, which needs no certificate. */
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
