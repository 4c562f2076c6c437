import { whenGoodsChange } from '#app/components/base/whenGoodsChange';
import { MoneyMgr } from '#app/manager/MoneyMgr';
import { AUtils } from '#app/utils/AUtils';
import { AComponent } from '#core/component/AComponent';
import type { Reactions } from '#core/notifications';
import { TipsType } from '#enums/common';
import type { HeroNav } from '#enums/event/HeroNav';
import type { ProtoDef } from '#enums/ProtoDef';
import type { HalidomCamp } from '#formats/messages/relics';
import type { Gain, GItem } from '#formats/records';
import type { Nodes } from '#generated/nodes';
import { HeroAttrUpComp } from '../hero/comp/HeroAttrUpComp';

export interface RelicPanel extends Omit<Nodes<'shengWu/ShengWuLevelUp'>, 'progress'> {}

interface Step {
  /** The level or the grade. */
  rank: number;
  gains: readonly Gain[];
  /** Of the next raise; null at the maximum. */
  costs: readonly GItem[] | null;
}

const AFFORDABLE = '#fffdf5';
const TOO_DEAR = '#ff0000';

/** The entries that have grown, by how much; new entries count whole. */
const increaseOf = (before: readonly Gain[], after: readonly Gain[]): Gain[] =>
  after
    .map(gain => {
      const old = before.find(({ type, attr }) => type === gain.type && attr === gain.attr);
      return { ...gain, num: gain.num - (old?.num ?? 0) };
    })
    .filter(({ num }) => num > 0);

/** What the level panel and the grade panel share: attributes, costs, and the button that raises the relic. */
export abstract class RelicPanel extends AComponent {
  protected abstract readonly request: ProtoDef;
  /** The notification of that request's reply. */
  protected abstract readonly reply: HeroNav;
  protected camp = 1;
  private costs: Step['costs'] = null;
  /** The attributes before the last request. The player may turn to another camp while it is under way. */
  private snapshot: { camp: number; gains: readonly Gain[] } | null = null;

  abstract show(relic: HalidomCamp): void;
  protected abstract gainsOf(camp: number): readonly Gain[];
  protected abstract send(camp: number): void;

  protected override onCreate(): void {
    this.btn_raise.on('click', this, this.onRaise);
    this.dimWhileWaiting(this.btn_raise, this.request);
  }

  protected override reactions(): Reactions {
    return { ...whenGoodsChange(() => this.showCosts()), [this.reply]: () => this.showIncrease() };
  }

  protected showStep(camp: number, { rank, gains, costs }: Step): void {
    this.camp = camp;
    this.costs = costs;
    this.list_attr.array = [...gains];
    this.lbl_empty.visible = !gains.length;
    this.lbl_rank.text = costs ? `Lv.${rank}` : 'Max';
    this.lbl_max.visible = !costs;
    this.btn_raise.visible = this.box_costs.visible = Boolean(costs);
    this.showCosts();
  }

  private showCosts(): void {
    for (const i of [0, 1] as const) {
      const cost = this.costs?.[i];
      this[`box_cost${i}`].visible = Boolean(cost);
      if (!cost) continue;
      this[`icon_cost${i}`].setItemJSON(cost);
      this[`icon_cost${i}`].hideNum();
      this[`lbl_cost${i}`].text = AUtils.numberFormat(cost.num);
      this[`lbl_cost${i}`].color = MoneyMgr.checkMoneyJSON(cost) ? AFFORDABLE : TOO_DEAR;
    }
  }

  private onRaise(): void {
    const { camp, costs } = this;
    if (!costs || !MoneyMgr.checkJsonList(costs, TipsType.TIPS)) return;
    this.snapshot = { camp, gains: this.gainsOf(camp) };
    this.send(camp);
  }

  private showIncrease(): void {
    if (!this.snapshot) return;
    const increase = increaseOf(this.snapshot.gains, this.gainsOf(this.snapshot.camp));
    if (increase.length) HeroAttrUpComp.Show(increase);
  }
}
