import { SShowModel } from '#app/components/model/SShowModel';
import { HeroData, type HeroInfo } from '#app/data/HeroData';
import { HeroSkinData } from '#app/data/HeroSkinData';
import { getSkillPlace } from '#app/data/hero/cards';
import { HeroModel } from '#app/model/HeroModel';
import { AUtils } from '#app/utils/AUtils';
import { AView } from '#core/base/AView';
import { sayError } from '#core/common/log';
import { C } from '#core/config/C';
import { PathMgr } from '#core/utils/PathMgr';
import { middleOf } from '#engine';
import type { GItem } from '#formats/records';
import type { Nodes } from '#generated/nodes';
import { type CostColours, canPay, showCosts } from './costs';
import { onLevel, skillOfLevel, strengthOf } from './growthResult';

export interface HeroTuPoView extends Nodes<'hero/HeroTuPo'> {}

const ZOOM = 0.7;
const COLOURS: CostColours = ['#5dd035', '#f43d29'];

/** The breakthrough window. */
export class HeroTuPoView extends AView<{ heroInfo: HeroInfo }> {
  override $viewName = 'HeroTuPoView';
  private level = 0;
  private costs: readonly GItem[] = [];
  private figure: SShowModel | null = null;

  private get hero(): HeroInfo {
    return this.data.heroInfo;
  }

  protected override onCreate(): void {
    const { hero } = this;
    this.level = hero.level;
    const next = onLevel(hero, hero.level + 1);
    const { team = 0, name = 0 } = C.HeroBaseCfg[hero.heroId] ?? {};
    this.com_name.setData(team, name);
    this.img_hall.src = PathMgr.getHeroHall(team);
    this.compare(hero, next);
    this.showSkill(skillOfLevel(hero, next.level), next.level);
    const row = C.HeroUpCfg[next.level];
    if (!row) {
      sayError('heroUpCfg == null,lv=', next.level);
      return;
    }
    this.costs = row.cost.slice(0, 2);
    this.onRefresh();
    this.btn_sure.on('click', this, this.onSure);
  }

  private compare(hero: HeroInfo, next: HeroInfo): void {
    const [old, now] = [hero, next].map(strengthOf);
    this.lbl_levelOld.text = old.level;
    this.lbl_levelNew.text = now.level;
    this.lbl_hpOld.text = AUtils.numberFormat(old.health);
    this.lbl_hpNew.text = AUtils.numberFormat(now.health);
    this.lbl_atkOld.text = AUtils.numberFormat(old.attack);
    this.lbl_atkNew.text = AUtils.numberFormat(now.attack);
  }

  private showSkill(skillId: number, openLv: number): void {
    const { box_skill } = this;
    box_skill.visible = skillId > 0;
    const isFirst = getSkillPlace(this.hero.cardId, skillId);
    if (skillId) this.com_skill.updateCell({ skillId, isOpen: true, openLv, showTips: true, isFirst });
    else this.height -= box_skill.height;
  }

  /** The player may have bought what was missing, or reset or dissolved this very hero. */
  override onRefresh(): void {
    if (HeroData.getHeroById(this.hero.id)?.level !== this.level) {
      this.close();
      return;
    }
    const places = [
      [this.icon_cost1, this.lbl_cost1],
      [this.icon_cost2, this.lbl_cost2],
    ] as const;
    showCosts(this.costs, places, COLOURS);
  }

  override onResizeAfter(): void {
    const { box_model, hero } = this;
    const point = middleOf(this.point_model);
    if (this.figure) {
      this.figure.setPos(point);
      return;
    }
    this.figure = this.addScript(SShowModel);
    this.figure.init({ node: box_model, point, sceneKey: 'HeroTuPoView', keepsSize: true });
    this.figure.showModel(HeroSkinData.getModel(hero.cardId, hero.guiseTemId, hero.guiseShow), ZOOM);
  }

  private onSure(): void {
    if (!canPay(this.costs)) return;
    HeroModel.HeroUpgradeReq1(this.hero.id);
    this.close();
  }
}
