import { LoginModel } from './LoginModel';

/**
 * Watches over a store that the server tells page by page. A page that follows the last one, or another request to
 * enter, begins the store anew: what is told again after a drop must not count twice.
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
