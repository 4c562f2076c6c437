/** A least-recently-used cache. Returns the empty string for an absent key. */
export class LRUCache<T> {
  private readonly entries = new Map<string, T>();

  constructor(private readonly capacity: number) {}

  get count(): number {
    return this.entries.size;
  }

  get hashmap(): ReadonlyMap<string, T> {
    return this.entries;
  }

  get(key: string): T | '' {
    if (!this.entries.has(key)) return '';
    const data = this.entries.get(key) as T;
    this.entries.delete(key);
    this.entries.set(key, data);
    return data;
  }

  /** Stores the data as the most recent entry, and returns the entry evicted for it. */
  pack(key: string, data: T): { key: string; data: T } | null {
    if (this.capacity <= 0) return null;
    this.entries.delete(key);
    this.entries.set(key, data);
    if (this.entries.size <= this.capacity) return null;
    const [oldest, old] = this.entries.entries().next().value as [string, T];
    this.entries.delete(oldest);
    return { key: oldest, data: old };
  }

  remove(key: string): void {
    this.entries.delete(key);
  }

  removeAll(): void {
    this.entries.clear();
  }
}
