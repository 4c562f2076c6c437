/** A misbehaviour, for tests: what the server does to the next answers of one action. */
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

/** The tricks that are played at present, by action. */
export class Tricks {
  private readonly played = new Map<string, Trick>();

  play(action: string, trick: Trick): void {
    this.played.set(action, { ...trick });
  }

  stop(action?: string): void {
    if (action) this.played.delete(action);
    else this.played.clear();
  }

  /** The trick for one answer, which uses it up. */
  take(action: string): Trick {
    const trick = this.played.get(action);
    if (!trick) return {};
    if (trick.times !== undefined && --trick.times <= 0) this.played.delete(action);
    return trick;
  }
}
