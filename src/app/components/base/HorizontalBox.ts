import { AComponent } from '#core/component/AComponent';
import { type Node, Row } from '#engine';
import type { Nodes } from '#generated/nodes';

export interface HorizontalBox extends Nodes<'components/HorizontalBox'> {}

type Side = 'left' | 'center' | 'right';

/** A row of any nodes, at one side of its room or in the middle. It scrolls when they take more than that. */
export class HorizontalBox extends AComponent {
  static readonly CENTER = 'center';
  static readonly LEFT = 'left';
  static readonly RIGHT = 'right';

  private readonly _hBox = new Row();
  private _align: Side = HorizontalBox.CENTER;

  protected override onCreate(): void {
    this.m_Panel.addChild(this._hBox);
    this.on('resize', this, this.layOut);
    this.layOut();
  }

  setSize(width: number, height: number): void {
    this.resize(width, height);
    this.place();
  }

  set space(gap: number) {
    this._hBox.gap = gap;
    this.layOut();
  }

  /** Where the box stands in its parent, and its row in the box. */
  set align(side: Side) {
    this._align = side;
    this.place();
    this.layOut();
  }

  addItem<T extends Node>(node: T): T {
    this._hBox.addChild(node);
    this.layOut();
    return node;
  }

  getItemAt(index: number): Node | undefined {
    return this._hBox.childAt(index);
  }
  get itemCount(): number {
    return this._hBox.numChildren;
  }

  /** Removes the items without destroying them. */
  removeAllItems(): void {
    this._hBox.removeChildren();
    this.layOut();
  }

  private place(): void {
    setSide(this, this._align);
  }

  private layOut(): void {
    if (!this.isCreated) return;
    const row = this._hBox;
    const room = ({ width, scaleX }: Node) => width * scaleX + row.gap;
    row.width = row.children.reduce((sum, item) => sum + room(item), 0);
    this.m_Panel.contentWidth = row.width;
    setSide(row, row.width > this.m_Panel.width ? null : this._align);
  }
}

const TIES = { left: 'left', center: 'centerX', right: 'right' } as const;

/** Aligns a node to one side of its parent or to the middle; null removes the alignment. */
function setSide(node: Node, side: Side | null): void {
  for (const tie of Object.values(TIES)) node[tie] = null;
  if (side) node[TIES[side]] = 0;
  else node.x = 0;
}
