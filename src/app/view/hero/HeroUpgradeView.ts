import { whenGoodsChange } from '#app/components/base/whenGoodsChange';
import { HeroData, type HeroInfo } from '#app/data/HeroData';
import { HeroAttrKey } from '#app/data/hero/attributes';
import { checkPup, getHeroMaxLevelByCardId } from '#app/data/hero/cards';
import { getHeroAttr, getTujianAttr } from '#app/data/hero/strength';
import { HeroModel } from '#app/model/HeroModel';
import { sayError } from '#core/common/log';
import { AComponent } from '#core/component/AComponent';
import { C } from '#core/config/C';
import { RequestGuard } from '#core/net/RequestGuard';
import type { Reactions } from '#core/notifications';
import { ports } from '#core/ports';
import { R } from '#core/R';
import { PathMgr } from '#core/utils/PathMgr';
import { SoundUtils } from '#core/utils/SoundUtils';
import { type Node, timers } from '#engine';
import { ButtonState } from '#enums/ComEnums';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { HeroNav } from '#enums/event/HeroNav';
import { ProtoDef } from '#enums/ProtoDef';
import { SoundIds } from '#enums/sound';
import type { GItem } from '#formats/records';
import type { Nodes } from '#generated/nodes';
import { type CostColours, canPay, showCosts } from './costs';
import { breakThrough, isBreak, skillOfLevel } from './growthResult';
import { HoldToRepeat } from './HoldToRepeat';
import { SkillRow } from './skill/SkillRow';

export interface HeroUpgradeView extends Nodes<'hero/HeroUpgrade'> {}

const COLOURS: CostColours = ['#008409', '#e01b06'];
const HINT_MS = 3000;
/** Least milliseconds between two level-up effects. */
const EFFECT_MS = 300;
/** Moves the skills to the left, so that the talent button stands at the same distance. */
const BESIDE_TALENTS = -58;

/** A hero's attributes, skills and next level cost. Albums show a card the same way. */
export class HeroUpgradeView extends AComponent {
  /** A level was reached while the panel lived. */
  isHeroUpgradeSucc = false;
  private heroInfo: HeroInfo | null = null;
  private cardId = 0;
  private cardLevel = 0;
  private maxLevel = 0;
  private costs: readonly GItem[] = [];
  /** The next level is one that has to be broken through. */
  private isTuPo = false;
  /** Whose currencies the page shows. */
  private _funId = EFuncType.HeroUpgrade;
  private readonly holding = new HoldToRepeat(this.btn_up, {
    canRepeat: () => !ports.guide.asks('singleLevelUps'),
    step: isHeld => this.doUpgrade(isHeld),
    released: wasHeld => this.onReleased(wasHeld),
    tappedOften: () => this.showHint(),
  });
  private readonly skills = new SkillRow(this.list_skill);
  /** A level-up effect is pending. */
  private isEffectDue = false;
  private isEffectShown = false;

  protected override onCreate(): void {
    this.box_hint.visible = ports.guide.asks('levelUpHint');
    this.btn_talent.on('click', this, () =>
      R.notifyView(EEvent.HeroUpStarSkillSelectView, { heroInfo: this.heroInfo! }),
    );
    if (this.heroInfo) this.setUpgradeData(this.heroInfo);
  }

  protected override reactions(): Reactions {
    const forHero = (act: (hero: HeroInfo) => void) => {
      const { heroInfo } = this;
      if (!heroInfo || !this.visible) return;
      const hero = HeroData.getHeroById(heroInfo.id);
      if (hero) act(hero);
      else sayError('newHeroInfo == null', heroInfo.id);
    };
    return {
      ...whenGoodsChange(() => forHero(() => this.showCosts())),
      [HeroNav.onUpdateHero1]: () => forHero(hero => this.setUpgradeData(hero)),
      // The reply may be about a hero whom the player has left.
      [HeroNav.onHeroUpgrade]: id => forHero(hero => id === hero.id && this.onUpgraded(hero)),
    };
  }

  // --- The shown hero ------------------------------------------------------------------------

  setData(hero: HeroInfo): void {
    this.setUpgradeData(hero);
  }

  setUpgradeData(hero: HeroInfo): void {
    this.heroInfo = hero;
    if (!this.isCreated || !this.isAwaked) return;
    const { cardId, level } = hero;
    this.showCard(cardId, level || 1, getHeroAttr(hero));
    const isLast = !C.HeroCfg[cardId]?.nestCardId || checkPup(cardId);
    const isAtTop = this.cardLevel >= this.maxLevel;
    this.showEnd(isLast && (isAtTop || checkPup(cardId)), isAtTop && !isLast);
    if (isAtTop) this._funId = EFuncType.HeroUpgrade;
    this.showCosts();
    this.updateTopBar();
    this.skills.show(hero);
    this.btn_talent.visible = hero.skillIds.length > 0;
    this.list_skill.centerX = this.btn_talent.visible ? BESIDE_TALENTS : 0;
  }

  /** A card of the album on a level: nothing can be bought. */
  setTuJianData(cardId: number, level: number): void {
    this.heroInfo = null;
    this.showCard(cardId, level, getTujianAttr(cardId, level));
    this.showEnd(true, false);
    this.skills.showCard(cardId, level);
  }

