import { headPicture } from '#app/components/icon/heads';
import { ItemBox } from '#core/component/ItemBox';
import { L } from '#core/config/L';
import { R } from '#core/R';
import { PathMgr } from '#core/utils/PathMgr';
import { TimeUtils } from '#core/utils/TimeUtils';
import { timers } from '#engine';
import { EEvent } from '#enums/event/EEvent';
import type { Nodes } from '#generated/nodes';
import { Owned, type SpHeadEntry } from './headEntries';

export interface RoleSpHeadItem extends Nodes<'roleSet/RoleSpHeadItem'> {}

const TEXT_TIME_LEFT = 1897023;

declare module '#core/notifications' {
  interface Bodies {
    [EEvent.SpHeadDetailBack]: number;
  }
}

/** A limited head, with its remaining time. */
export class RoleSpHeadItem extends ItemBox<SpHeadEntry> {
  protected override onCreate(): void {
    this.box_head.on('click', this, () => R.notifyView(EEvent.SpHeadDetailBack, this.item.headId));
  }

  protected override onEnable(): void {
    timers.loop(1000, this, this.showTime);
  }
  protected override onDisable(): void {
    timers.clear(this, this.showTime);
  }

  protected override dataChanged(): void {
    const { headId, quality, isUsing, isRed, state } = this.item;
    this.img_frame.src = PathMgr.getItemFrame(`item_frame_${quality}`);
    this.img_head.src = headPicture(headId);
    this.img_frame.gray = this.img_head.gray = state === Owned.None;
    this.img_sel.visible = isUsing;
    this.img_red.visible = isRed;
    this.showTime();
  }

  private showTime(): void {
    const { endTime = 0, num = 0 } = this.itemData ?? {};
    const left = endTime - TimeUtils.getServerTime();
    if (left > 0) this.lbl_time.text = L.getLanFM(TEXT_TIME_LEFT, TimeUtils.format2(left, true));
    else this.lbl_time.text = L.getLan(num ? 1897010 : 1897011);
  }
}
