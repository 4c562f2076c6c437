import { pictures } from './pictures';
import type { Loaded, Resource } from './Resource';
import { caches } from './ResourceCache';

/** All loaded resources, for the memory manager. */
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
   * Frees the resource at an address; for a packed picture, its whole atlas. False if it is not loaded, or any of it is
   * locked, shown or just requested.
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

  /** The owners that wait for a load. */
  get waiting(): object[] {
    return caches.flatMap(cache => cache.waiting);
  },

  /** Cancels all loads of an owner, without calling back. */
  withdraw(owner: object): void {
    for (const cache of caches) cache.withdraw(owner);
  },
};
