import { MsgTips } from '#app/components/pop/MsgTips';
import type { HeroInfo } from '#app/data/HeroData';
import { rowOf } from '#app/data/hero/cards';
import { ItemData } from '#app/data/ItemData';
import { MoneyMgr } from '#app/manager/MoneyMgr';
import { MingModel } from '#app/model/MingModel';
import { TextUtils } from '#app/utils/TextUtils';
import type { CostFormat } from '#app/view/equip/comp/CostLine';
import { flash } from '#app/view/equip/comp/effects';
import { AView } from '#core/base/AView';
import { L } from '#core/config/L';
import type { Reactions } from '#core/notifications';
import { subjects } from '#engine';
import { TipsType } from '#enums/common';
import { EEvent } from '#enums/event/EEvent';
import { ProtoDef } from '#enums/ProtoDef';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import type { Cfg } from '#formats/records';
import type { Nodes } from '#generated/nodes';
import { mingSkillCaption, mingSkillText } from './rules';

export interface MingUpgrade extends Nodes<'ming/MingUpgrade'> {}

const TEXT_NEEDS_STAR = 2024014;

const costFormat: CostFormat = (owned, need, isShort) =>
  `${need}/${isShort ? TextUtils.setColorString(owned, 'E01B06') : owned}`;

/** Raises an inscription level by level. */
export class MingUpgrade extends AView<{ heroInfo: HeroInfo | null; temId: number }> {
  override $viewName = 'MingUpgrade';
  private temId = 0;

  private get heroInfo(): HeroInfo | null {
    return this.data.heroInfo;
  }
  private get row(): Cfg<'MingCfg'> | undefined {
    return rowOf('MingCfg', this.temId);
  }
  private get next(): Cfg<'MingCfg'> | undefined {
    return rowOf('MingCfg', this.temId + 1);
  }

  protected override onCreate(): void {
    this.temId = this.data.temId;
    this.btn_up.on('click', this, this.onUpgrade);
    this.dimWhileWaiting(this.btn_up, ProtoDef.onEpigraphSellReq_1320003);
    this.whenDone(ProtoDef.onEpigraphSellReq_1320003, isLost => isLost && this.onLost());
    this.closeWhenDone(ProtoDef.onEpigraphWearReq_1320001, ProtoDef.onEpigraphOffReq_1320002);
    this.onRefresh();
  }

  override onRefresh(): void {
    const { row, next } = this;
    if (!row || !next) return;
    const lacksStar = this.lacksStar(next);
    this.side_now.show(RoleAttrEnum.Ming, row.mingId, row.mingAttr.slice(0, 2));
    this.side_next.show(RoleAttrEnum.Ming, next.mingId, next.mingAttr.slice(0, 2));
    this.lbl_starNow.text = L.getLanFM(TEXT_NEEDS_STAR, row.heroLv);
    this.lbl_starNext.text = L.getLanFM(TEXT_NEEDS_STAR, next.heroLv);
    this.lbl_skillTitle.text = mingSkillCaption(row.type);
    this.lbl_skill.text = row.mingSkill ? mingSkillText(row.mingSkill) : '无';
    this.lbl_skillNote.visible = row.mingSkill !== 0;
    this.lbl_needStar.text = lacksStar ? `需要英雄达到${next.heroLv}星` : '';
    this.cost.show(row.cost[0], costFormat);
    subjects.set(this.btn_up, this.temId);
    this.btn_up.redPoint = !lacksStar && MoneyMgr.checkJsonList(row.cost.slice(0, 1));
  }

  private lacksStar({ heroLv }: Cfg<'MingCfg'>): boolean {
    return this.heroInfo !== null && this.heroInfo.star < heroLv;
  }

  private onUpgrade(): void {
    const { row, next } = this;
    if (!row || !next) return;
    if (this.lacksStar(next)) MsgTips.tipsError(`英雄未达到${next.heroLv}星`);
    else if (MoneyMgr.checkJsonList(row.cost, TipsType.TIPS))
      MingModel.EpigraphSellReq_1320003(this.heroInfo?.id ?? 0, this.temId);
  }

  protected override reactions(): Reactions {
    return {
      [EEvent.Ming_1320003]: ({ heroId, temId }) => {
        // A late answer may be about another slot or hero.
        const isShown = heroId === (this.heroInfo?.id ?? 0) && temId === this.temId + 1;
        if (isShown && this.show(temId)) flash(this.side_now.icon);
      },
    };
  }

  /** The hero wears what was raised. In the bag, nothing tells it from its like. */
  private onLost(): void {
    const worn = this.heroInfo?.epigraphId.find(id => rowOf('MingCfg', id)?.type === this.row?.type);
    this.show(worn ?? 0);
  }

  /** False if that can't be raised any more: the window closes. */
  private show(temId: number): boolean {
    if (!temId || ItemData.checkMingLvMax(temId)) {
      this.close();
      return false;
    }
    this.temId = temId;
    this.onRefresh();
    return true;
  }
}
