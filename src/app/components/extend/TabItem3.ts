import type { Nodes } from '#generated/nodes';
import { TextTab, type TextTabLook } from '../base/TextTab';

export interface TabItem3 extends Nodes<'components/TabItem3'> {}

const TEXT_X_BESIDE_PICTURE = 35;

/** A small tab, which may carry a picture before its text. */
export class TabItem3 extends TextTab {
  protected readonly look: TextTabLook = { color: ['#eed8b4', '#ffffff'], stroke: ['#806744', '#8c5200'] };

  protected override dataChanged(): void {
    super.dataChanged();
    const { imgSkin = '' } = this.itemData ?? {};
    this.img_team.visible = Boolean(imgSkin);
    this.img_team.src = imgSkin;
    this.lbl_text.centerX = imgSkin ? null : 0;
    if (imgSkin) this.lbl_text.x = TEXT_X_BESIDE_PICTURE;
  }
}
