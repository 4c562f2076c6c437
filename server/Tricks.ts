/** A misbehaviour, for tests: what the platform does to the next answers of one action. */
export interface Trick {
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

/** The tricks that are played at present, by the name of what they meet. */
export class Tricks<T extends { times?: number } = Trick> {
  private readonly played = new Map<string, T>();

  play(name: string, trick: T): void {
    this.played.set(name, { ...trick });
  }

  stop(name?: string): void {
    if (name) this.played.delete(name);
    else this.played.clear();
  }

  /** The trick for one occasion, which uses it up. */
  take(name: string): Partial<T> {
    const trick = this.played.get(name);
    if (!trick) return {};
    if (trick.times !== undefined && --trick.times <= 0) this.played.delete(name);
    return trick;
  }
}
