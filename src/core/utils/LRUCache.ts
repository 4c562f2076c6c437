/** A map that forgets what was not used for longest. It answers an absent key with the empty text. */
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

  /** Keeps the data as the most recent; gives back what had to go for it. */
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