  private showCard(cardId: number, level: number, attributes: Record<number, number> | null): void {
    const { hp, atk, def, sd } = HeroAttrKey;
    Object.assign(this, { cardId, cardLevel: level, maxLevel: getHeroMaxLevelByCardId(cardId) });
    this.lbl_hp.text = attributes?.[hp] ?? 0;
    this.lbl_atk.text = attributes?.[atk] ?? 0;
    this.lbl_def.text = attributes?.[def] ?? 0;
    this.lbl_sd.text = attributes?.[sd] ?? 0;
  }

  /** Replaces the button at the top level, or at the top level of this star. */
  private showEnd(isLast: boolean, needsStar: boolean): void {
    this.img_maxLv.visible = isLast;
    this.img_needStar.visible = needsStar;
    this.btn_up.visible = this.box_cost.visible = !isLast && !needsStar;
    if (needsStar) this.img_needStar.src = PathMgr.getRes(`hero/${C.HeroCfg[this.cardId]?.maxLvDes}`);
  }

  private showCosts(): void {
    if (!this.btn_up.visible) return;
    const next = C.HeroUpCfg[this.cardLevel + 1];
    if (!next) {
      sayError('heroUpCfg == null,lv=', this.cardLevel + 1);
      return;
    }
    this.costs = next.cost.slice(0, 2);
    this.isTuPo = isBreak(next.level);
    this._funId = this.isTuPo ? EFuncType.HeroTuPo : EFuncType.HeroUpgrade;
    this.btn_up.lan = this.isTuPo ? 2021013 : 1040005;
    this.btn_up.currentState = this.isTuPo ? ButtonState.BlueSmall : ButtonState.YellowSmall;
    const places = [
      [this.icon_cost1, this.lbl_cost1],
      [this.icon_cost2, this.lbl_cost2],
    ] as const;
    showCosts(this.costs, places, COLOURS);
  }

  updateTopBar(): void {
    R.notifyView(EEvent.HeroTopBar, { funType: this._funId });
  }

  playSkillAni(): void {
    this.skills.growIn();
  }
  hideSkillIcon(): void {
    this.skills.hide();
  }

  // --- The button --------------------------------------------------------------------------

  /** Requests a level-up. False when a window has opened instead. */
  private doUpgrade(isHeld: boolean): boolean {
    const { heroInfo } = this;
    if (!heroInfo) return false;
    if (isBreakInReach(heroInfo)) return true;
    if (this.isTuPo) R.notifyView(EEvent.HeroTuPoView, { heroInfo });
    else if (canPay(this.costs)) {
      if (isHeld) this.hideHint();
      HeroModel.HeroUpgradeReq(heroInfo.id);
      return true;
    } else ports.guide.onHeroRaised();
    return false;
  }

  private onReleased(wasHeld: boolean): void {
    if (wasHeld) ports.guide.onHeroRaised();
    this.showLevelEffect();
  }

  private showHint(): void {
    this.box_hint.visible = true;
    timers.once(HINT_MS, this, this.hideHint);
  }
  private hideHint(): void {
    this.box_hint.visible = false;
  }

  // --- A new level -------------------------------------------------------------------------

  private onUpgraded(hero: HeroInfo): void {
    this.isHeroUpgradeSucc = true;
    const { level } = hero;
    if (isBreak(level)) {
      SoundUtils.play(SoundIds.Sound_1012);
      this.holding.stop();
      R.notifyView(EEvent.HeroUpgradeTipsView, breakThrough(hero));
    } else {
      SoundUtils.play(SoundIds.Sound_1013);
      if (level >= this.maxLevel) this.holding.stop();
      else this.holding.answered(!isBreak(level + 1));
      this.skills.playUnlock(skillOfLevel(hero, level));
      R.notifyView(HeroNav.showPowerUp);
    }
    this.isEffectDue = true;
    this.showLevelEffect();
    // The guide's words cover the button then: a finger that stays down must not go on buying.
    if (ports.guide.onHeroRaised(level)) this.holding.stop();
  }

  /** Plays one effect for several quick level-ups. */
  private showLevelEffect(): void {
    if (!this.isEffectDue || this.isEffectShown) return;
    this.isEffectDue = false;
    this.isEffectShown = true;
    timers.once(EFFECT_MS, this, this.endLevelEffect);
    R.notifyView(EEvent.HeroLvUpEff);
  }
  private endLevelEffect(): void {
    this.isEffectShown = false;
  }

  protected override doDestroy(): void {
    this.holding.destroy();
  }

  // --- For the guide --------------------------------------------------------------

  get upBtn(): Node {
    return this.btn_up;
  }
  get costBtn(): Node {
    return this.icon_cost1;
  }
}

/**
 * Whether an unanswered request, or one more, could buy a break-through level. The request names no level, so
 * the server would take that cost without the player having seen it.
 */
function isBreakInReach({ level }: HeroInfo): boolean {
  const pending = RequestGuard.countWaiting(ProtoDef.onHeroUpgrade);
  return pending > 0 && Array.from({ length: pending + 1 }, (_, i) => level + 1 + i).some(isBreak);
}
