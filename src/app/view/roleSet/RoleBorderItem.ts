import { askToConfirm } from '#app/components/pop/askToConfirm';
import { ItemData } from '#app/data/ItemData';
import { heldOf } from '#app/data/item/props';
import { NEVER_EXPIRES } from '#app/data/RoleSetData';
import { FrameAct, RoleSetModel } from '#app/model/RoleSetModel';
import { FuncUtils } from '#app/utils/FuncUtils';
import { TextUtils } from '#app/utils/TextUtils';
import { ItemBox } from '#core/component/ItemBox';
import { C } from '#core/config/C';
import { L } from '#core/config/L';
import { TimeUtils } from '#core/utils/TimeUtils';
import { timers } from '#engine';
import { ButtonState } from '#enums/ComEnums';
import { HeadClickType } from '#enums/common';
import type { Nodes } from '#generated/nodes';
import { type FrameEntry, Owned } from './headEntries';

export interface RoleBorderItem extends Nodes<'roleSet/RoleBorderItem'> {}

const TEXT_GET = 1880019;
const TEXT_TIME_LEFT = 1891018;
const TEXT_ACTIVATE = 1891011;
const TEXT_LATER = 3040006;

const VALID = '有效期:';
const GREEN = '008409';

/** A frame: worn, owned, waiting to be activated, or still to be won. */
export class RoleBorderItem extends ItemBox<FrameEntry> {
  protected override onCreate(): void {
    this.com_head.cusClick = HeadClickType.NONE;
    this.com_head.setHeadImg('');
    this.check_wear.setCheckCallback(this, this.onWear);
    this.btn_act.on('click', this, this.onAct);
  }

  protected override onEnable(): void {
    timers.loop(1000, this, this.showTime);
  }
  protected override onDisable(): void {
    timers.clear(this, this.showTime);
  }

  protected override dataChanged(): void {
    const { id, name, dsc, isUsing, state } = this.item;
    this.com_head.setHeadFrameId(id);
    this.lbl_name.text = L.getLan(name);
    this.lbl_way.text = dsc ? L.getLan(dsc) : '';
    this.check_wear.visible = state === Owned.Active;
    this.check_wear.check = isUsing;
    this.btn_act.visible = state !== Owned.Active;
    this.btn_act.text = state === Owned.Held ? '激活' : L.getLan(TEXT_GET);
    this.btn_act.currentState = state === Owned.Held ? ButtonState.YellowSmall : ButtonState.BlueSmall;
    this.showTime();
  }

  // --- Time --------------------------------------------------------------------------------

  private showTime(): void {
    const { itemData } = this;
    if (!itemData) return;
    const { time, state } = itemData;
    const end = endOf(itemData);
    const left = end - TimeUtils.getServerTime();
    if (end && left >= 0) {
      const text = L.getLanFM(TEXT_TIME_LEFT, TimeUtils.format2(left, true).replace(' ', ''));
      this.lbl_time.text = TextUtils.setColorString(text, GREEN);
    } else {
      this.lbl_time.text = VALID + (time === NEVER_EXPIRES ? '永久' : `${time}天`);
      if (end && state === Owned.Active) this.onOver(itemData);
    }
  }

  /** Requests the frame's state once, when its time is over. */
  private onOver(frame: FrameEntry): void {
    frame.endTime = NEVER_EXPIRES;
    RoleSetModel.FrameDataReq();
  }

  // --- Taps --------------------------------------------------------------------------------

  /** The tick follows the server's answer. */
  private onWear(): void {
    const { id, isUsing } = this.item;
    this.check_wear.check = isUsing;
    if (!isUsing) RoleSetModel.FitFrameReq(FrameAct.Wear, id);
  }

  private onAct(): void {
    const { id, state, propId, time, name } = this.item;
    if (state === Owned.None) {
      const [way] = (C.PropCfg[propId]?.getPath ?? '').split(';');
      FuncUtils.funJump2Arr(way.split(',').map(Number));
    } else if (time === NEVER_EXPIRES) RoleSetModel.FitFrameReq(FrameAct.Activate, id);
    else {
      const question = L.getLanFM(TEXT_ACTIVATE, L.getLan(name), time);
      const activate = () => RoleSetModel.FitFrameReq(FrameAct.Activate, id);
      askToConfirm(question, activate, { hideTitle: true, cancelText: L.getLan(TEXT_LATER) });
    }
  }
}

/** When an owned frame ends, or the item of one that still waits; 0 where nothing runs out. */
function endOf({ time, state, endTime, propId, showTime }: FrameEntry): number {
  if (time === NEVER_EXPIRES) return 0;
  if (state === Owned.Active) return endTime === NEVER_EXPIRES ? 0 : endTime;
  if (state !== Owned.Held || !showTime) return 0;
  return Math.max(0, heldOf(ItemData.propData, propId)[0]?.overDueTime ?? 0);
}
