/** Redirects these addresses, and all that stands below them, to the local server. Its connections are plain. */
export function useLocalNetwork(services: readonly string[]): void {
  const { fetch: reach, WebSocket: Line, location } = globalThis;
  const lead = (address: string) => {
    const service = services.find(each => each && address.startsWith(each));
    return service ? location.origin + address.slice(service.length) : address;
  };
  globalThis.fetch = (address, how) => reach(typeof address === 'string' ? lead(address) : address, how);
  globalThis.WebSocket = class extends Line {
    constructor(address: string | URL) {
      super(String(address).replace(/^wss:/, 'ws:'));
    }
  };
}
