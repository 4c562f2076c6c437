import { Node, subjects } from '#engine';

const CARD = { width: 480, height: 92 };
const GAP = 8;

/** Cards on the top layer, one for each player, the oldest first. The column grows upwards from its lower edge. */
export class CardColumn extends Node {
  private readonly cards = new Map<number, Node>();

  /** `lowerEdge` counts from the bottom of the stage. */
  constructor(name: string, x: number, lowerEdge: number) {
    super();
    Object.assign(this, { name, x, bottom: lowerEdge, width: CARD.width, mouseThrough: true });
  }

  get rids(): number[] {
    return [...this.cards.keys()];
  }

  /** The card leaves the column when it emits `answered`. */
  put(rid: number, card: Node): void {
    this.drop(rid);
    this.cards.set(rid, this.addChild(card));
    card.on('answered', this, () => this.drop(rid));
    this.refit();
  }

  drop(rid: number): void {
    this.cards.get(rid)?.destroy();
    this.cards.delete(rid);
    this.refit();
  }

  private refit(): void {
    const step = CARD.height + GAP;
    const cards = [...this.cards.values()];
    for (const [i, card] of cards.entries()) card.y = i * step;
    subjects.set(this, cards);
    this.height = Math.max(0, this.cards.size * step - GAP);
    this.visible = this.cards.size > 0;
  }
}
