import { AComponent } from '#core/component/AComponent';
import { type Image, type Label, type Node, tweens } from '#engine';

const UNFOLD_MS = 500;

interface FoldNodes {
  img_body: Image;
  box_detail: Node;
  img_arrow: Image;
  lbl_fold: Label;
}

/** A row whose detail unfolds below its head. The scene's height is the folded one. */
export abstract class FoldRow<Row> extends AComponent {
  isUnfolded = false;

  private get nodes(): FoldNodes {
    return this as unknown as FoldNodes;
  }

  abstract setData(row: Row): void;
  protected abstract get detailHeight(): number;

  setUnfolded(isUnfolded: boolean): void {
    const { img_body, box_detail, img_arrow, lbl_fold } = this.nodes;
    const folded = box_detail.y;
    this.isUnfolded = box_detail.visible = isUnfolded;
    this.height = folded + (isUnfolded ? this.detailHeight : 0);
    lbl_fold.text = isUnfolded ? '收起' : '查看';
    img_arrow.rotation = isUnfolded ? 0 : 180;
    tweens.clearAll(img_body);
    if (isUnfolded) tweens.to(img_body, { height: this.height }, UNFOLD_MS);
    else img_body.height = folded;
  }
}
