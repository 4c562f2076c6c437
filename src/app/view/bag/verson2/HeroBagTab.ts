import { ItemBox } from '#core/component/ItemBox';
import { PathMgr } from '#core/utils/PathMgr';
import { easing, tweens } from '#engine';
import type { Nodes } from '#generated/nodes';

export interface HeroBagTab extends Nodes<'bag/verson2/HeroBagTab'> {}

export interface BagTabEntry {
  text: string;
  funType: number;
  showRed: boolean;
}

const CHOSEN = { picture: 'heroBag_tab1', color: '#f5f1e0', strokeColor: '#7b490e', top: 47, fontSize: 27 };
const WAITING = { picture: 'heroBag_tab2', color: '#cbcce1', strokeColor: '#32315c', top: 46, fontSize: 25 };

/** A tab above the pages of the bag. It rises from below when the page opens. */
export class HeroBagTab extends ItemBox<BagTabEntry> {
  private hasRisen = false;

  protected override onCreate(): void {
    this.soundClose = false;
    this.restyle();
  }

  protected override dataChanged(): void {
    this.lbl_tab.text = this.item.text;
    this.img_red.visible = this.item.showRed;
    if (this.hasRisen) return;
    this.hasRisen = true;
    this.box.y = 2 * this.height;
    tweens.to(this.box, { y: 0 }, 200, { delay: 100 * this.index + 200, ease: easing.quad.out });
  }

  protected override showSelected(): void {
    if (this.isCreated && this.isAwaked) this.restyle();
  }

  private restyle(): void {
    const { picture, ...style } = this._isSelect ? CHOSEN : WAITING;
    this.img_bg.src = PathMgr.getRes(`heroBag/${picture}.png`);
    Object.assign(this.lbl_tab, style);
  }
}
