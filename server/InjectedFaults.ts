/** A misbehaviour, for tests: what the platform does to the next answers of one action. */
export interface Fault {
  /** How many answers it spoils; without a number all of them. */
  times?: number;
  /** Milliseconds before the answer. */
  delay?: number;
  /** Ends the connection without an answer. */
  drop?: boolean;
  /** Cuts the answer in the middle. */
  garble?: boolean;
  /** Gives the answer before the last one again. */
  repeat?: boolean;
  /** Fields that replace those of the answer: a refusal, or any other fact. */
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

  /** The fault for one occasion, which uses it up. */
  take(name: string): Partial<T> {
    const fault = this.active.get(name);
    if (!fault) return {};
    if (fault.times !== undefined && --fault.times <= 0) this.active.delete(name);
    return fault;
  }
}
