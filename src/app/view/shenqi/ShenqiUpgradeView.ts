import { askToConfirm } from '#app/components/pop/askToConfirm';
import { MsgTips } from '#app/components/pop/MsgTips';
import type { HeroInfo } from '#app/data/HeroData';
import { ItemData } from '#app/data/ItemData';
import { ShenqiModel } from '#app/model/ShenqiModel';
import { AView } from '#core/base/AView';
import { C } from '#core/config/C';
import type { Reactions } from '#core/notifications';
import { R } from '#core/R';
import { SoundUtils } from '#core/utils/SoundUtils';
import { EEvent } from '#enums/event/EEvent';
import { HeroNav } from '#enums/event/HeroNav';
import { ProtoDef } from '#enums/ProtoDef';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import { SClkSource } from '#enums/ShenqiEnums';
import { SoundIds } from '#enums/sound';
import type { Nodes } from '#generated/nodes';
import { StarUpChoice } from './StarUpChoice';

export interface ShenqiUpgradeView extends Nodes<'shenqi/ShenqiUpgrade'> {}

const TEXT_TOO_FEW_POINTS = 2021001;
const TEXT_BETTER_MATERIAL = 2021022;
const TEXT_NOTHING_TO_FILL = 2021023;

/** Raises the worn artifact by a star, for the points of other artifacts. */
export class ShenqiUpgradeView extends AView<{ heroInfo: HeroInfo }> {
  override $viewName = 'ShenqiUpgradeView';
  private choice!: StarUpChoice;

  private get heroInfo(): HeroInfo {
    return this.data.heroInfo;
  }

  protected override onCreate(): void {
    this.list.on('tap', this, this.onMaterial);
    this.btn_clear.on('click', this, this.reset);
    this.btn_fill.on('click', this, this.onFill);
    this.btn_up.on('click', this, this.onUpgrade);
    this.dimWhileWaiting(this.btn_up, ProtoDef.onHeroShenqiStarUp);
    this.whenDone(ProtoDef.onHeroShenqiStarUp, () => this.onUpgraded());
    // The hero may wear another artifact then, and the materials would go into that one.
    this.closeWhenDone(ProtoDef.onHeroWear);
    this.reset();
  }

  /** The result's card leads to where there are more artifacts. What the bag still holds stays chosen. */
  override onRefresh(): void {
    const { cost } = this.choice;
    this.reset();
    for (const { id, num } of cost) this.choice.add(id, num);
    this.showChoice();
  }

  private reset(): void {
    const worn = C.ChuringaCfg[this.heroInfo.churingaId]!;
    const next = ItemData.getShenqiNextLv(worn.churId);
    this.choice = new StarUpChoice(worn);
    this.side_now.show(RoleAttrEnum.Shenqi, worn.churId, worn.churAttr);
    this.side_next.visible = this.img_arrow.visible = next !== undefined;
    if (next) this.side_next.show(RoleAttrEnum.Shenqi, next.churId, next.churAttr);
    this.showChoice();
  }

  private showChoice(): void {
    const { materials, curExp, maxExp } = this.choice;
    this.list.update(materials);
    this.bar.show(curExp, maxExp);
  }

  protected override reactions(): Reactions {
    const add = (id: number, count: number) => {
      this.choice.add(id, count);
      this.showChoice();
    };
    return {
      [EEvent.Equip_ShenqiAddExp]: ({ churId, num }) => add(churId, num),
      [EEvent.Equip_ShenqiDelExp]: ({ churId, num }) => add(churId, -num),
      [EEvent.Equip_ShenqiUpgradeSucc]: () => SoundUtils.play(SoundIds.Sound_1012),
      // One request may take off what all heroes wear.
      [HeroNav.onUpdateHero1]: () => this.heroInfo.churingaId || this.close(),
    };
  }

  private onMaterial(index: number): void {
    const { data, addNum } = this.choice.materials[index];
    if (data.num === 0) {
      MsgTips.tipsError('此材料已用完');
      return;
    }
    R.notifyView(EEvent.ChurInfo, {
      itemData: { heroInfo: this.heroInfo, churId: data.churingaId, num: data.num - addNum },
      clkSource: SClkSource.ShenqiUpgrade,
      param: { needExp: this.choice.needExp },
    });
  }

  private onFill(): void {
    const { choice } = this;
    if (!choice.needExp || !choice.materials.length) return;
    if (!choice.fill()) MsgTips.tipsError2Tag(TEXT_NOTHING_TO_FILL);
    this.showChoice();
  }

  private onUpgrade(): void {
    const { curExp, needExp, cost, hasBetterMaterial } = this.choice;
    const { id } = this.heroInfo;
    // The question stays when this window closes, since the hero wears another artifact.
    const send = () => this.$isClosed || ShenqiModel.HeroChuringaStarUpReq(id, cost);
    if (!curExp || needExp) MsgTips.tipsError2Tag(TEXT_TOO_FEW_POINTS);
    else if (hasBetterMaterial) askToConfirm(TEXT_BETTER_MATERIAL, send);
    else send();
  }

  private onUpgraded(): void {
    if (ItemData.checkShenqiMaxLv(this.heroInfo.churingaId)) this.close();
    else this.reset();
  }
}
