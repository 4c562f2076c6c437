import { BootCampData } from '#app/data/BootCampData';
import { ItemBox } from '#core/component/ItemBox';
import { L } from '#core/config/L';
import { PathMgr } from '#core/utils/PathMgr';
import type { Cfg } from '#formats/records';
import type { Nodes } from '#generated/nodes';

export interface BootCampTab extends Nodes<'bootCamp/BootCampTab'> {}

export class BootCampTab extends ItemBox<Cfg<'TrainingCampTabCfg'>> {
  protected override dataChanged(): void {
    const { id, name } = this.item;
    this.lbl_name.text = L.getLan(name);
    this.img_icon.src = PathMgr.getRes(`bootCamp/bootCamp_icon_${id}.png`);
    this.img_red.visible = BootCampData.checkTabShowRed(id);
  }

  protected override showSelected(selected: boolean): void {
    this.img_selected.visible = selected;
    this.lbl_name.strokeColor = selected ? '#a63700' : '#000000';
  }
}
