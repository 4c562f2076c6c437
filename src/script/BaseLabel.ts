import { L } from '#app/config/L';
import { type Node, Script } from '#engine';

/** Puts a language text into its label, unless code was there first. */
export class BaseLabel extends Script<Node & { text: string }> {
  /** The id of the text; 0 is none. */
  lan = 0;

  override onAwake(): void {
    if (this.lan && !this.owner.text) this.owner.text = L.getLan(this.lan);
  }
}
