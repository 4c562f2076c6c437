import { MsgTips } from '#app/components/pop/MsgTips';
import { ItemData } from '#app/data/ItemData';
import { MoneyMgr } from '#app/manager/MoneyMgr';
import { GuildModel } from '#app/model/GuildModel';
import { numberFormat } from '#app/utils/numbers';
import { AComponent } from '#core/component/AComponent';
import { L } from '#core/config/L';
import { PathMgr } from '#core/utils/PathMgr';
import { TipsType } from '#enums/common';
import { ProtoDef } from '#enums/ProtoDef';
import type { Cfg } from '#formats/records';
import type { Nodes } from '#generated/nodes';
import { ask } from '../checks';

export interface GuildDonateBox extends Nodes<'guild/donate/GuildDonateBox'> {}

const TEXT_CONFIRM = 5000030;
/** Plus the kind. */
const TEXT_KINDS = 5000188;

/** By kind, from 1. */
const COLOURS = ['#dbba82', '#7cd9eb', '#c9a4e6'];

/** One kind of donation. */
export class GuildDonateBox extends AComponent {
  private row?: Cfg<'SociatyDonateCfg'>;
  private donatedType = 0;

  protected override onCreate(): void {
    this.btn_donate.on('click', this, this.onDonate);
    this.dimWhileWaiting(this.btn_donate, ProtoDef.DonateReq);
  }

  /** `donatedType` is the kind that the player has donated today, or 0. */
  show(row: Cfg<'SociatyDonateCfg'>, donatedType: number): void {
    const { img_bg, img_box, lbl_kind, lbl_reward, lbl_exp, btn_donate, img_donated } = this;
    const { type, money, get, expUp } = row;
    this.row = row;
    this.donatedType = donatedType;
    img_bg.src = PathMgr.getRes(`guild/donate/guild_donate_boxbg${type}.png`);
    img_box.src = PathMgr.getRes(`guild/donate/guild_donate_box${type}.png`);
    lbl_kind.text = L.getLan(TEXT_KINDS + type);
    lbl_reward.text = `${ItemData.getItemNameByJson(get)}:${numberFormat(get.num)}`;
    lbl_exp.text = `公会经验:${numberFormat(expUp)}`;
    lbl_reward.color = lbl_exp.color = COLOURS[type - 1];
    img_donated.visible = donatedType === type;
    btn_donate.visible = donatedType !== type;
    btn_donate.currentState = donatedType ? 'gray_small' : 'yellow_small';
    btn_donate.setItemJSON(money);
  }

  private onDonate(): void {
    const { row } = this;
    if (!row) return;
    if (this.donatedType) MsgTips.tipsError('已经捐献');
    else if (MoneyMgr.checkMoneyJSON(row.money, TipsType.TIPS))
      ask(L.getLan(TEXT_CONFIRM), () => GuildModel.ReqDonate(row.type));
  }
}
