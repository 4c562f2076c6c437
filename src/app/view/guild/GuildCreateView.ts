import { diamonds } from '#app/data/item/diamonds';
import { RoleData } from '#app/data/RoleData';
import { MoneyMgr } from '#app/manager/MoneyMgr';
import { GuildModel } from '#app/model/GuildModel';
import { AView } from '#core/base/AView';
import { L } from '#core/config/L';
import { setting } from '#core/config/setting';
import type { Reactions } from '#core/notifications';
import { R } from '#core/R';
import { TipsType } from '#enums/common';
import { EEvent } from '#enums/event/EEvent';
import { GuildSetting } from '#enums/guild';
import { ProtoDef } from '#enums/ProtoDef';
import type { GItem } from '#formats/records';
import type { Nodes } from '#generated/nodes';
import { ask, checkNameLength, checkNoticeLength, ensure } from './checks';

export interface GuildCreateView extends Nodes<'guild/GuildCreateView'> {}

const TEXT_NAME_PROMPT = 5000012;
const TEXT_DEFAULT_NOTICE = 5000013;
const TEXT_CONFIRM = 5000014;
const TEXT_VIP_TOO_LOW = 5000015;
const TEXT_NO_NAME = 5000180;
const TEXT_NO_FLAG = 5000183;

const FIRST_FLAG = 1;

const price = (): GItem => diamonds(setting(GuildSetting.FoundingPrice));

/** The form that founds a guild. */
export class GuildCreateView extends AView {
  protected override onCreate(): void {
    const { input_name, input_notice } = this;
    input_name.prompt = L.getLan(TEXT_NAME_PROMPT);
    input_name.maxChars = setting(GuildSetting.NameLength);
    input_name.on('input', this, () => checkNameLength(input_name.text));
    input_notice.prompt = L.getLan(TEXT_DEFAULT_NOTICE);
    input_notice.on('input', this, () => checkNoticeLength(input_notice.text));
    this.lbl_vip.text = `VIP${setting(GuildSetting.FoundingVip)}级以上可以创建公会`;
    this.flag.setFlog(FIRST_FLAG);
    this.btn_flag.on('click', this, () => R.notifyView(EEvent.GuildSelectIconOpen, this.flag.flogId));
    this.btn_create.setItemJSON(price());
    this.btn_create.on('click', this, this.onFound);
    this.dimWhileWaiting(this.btn_create, ProtoDef.CreateFactionReq);
  }

  protected override reactions(): Reactions {
    return { [EEvent.UpdateFlogSelect]: flagId => this.flag.setFlog(flagId as number) };
  }

  private onFound(): void {
    const name = this.input_name.text.trim();
    const notice = this.input_notice.text.trim() || L.getLan(TEXT_DEFAULT_NOTICE);
    const flagId = this.flag.flogId;
    const isValid =
      ensure(RoleData.vipLv >= setting(GuildSetting.FoundingVip), TEXT_VIP_TOO_LOW) &&
      ensure(name !== '', TEXT_NO_NAME) &&
      checkNameLength(name) &&
      checkNoticeLength(notice) &&
      ensure(flagId > 0, TEXT_NO_FLAG);
    if (!isValid) return;
    const found = () => {
      if (MoneyMgr.checkMoneyJSON(price(), TipsType.TIPS)) GuildModel.ReqCreateFaction(name, flagId, notice);
    };
    ask(L.getLanFM(TEXT_CONFIRM, price().num), found, { hideTitle: true, itemList: [price()] });
  }
}
