import { ItemData } from '#app/data/ItemData';
import { SevenLoginData } from '#app/data/SevenLoginData';
import { AUtils } from '#app/utils/AUtils';
import { ItemBox } from '#core/component/ItemBox';
import { L } from '#core/config/L';
import { R } from '#core/R';
import { PathMgr } from '#core/utils/PathMgr';
import { EEvent } from '#enums/event/EEvent';
import type { Cfg } from '#formats/records';
import type { Nodes } from '#generated/nodes';

export interface SevenLoginItem extends Nodes<'sevenLogin/SevenLoginItem'> {}

const TEXT_DAY = 6013008;

export const sevenLoginSprite = (name: string): string => PathMgr.getRes(`sevenLogin/sevenLogin_${name}.png`);

export class SevenLoginItem extends ItemBox<Cfg<'SevenDaysLoadingCfg'> | undefined> {
  protected override onCreate(): void {
    this.on('click', this, this.onTap);
  }

  protected override dataChanged(): void {
    this.visible = this.itemData !== undefined;
    if (!this.itemData) return;
    const { days, name, showModel } = this.itemData;
    const style = showModel ? 2 : 1;
    this.img_bg.src = sevenLoginSprite(`ItemBg${style}`);
    this.img_title.src = sevenLoginSprite(`title${style}`);
    this.img_icon.src = sevenLoginSprite(`item${days}`);
    this.lbl_day.text = L.getLanFM(TEXT_DAY, AUtils.getCapInt(days));
    this.lbl_name.text = L.getLan(name);
    this.img_selected.visible = days === SevenLoginData.selectDay;
    this.box_claimed.visible = SevenLoginData.getDayIsGet(days);
  }

  private onTap(): void {
    const rewards = this.itemData?.reward ?? [];
    if (rewards.length > 1) R.notifyView(EEvent.RewardPreviewOpen, rewards);
    else if (rewards.length) ItemData.showItemInfo(rewards[0].attr, rewards[0].id);
  }
}
