/** A fault that a test injects into the platform's next answers to one action. */
export interface Fault {
  /** How many answers it affects. By default all. */
  times?: number;
  /** Milliseconds before the answer. */
  delay?: number;
  /** Closes the connection without an answer. */
  drop?: boolean;
  /** Truncates the answer. */
  garble?: boolean;
  /** Fields that replace those of the answer. */
  reply?: Record<string, unknown>;
}

/** The faults that are active, by the name of the action or message they affect. */
export class InjectedFaults<T extends { times?: number } = Fault> {
  private readonly active = new Map<string, T>();

  inject(name: string, fault: T): void {
    this.active.set(name, { ...fault });
  }

  clear(name?: string): void {
    if (name) this.active.delete(name);
    else this.active.clear();
  }

  /** The active fault of that name, counted as used once. */
  take(name: string): Partial<T> {
    const fault = this.active.get(name);
    if (!fault) return {};
    if (fault.times !== undefined && --fault.times <= 0) this.active.delete(name);
    return fault;
  }
}
