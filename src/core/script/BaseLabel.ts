import { type Node, Script } from '#engine';
import { L } from '../config/L';

/** Sets its label to a language text, unless code has set one. */
export class BaseLabel extends Script<Node & { text: string }> {
  /** The id of the text; 0 is none. */
  lan = 0;

  override onAwake(): void {
    if (this.lan && !this.owner.text) this.owner.text = L.getLan(this.lan);
  }
}
