import { askToConfirm } from '#app/components/pop/askToConfirm';
import { MsgTips } from '#app/components/pop/MsgTips';
import { getNameByCardId } from '#app/data/hero/cards';
import { YuanZhengData } from '#app/data/YuanZhengData';
import { YuanZhengModel } from '#app/model/YuanZhengModel';
import { ItemBox } from '#core/component/ItemBox';
import { L } from '#core/config/L';
import { setting } from '#core/config/setting';
import { ButtonState } from '#enums/ComEnums';
import { ExpeditionSetting } from '#enums/expedition';
import type { Nodes } from '#generated/nodes';
import { iconOf } from './heroLook';

export interface YuanZhengHelpListItem extends Nodes<'yuanZheng/YuanZhengHelpListItem'> {}

/** In the order of the list. */
export enum AssistState {
  Taken,
  Free,
  TooStrong,
}

/** A hero that another player offers, or an own one to lend: that has no lender. */
export interface AssistEntry {
  info: { heroId: number; cardId: number; level: number; guiseTemId: number };
  lender?: { rid: number; nick: string };
  showType: AssistState;
  power: number;
}

const TEXT_LENT = 1100030;
const TEXT_BORROWED = 1100031;
const TEXT_CONFIRM_LEND = 1100039;
const TEXT_CONFIRM_BORROW = 1100040;
const TEXT_LENT_ENOUGH = 1100041;
const TEXT_BORROWED_ENOUGH = 1100042;

const COLOURS = [ButtonState.BlueSmall, ButtonState.YellowSmall, ButtonState.GraySmall];

export class YuanZhengHelpListItem extends ItemBox<AssistEntry> {
  protected override onCreate(): void {
    this.btn_choose.on('click', this, this.onChoose);
  }

  protected override dataChanged(): void {
    const { info, lender, showType, power } = this.item;
    this.icon.setData(iconOf(info));
    this.lbl_name.text = getNameByCardId(info.cardId);
    this.lbl_power.text = power;
    this.lbl_lender.text = lender ? `派遣者:${lender.nick}` : '';
    this.btn_choose.text = [L.getLan(lender ? TEXT_BORROWED : TEXT_LENT), '选择', '战力过高'][showType];
    this.btn_choose.currentState = COLOURS[showType];
    this.btn_choose.mouseEnabled = showType === AssistState.Free;
  }

  private onChoose(): void {
    const { info, lender } = this.item;
    const taken = lender ? (YuanZhengData.IData_260009?.seleteHeroIds ?? []) : YuanZhengData.getLentIds();
    const limit = setting(lender ? ExpeditionSetting.MaxBorrowed : ExpeditionSetting.MaxLent);
    if (taken.length >= limit) MsgTips.tipsError2Tag(lender ? TEXT_BORROWED_ENOUGH : TEXT_LENT_ENOUGH);
    else if (lender)
      askToConfirm(TEXT_CONFIRM_BORROW, () => YuanZhengModel.ExploreSeleteHelpHeroReq_260010(info.heroId, lender.rid));
    else askToConfirm(TEXT_CONFIRM_LEND, () => YuanZhengModel.ExploreSetHelpHeroReq_260011(info.heroId));
  }
}
