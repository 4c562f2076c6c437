import { payDot } from '#app/components/offers/Offer';
import { ActGiftData } from '#app/data/ActGiftData';
import { GameRuleType } from '#core/config/GameRulesConfig';
import type { Reactions } from '#core/notifications';
import { TimeUtils } from '#core/utils/TimeUtils';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import type { Cfg } from '#formats/records';
import type { Nodes } from '#generated/nodes';
import { ActivityBase } from '../ActivityBase';
import { bindRules } from '../rulesButton';
import { type OptionalPack, offerOf } from './optionalPacks';

export interface Act6254 extends Nodes<'activity/option6254/Act6254'> {}

/** Packs whose contents the player partly chooses. The page stays after the end, but sells no more. */
export class Act6254 extends ActivityBase<Cfg<'OptionalCfg'>> {
  protected override onCreate(): void {
    bindRules(this.img_rule, EFuncType.Act6254, GameRuleType.Act6254);
    // The activities of this kind differ in what stands before the common background.
    this.img_front.src = this.bgSkinPath;
  }

  override onTabSelect(): void {
    this.runTimer();
  }

  protected override updateTimer(): void {
    const isOver = !this.activityData || this.endTimeDiff < 0;
    this.m_lblTime.text = isOver ? '活动已结束' : TimeUtils.format2(this.endTimeDiff, true);
    if (isOver) this.removeTimer();
  }

  protected override reactions(): Reactions {
    const update = () => this.updateList();
    return { [EEvent.Activity_1331000]: update, [EEvent.Activity_1331001]: update, [EEvent.Activity_1331050]: update };
  }

  /** The stored packs may be those of another activity of the kind. */
  private updateList(): void {
    const rows = this.configList;
    const packs = (ActGiftData.IData_6254?.msgOptionalPacks ?? []).flatMap((data): OptionalPack[] => {
      const row = rows.find(({ id }) => id === data.id);
      return row ? [{ actId: this.activityId, row, data }] : [];
    });
    this.list.update(packs.sort((a, b) => a.row.order - b.row.order));
    payDot(
      this,
      packs.map(({ row }) => offerOf(row)),
    );
  }
}
