import { MsgTips } from '#app/components/pop/MsgTips';
import { ShengWuData } from '#app/data/ShengWuData';
import { HeroModel } from '#app/model/HeroModel';
import { R } from '#core/R';
import { PathMgr } from '#core/utils/PathMgr';
import type { Image } from '#engine';
import { EEvent } from '#enums/event/EEvent';
import { HeroNav } from '#enums/event/HeroNav';
import { ProtoDef } from '#enums/ProtoDef';
import { GRADES_IN_TIER } from '#formats/campRelics';
import type { HalidomCamp } from '#formats/messages/relics';
import type { Gain } from '#formats/records';
import type { Nodes } from '#generated/nodes';
import { withoutValues } from './RelicAttributeRow';
import { RelicPanel } from './RelicPanel';

export interface ShengWuAdvance extends Nodes<'shengWu/ShengWuAdvance'> {}

const EMPTY_PIP = 'shengWu/shengWu_4.png';
/** Higher tiers keep the last picture. */
const TIER_PIPS = ['shengWu/shengWu_5.png', 'shengWu/shengWu_6.png', 'shengWu/shengWu_7.png'];

/** Raises a relic's grade, or resets it. */
export class ShengWuAdvance extends RelicPanel {
  protected readonly request = ProtoDef.onHalidomGradeUpReq_1359004;
  protected readonly reply = HeroNav.hero_1359004;

  protected override onCreate(): void {
    super.onCreate();
    this.btn_reset.on('click', this, this.onReset);
  }

  show({ camp, grade }: HalidomCamp): void {
    const row = grade < ShengWuData.getMaxGrade() ? ShengWuData.getAdvanceConfig(camp, grade) : null;
    const gains = grade ? this.gainsOf(camp) : withoutValues(ShengWuData.getAdvanceConfig(camp, 1)?.attr);
    this.showStep(camp, { rank: grade, gains, costs: row?.cost ?? null });
    const tier = Math.min(Math.ceil(grade / GRADES_IN_TIER), TIER_PIPS.length);
    const lit = grade && ((grade - 1) % GRADES_IN_TIER) + 1;
    for (const [i, pip] of (this.box_pips.children as Image[]).entries())
      pip.src = PathMgr.getRes(i < lit ? TIER_PIPS[tier - 1] : EMPTY_PIP);
  }

  protected gainsOf(camp: number): Gain[] {
    return ShengWuData.getAdvanceAttr(camp) ?? [];
  }

  protected send(camp: number): void {
    HeroModel.HalidomGradeUpReq_1359004(camp);
  }

  private onReset(): void {
    const grade = ShengWuData.getDataByCamp(this.camp)?.grade;
    if (grade) R.notifyView(EEvent.ShengWuReset, { camp: this.camp, grade });
    else MsgTips.tipsError('0阶不能重置');
  }
}
