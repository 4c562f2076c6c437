import { HangUpData } from '#app/data/HangUpData';
import { RoleData } from '#app/data/RoleData';
import { RoleSetData } from '#app/data/RoleSetData';
import { AUtils } from '#app/utils/AUtils';
import { AView } from '#core/base/AView';
import { C } from '#core/config/C';
import { R } from '#core/R';
import { type Node, type Point, timers } from '#engine';
import { HeadClickType } from '#enums/common';
import { EEvent } from '#enums/event/EEvent';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import type { GItem } from '#formats/records';
import type { Nodes } from '#generated/nodes';
import { GOLD_ITEM, SPIRIT_ITEM } from '../main/flyDrops';

export interface HangUpDrop extends Nodes<'a__hangUp/HangUpDrop'> {}

declare module '#core/notifications' {
  interface Bodies {
    [EEvent.HangUpDrop1]: Record<number, Point>;
  }
}

/** The drops that fly away start a little inside the cells. */
const INSIDE = 10;
const MANY = 1e5;

/** At most one decimal, and no trailing zero. */
const rateText = (amount: number): string =>
  amount < MANY ? String(Math.floor(Math.max(0, amount) * 10 + 1e-6) / 10) : AUtils.numberFormat(amount);

/** The idle earnings window. */
export class HangUpDrop extends AView<GItem[]> {
  override $viewName = 'HangUpDrop';
  override readonly purpose = 'dialog';
  private starts: Record<number, Point> = {};

  protected override onCreate(): void {
    this.btn_close.on('click', this, this.close);
    this.img_close.on('click', this, this.close);
    this.ani1.play();
    this.list.array = this.viewInfo?.data ?? [];
    this.showRates();
    this.showPlayer();
    HangUpData.dropHangUpTime = Math.min(HangUpData.dropHangUpTime, HangUpData.maxHangUpTime);
    this.lbl_time.text = AUtils.splitTime(HangUpData.dropHangUpTime);
    timers.frameOnce(2, this, this.findStarts);
  }

  private showRates(): void {
    const rate = HangUpData.getRewardRate();
    for (const [i, cell] of [this.money0, this.money1, this.money2].entries()) {
      const entry = rate[i];
      cell.parent!.visible = entry !== undefined;
      if (!entry) continue;
      cell.setIcon(entry.attr, entry.id);
      cell.lbl.text = rateText(entry.num);
    }
  }

  private showPlayer(): void {
    const { level, nick, rid } = RoleData;
    this.lbl_level.text = `等级:${level}`;
    this.head.cusClick = HeadClickType.NONE;
    this.head.setHead(RoleSetData.getHead(), level, nick, rid);
    this.head.setHeadFrameId(RoleSetData.getFrame());
    this.exp.max = C.RoleUpCfg[level]?.exp ?? 0;
    this.exp.value = RoleData.getProperty(RoleAttrEnum.Exp);
    this.exp.setLabelShow();
    this.exp.setText();
  }

  private findStarts(): void {
    for (const [i, { attr, id }] of (this.viewInfo?.data ?? []).entries()) {
      const prop = attr === RoleAttrEnum.Gold ? GOLD_ITEM : id;
      const cell = this.list.getCell(i);
      if (cell && [GOLD_ITEM, SPIRIT_ITEM].includes(prop)) this.starts[prop] = cell.toStage(INSIDE, INSIDE);
    }
  }

  override toDestroy(): void {
    R.notifyView(EEvent.HangUpDrop1, this.starts);
  }

  // --- The guide ---------------------------------------------------------------------------

  get guideTapNode(): Node {
    return this.btn_close;
  }
  get fingerNode(): Node {
    return this.btn_close;
  }
}
