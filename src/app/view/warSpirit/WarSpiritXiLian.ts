import { MsgTips } from '#app/components/pop/MsgTips';
import { HeroWarSpiritData } from '#app/data/HeroWarSpiritData';
import { diamonds } from '#app/data/item/diamonds';
import { getBaptizeCost, type RandomAttr } from '#app/data/warSpiritPieces';
import { MoneyMgr } from '#app/manager/MoneyMgr';
import { WarSpiritModel } from '#app/model/WarSpiritModel';
import { AUtils } from '#app/utils/AUtils';
import { AView } from '#core/base/AView';
import { L } from '#core/config/L';
import { settingMap } from '#core/config/setting';
import type { Reactions } from '#core/notifications';
import { PathMgr } from '#core/utils/PathMgr';
import { type Image, type Label, subjects } from '#engine';
import { TipsType } from '#enums/common';
import { EItemCilckType } from '#enums/EItemCilckType';
import { EEvent } from '#enums/event/EEvent';
import { ProtoDef } from '#enums/ProtoDef';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import { WarSpiritSetting } from '#enums/warSpirits';
import type { WarSpiritInfo } from '#formats/messages/warSpirits';
import type { GItem } from '#formats/records';
import type { Nodes } from '#generated/nodes';

export interface WarSpiritXiLian extends Nodes<'warSpirit/WarSpiritXiLian'> {}

const TEXT_COUNT = 90911043;
const DEFAULT_LOCK_FEES = [0, 50, 200];

const BAPTIZE = ProtoDef.onWarSpiritBaptizeReq_1362007;
const SAVE = ProtoDef.onWarSpiritBaptizeSaveReq_1362015;

const isMax = ({ id, num }: RandomAttr): boolean => HeroWarSpiritData.checkAttrMax(id, num);

/** Baptism re-rolls a piece's random attributes. The server holds the result until the player saves it. */
export class WarSpiritXiLian extends AView<{ id: number }> {
  /** The unsaved result; empty when there is none. */
  private tmpExtraAttr: RandomAttr[] = [];

  private get id(): number {
    return this.data.id;
  }

  private get piece(): WarSpiritInfo | undefined {
    return HeroWarSpiritData.getInfoById(this.id);
  }

  private get myExtraAttr(): RandomAttr[] {
    return this.piece?.extraAttr.slice(0, 2) ?? [];
  }

  /** Follows the attributes now shown: a save may have put others beside the ticked boxes. */
  private get lockAttrId(): number[] {
    return this.myExtraAttr.filter((_, i) => [this.lock_1, this.lock_2][i].check).map(({ id }) => id);
  }

  private get costs(): GItem[] {
    const locks = this.lockAttrId.length;
    const fee = diamonds(settingMap(WarSpiritSetting.LockFees)[locks] || DEFAULT_LOCK_FEES[locks]);
    return [...((this.piece && getBaptizeCost(this.piece.tid)) ?? []).slice(0, 2), fee];
  }

  protected override onCreate(): void {
    const tid = this.piece?.tid;
    if (tid) {
      this.icon.clickType = EItemCilckType.None;
      this.icon.setItem(RoleAttrEnum.WarSpirit, tid, 0);
      this.lbl_name.text = HeroWarSpiritData.getEquipName(tid);
    }
    for (const lock of [this.lock_1, this.lock_2]) {
      lock.text = '锁定属性';
      lock.setCheckCallback(this, this.showCosts);
    }
    this.btn_baptize.on('click', this, this.onBaptize);
    this.btn_save.on('click', this, () => WarSpiritModel.WarSpiritBaptizeSaveReq_1362015(this.id));
    // A second request before the answer would drop a result that the player has not seen.
    for (const button of [this.btn_baptize, this.btn_save]) this.dimWhileWaiting(button, BAPTIZE, SAVE);
    WarSpiritModel.WarSpiritBaptizeQueryReq_1362014(this.id);
  }

  /** The player may have bought what was missing. */
  override onRefresh(): void {
    this.showCosts();
  }

  protected override reactions(): Reactions {
    return {
      [EEvent.WarSpirit_1362014]: reply => this.showResult(reply),
      [EEvent.WarSpirit_1362015]: reply => this.showResult(reply),
      [EEvent.WarSpirit_1362007]: reply => {
        this.showResult(reply);
        if (reply.id !== this.id) return;
        this.flash.play();
      },
    };
  }

  private showResult({ id, extraAttr = [] }: { id: number; extraAttr?: RandomAttr[] }): void {
    if (id !== this.id) return;
    this.tmpExtraAttr = extraAttr;
    for (const button of [this.btn_baptize, this.btn_save]) subjects.set(button, extraAttr);
    this.showAttrs();
    this.showCosts();
  }

  private showAttrs(): void {
    const { myExtraAttr, tmpExtraAttr } = this;
    const hasResult = tmpExtraAttr.length > 0;
    this.box_body.visible = true;
    this.lbl_count.text = L.getLanFM(TEXT_COUNT, this.piece?.baptize ?? 0);
    this.btn_save.visible = hasResult;
    const lines = [
      [this.now_1, this.next_1, this.lock_1],
      [this.now_2, this.next_2, this.lock_2],
    ] as const;
    for (const [i, [now, next, lock]] of lines.entries()) {
      now.show(myExtraAttr[i]);
      next.show(hasResult ? tmpExtraAttr[i] : myExtraAttr[i], hasResult);
      lock.visible = i < myExtraAttr.length;
    }
  }

  private showCosts(): void {
    const { costs } = this;
    for (const [i, box] of this.box_costs.children.entries()) {
      box.visible = i < costs.length;
      if (!box.visible) continue;
      const [icon, amounts] = box.children as [Image, Label];
      const { attr, id, num } = costs[i];
      const owned = MoneyMgr.getMoneyNum(attr, id);
      icon.src = PathMgr.getIconJSON(attr, id);
      amounts.text = `${AUtils.numberFormat(owned)}/${AUtils.numberFormat(num)}`;
      amounts.color = owned < num ? '#ff0000' : '#ffffff';
    }
  }

  /** Every attribute is locked, and all are at their maximum already, on the piece or in the unsaved result. */
  private get isFull(): boolean {
    const { myExtraAttr, lockAttrId } = this;
    const atMax = (attrs: RandomAttr[]) => attrs.filter(attr => lockAttrId.includes(attr.id) && isMax(attr)).length;
    return Math.max(atMax(myExtraAttr), atMax(this.tmpExtraAttr)) >= myExtraAttr.length;
  }

  private onBaptize(): void {
    if (this.isFull) MsgTips.tipsError('属性已满,不能洗练');
    else if (MoneyMgr.checkJsonList(this.costs, TipsType.TIPS))
      WarSpiritModel.WarSpiritBaptizeReq_1362007(this.id, this.lockAttrId);
  }
}
