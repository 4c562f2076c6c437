import { LoginModel } from './LoginModel';

/**
 * Tracks a store that arrives in pages. A page after the last one, or a new enter request, restarts the store, so that
 * data resent after a reconnect does not count twice.
 */
export class Pages {
  private entry = 0;
  private isWhole = false;

  constructor(private readonly empty: () => void) {}

  /** Before a page is taken in. */
  turn(isEnd = false): void {
    if (this.isWhole || this.entry !== LoginModel.entries) this.empty();
    this.entry = LoginModel.entries;
    this.isWhole = isEnd;
  }
}
