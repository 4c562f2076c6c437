import type { TotemRecord } from '#app/components/extend/TotemIcon';
import { TotemData } from '#app/data/TotemData';
import { ItemBox } from '#core/component/ItemBox';
import { PathMgr } from '#core/utils/PathMgr';
import type { Nodes } from '#generated/nodes';
import { stageOf } from './talents';

export interface TotemMainListItem extends Nodes<'totem/TotemMainListItem'> {}

const TOP_STAGE = 4;

/** A totem's card. Its frame shows the stage. */
export class TotemMainListItem extends ItemBox<TotemRecord> {
  protected override dataChanged(): void {
    const { id, activeLv } = this.item;
    const stage = stageOf(activeLv);
    this.img_icon.src = PathMgr.getTotemIcon(TotemData.getPic(id));
    this.img_bg.src = PathMgr.getRes(`totem/totem_frame_q${stage || 1}.png`);
    this.img_outer.visible = stage === TOP_STAGE;
    this.img_red.visible = TotemData.checkActiveUpgrade(id);
    this.setGray(!activeLv);
  }

  setGray(gray: boolean): void {
    const { img_icon, img_bg } = this;
    img_icon.gray = img_bg.gray = gray;
  }

  protected override showSelected(selected: boolean): void {
    this.img_selected.visible = selected;
  }
}
