import type { ButtonEntry } from '#app/data/ActivityData';
import { AComponent } from '#core/component/AComponent';
import { covers, type Node, type Pointer } from '#engine';
import type { Nodes } from '#generated/nodes';

export interface MainLeftMore extends Nodes<'a__main/MainLeftMore'> {}

const HEIGHT = 100;
const CELL_WIDTH = 85;
/** Beside the cells. */
const EDGES = 40;

/** A bubble beside the button for more: it holds the buttons that found no room. There is one at most. */
export class MainLeftMore extends AComponent {
  static bublle: MainLeftMore | null = null;

  private m_pPosNode: Node | null = null;
  private m_pListData: readonly ButtonEntry[] = [];

  /** Opens the bubble beside a node, or closes it. */
  static showTips(parent: Node, node: Node, items: readonly ButtonEntry[]): void {
    if (MainLeftMore.bublle?.visible) {
      MainLeftMore.hideTips();
      return;
    }
    MainLeftMore.bublle ??= parent.addChild(new MainLeftMore());
    MainLeftMore.bublle.visible = true;
    MainLeftMore.bublle.pointAt(node, items);
  }
  static hideTips(): void {
    if (MainLeftMore.bublle) MainLeftMore.bublle.visible = false;
  }

  protected override onCreate(): void {
    this.parent?.on('up', this, this.onRelease);
    this.layOut();
  }

  protected override doDestroy(): void {
    if (MainLeftMore.bublle === this) MainLeftMore.bublle = null;
  }

  private pointAt(node: Node, items: readonly ButtonEntry[]): void {
    this.m_pPosNode = node;
    this.m_pListData = items;
    if (this.isCreated) this.layOut();
  }

  private layOut(): void {
    const node = this.m_pPosNode;
    if (!node || !this.parent) return;
    const width = this.m_pListData.length * CELL_WIDTH;
    this.list.width = width;
    this.list.array = [...this.m_pListData];
    this.resize(width + EDGES, HEIGHT);
    const corner = node.toStage();
    const { x, y } = this.parent.fromStage(corner.x, corner.y);
    this.moveTo(x + node.width - 5, y + (node.height - HEIGHT) / 2);
  }

  /** A release elsewhere closes the bubble; the node's own tap does so itself. */
  private onRelease(pointer: Pointer): void {
    const isOnButton = this.m_pPosNode && covers(this.m_pPosNode, pointer);
    if (this.visible && !isOnButton && !covers(this, pointer)) MainLeftMore.hideTips();
  }
}
