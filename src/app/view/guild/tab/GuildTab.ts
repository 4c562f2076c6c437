import type { GuildTabInfo } from '#app/components/base/TabInfo';
import { AComponent } from '#core/component/AComponent';
import { PathMgr } from '#core/utils/PathMgr';
import type { Nodes } from '#generated/nodes';

export interface GuildTab extends Nodes<'guild/tab/GuildTab'> {}

const EDGE = { width: 150, normal: 'com_tab16', selected: 'com_tab17' };
const MIDDLE = { width: 130, normal: 'com_tab18', selected: 'com_tab19' };
/** In a strip of so many tabs or fewer, the outer labels move inwards. */
const FEW_TABS = 3;
const LABEL_SHIFT = 5;

/** One button of the guild panel's strip. */
export class GuildTab extends AComponent {
  setTab({ tabText, redKey, isLock }: GuildTabInfo, index: number, count: number): void {
    const { img_bg, img_select, lbl_normal, lbl_select, img_red } = this;
    const isFirst = index === 0;
    const isLast = !isFirst && index === count - 1;
    const look = isFirst || isLast ? EDGE : MIDDLE;
    this.width = look.width;
    img_bg.src = PathMgr.getRes(`guild/${look.normal}.png`);
    img_select.src = PathMgr.getRes(`guild/${look.selected}.png`);
    img_bg.gray = isLock;
    for (const image of [img_bg, img_select]) {
      image.width = look.width + 2;
      image.scaleX = isLast ? -1 : 1;
      image.x = isLast ? look.width + 1 : -1;
    }
    for (const label of [lbl_normal, lbl_select]) {
      label.text = tabText;
      label.centerX = count > FEW_TABS ? 0 : LABEL_SHIFT * (Number(isFirst) - Number(isLast));
    }
    if (redKey) img_red.setKey(redKey);
  }

  set selected(isSelected: boolean) {
    const { img_select, lbl_select, lbl_normal } = this;
    img_select.visible = lbl_select.visible = isSelected;
    lbl_normal.visible = !isSelected;
  }
}
