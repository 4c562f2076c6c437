import { pictures } from './pictures';
import type { Loaded, Resource } from './Resource';
import { caches } from './ResourceCache';

/** Everything loaded, of whatever kind, for those who watch over the memory. */
export const resources = {
  /** What is in memory under an address; a packed picture too. */
  find(address: string): Loaded | null {
    const picture = pictures.get(address);
    if (picture) return picture;
    for (const cache of caches) {
      const found = cache.get(address);
      if (found) return found;
    }
    return null;
  },

  /** Whatever can be released: files, atlases, loose pictures and the like, but no single packed picture. */
  get all(): Resource[] {
    return caches.flatMap(cache => [...cache.all]);
  },

  /**
   * Frees what stands at an address; for a packed picture that is its whole atlas. False when nothing is there,
   * or when any of it is locked, shown or just asked for.
   */
  release(address: string): boolean {
    const sheet = pictures.get(address)?.sheet.address ?? address;
    return caches.some(cache => cache.release(sheet));
  },

  /** Bytes in use. */
  get memory(): number {
    return resources.all.reduce((sum, resource) => sum + resource.memory, 0);
  },
  get graphics(): number {
    return resources.all.reduce((sum, resource) => sum + resource.graphics, 0);
  },

  /** Ends every load of an owner, of whatever kind, without an answer. */
  withdraw(owner: object): void {
    for (const cache of caches) cache.withdraw(owner);
  },
};
