import { HIGH_STAR } from '#app/components/icon/stars';
import { MsgTips } from '#app/components/pop/MsgTips';
import type { HeroInfo } from '#app/data/HeroData';
import { getHeroSkillByCardId } from '#app/data/hero/cards';
import { needsOf } from '#app/data/hero/materials';
import { RewardShowData } from '#app/data/RewardShowData';
import { HeroModel } from '#app/model/HeroModel';
import { FuncUtils } from '#app/utils/FuncUtils';
import type { HeroMaterialComp } from '#app/view/heroCompose/HeroMaterialComp';
import { sayError } from '#core/common/log';
import { AComponent } from '#core/component/AComponent';
import { C } from '#core/config/C';
import { ConfigUtils } from '#core/config/ConfigUtils';
import { L } from '#core/config/L';
import type { Reactions } from '#core/notifications';
import { R } from '#core/R';
import { PathMgr } from '#core/utils/PathMgr';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { HeroNav } from '#enums/event/HeroNav';
import { ProtoDef } from '#enums/ProtoDef';
import type { Cfg, Need } from '#formats/records';
import type { Nodes } from '#generated/nodes';
import { canPay } from '../costs';
import type { HeroPage } from '../tabs/contents';
import type { UpStarPick } from './HeroUpStarMaterialSelectView';
import { UpStarChoice } from './UpStarChoice';

export interface HeroUpStarView extends Nodes<'hero/HeroUpStar'> {}

const TEXT_LEVEL_TOO_LOW = 2040001;
/** Below this star the next one is composed. */
const FIRST_STAR_UP = 6;
/** The star before the one that opens inscriptions, and the first star whose successor wakes an inscription's skill. */
const MING_OPENS_AFTER = 4;
const MING_SKILL_FROM = 10;
const MING_SKILLS = 5;
const SLOT_STEP = 150;
/** The large star from ten on reaches above its component. */
const HIGH_STAR_DROP = 11;

/** The hero page's tab for the next star: a compose below six stars, a star-up from there on. */
export class HeroUpStarView extends AComponent implements HeroPage {
  /** A star-up or a compose has succeeded while the panel lived. */
  isHeroUpStarSucc = false;
  /** The hero of the last star-up request, and the card that it had then. */
  lastRequest: { hero: HeroInfo; cardId_old: number } | null = null;

  private heroInfo: HeroInfo | null = null;
  private choice: UpStarChoice | null = null;
  /** A compose has succeeded, and its reward waits until the new hero's show closes. */
  private holdsReward = false;

  protected override reactions(): Reactions {
    return {
      [HeroNav.upStarMaterialUpdate]: pick => this.onPicked(pick),
      [HeroNav.HeroCostHeroUpdate]: () => this.onHeroesGone(),
      // After a reconnect, heroes may be gone without that.
      [HeroNav.onLoadHero]: () => this.onHeroesGone(),
      [HeroNav.upStarSucc]: () => {
        this.isHeroUpStarSucc = true;
      },
      [EEvent.HCSuccessViewSaveData]: () => {
        this.isHeroUpStarSucc = this.holdsReward = true;
      },
      [EEvent.RewCallRareHeroClose]: () => {
        if (this.holdsReward) RewardShowData.showHeroComposeRew();
        this.holdsReward = false;
      },
    };
  }

  private get slots(): HeroMaterialComp[] {
    return [this.com_heroMaterial_1, this.com_heroMaterial_2, this.com_heroMaterial_3];
  }
  private get isUpStar(): boolean {
    return (this.heroInfo?.star ?? 0) >= FIRST_STAR_UP;
  }
  private get step(): Cfg<'HeroUpStarCfg'> | undefined {
    return C.HeroUpStarCfg[this.heroInfo?.star ?? 0];
  }

  protected override onCreate(): void {
    for (const [i, slot] of this.slots.entries()) slot.on('click', this, () => this.openPicker(i));
    this.btn_more.on('click', this, this.onMoreHeroes);
    this.btn_upStar.on('click', this, this.onUpStar);
    this.dimWhileWaiting(this.btn_upStar, ProtoDef.onHeroStarUpReq, ProtoDef.onHeroCompose);
    if (this.heroInfo) this.setData(this.heroInfo);
  }

  updateTopBar(): void {
    R.notifyView(EEvent.HeroTopBar, { funType: this.isUpStar ? EFuncType.HeroUpStar : EFuncType.HeroHeCheng });
  }

  /** Heroes may have changed under another screen. */
  override onRefresh(): void {
    this.onHeroesGone();
  }

  // --- What is shown -----------------------------------------------------------------------

  setData(hero: HeroInfo): void {
    // The player may only have looked at another tab: whom they took out must not be spent after all.
    const picked = this.choice?.isPicked && this.choice.isFor(hero) ? this.choice : null;
    this.heroInfo = hero;
    this.choice = null;
    if (!this.isCreated || !this.isAwaked) return;
    const next = C.HeroCfg[C.HeroCfg[hero.cardId]?.nestCardId ?? 0];
    const { step } = this;
    const needs = this.isUpStar ? step?.needCard : composeNeeds(hero);
    if (!next || !step || !needs) {
      sayError('no next star for the card', hero.cardId);
      return;
    }
    for (const [stars, count] of [
      [this.com_starOld, hero.star],
      [this.com_starNew, hero.star + 1],
    ] as const) {
      stars.setData(count);
      stars.centerY = count >= HIGH_STAR ? HIGH_STAR_DROP : 0;
    }
    this.lbl_des.text = step.des ? L.getLan(step.des) : '';
    this.btn_more.visible = !this.isUpStar;
    this.showSkills(hero, next);
    this.showInscriptionHint(hero.star);
    if (step.cost.length) this.btn_upStar.setItemJSON(step.cost[0]);
    else this.btn_upStar.hideItem();

    this.choice = picked ?? new UpStarChoice(hero, needs);
    for (const [i, slot] of this.slots.entries()) {
      slot.visible = i < needs.length;
      slot.centerX = (i - (needs.length - 1) / 2) * SLOT_STEP;
      if (slot.visible) slot.setInfo(needs[i], hero.heroId);
    }
    this.onHeroesGone();
  }

  /** Another hero comes up. There the chosen ones may be locked or raised, also while this tab is hidden. */
  forgetChoice(): void {
    this.choice = null;
  }

  /** The first skill that the next card has in a better form. */
  private showSkills({ cardId, level }: HeroInfo, next: Cfg<'HeroCfg'>): void {
    const skills = getHeroSkillByCardId(cardId);
    const levelOf = (slot?: { skillId: number }) => C.SkillCfg[slot?.skillId ?? 0]?.level ?? 0;
    const index = skills.findIndex((slot, i) => levelOf(next.skill[i]) > levelOf(slot));
    this.box_skill.visible = index >= 0;
    if (index < 0) return;
    const cellOf = ({ skillId, open }: (typeof skills)[number]) => ({
      skillId,
      isOpen: level >= open,
      openLv: open,
      showTips: true,
      showLockLabel: true,
      isFirst: index ? 2 : 1,
    });
    this.com_skillOld.updateCell(cellOf(skills[index]));
    this.com_skillNew.updateCell(cellOf(next.skill[index]));
  }

  private showInscriptionHint(star: number): void {
    const opens = star === MING_OPENS_AFTER;
    const skill = star - MING_SKILL_FROM + 1;
    this.box_ming.visible = opens || (skill >= 1 && skill <= MING_SKILLS);
    if (!this.box_ming.visible) return;
    this.img_ming.src = PathMgr.getRes(`heroGrowth/ming_${opens ? 1 : skill}.png`);
    this.img_ming.gray = opens;
    this.lbl_ming.text = opens ? '解锁铭文' : `解锁铭文${skill}被动效果`;
  }

  private showSlots(): void {
    const { choice } = this;
    if (!choice) return;
    for (const [i, heroes] of choice.chosen.entries()) {
      this.slots[i].setNum(heroes.length);
      this.slots[i].showRed(choice.isRed(i));
    }
  }

  // --- Choosing and sending ----------------------------------------------------------------

  private openPicker(slot: number): void {
    const { choice } = this;
    if (!choice) return;
    R.notifyView(EEvent.HeroUpStarMaterialSelectView, {
      id: choice.hero.id,
      cardId: choice.cardId,
      arrMaterial: choice.candidates(slot),
      arrSelected: choice.chosen[slot],
      arrOtherSelected: choice.chosen.filter((_, i) => i !== slot).flat(),
      maxNum: choice.needs[slot].num,
      index: slot + 1,
      needCardJson: choice.needs[slot],
    });
  }

  /** The answer to a star-up closes the picker, too. What was chosen there was for the star before. */
  private onPicked(pick: UpStarPick): void {
    if (!this.choice?.isFor(pick)) return;
    this.choice.pick(pick.index - 1, pick.arrSelected);
    this.showSlots();
  }

  private onHeroesGone(): void {
    this.choice?.dropGoneHeroes();
    this.showSlots();
  }

  private onMoreHeroes(): void {
    const recipe = ConfigUtils.getHeroComByBaseCardId(this.heroInfo?.cardId ?? 0);
    if (!recipe) sayError('no recipe from the card', this.heroInfo?.cardId);
    else if (FuncUtils.FuncOpen(EFuncType.FZ_HeCheng, true))
      R.notifyView(EEvent.HeroComView, { cardId: recipe.cardId });
  }

  private onUpStar(): void {
    const { choice, step, isUpStar } = this;
    if (!choice || !step) return;
    const { hero, shortSlot } = choice;
    if (isUpStar && hero.level < step.level) {
      MsgTips.tipsError(L.getLanFM(TEXT_LEVEL_TOO_LOW, step.level, hero.star + 1));
      return;
    }
    if (isUpStar && !canPay(step.cost.slice(0, 1))) return;
    const ids = choice.chosen.flat().map(({ id }) => id);
    if (shortSlot >= 0) MsgTips.tipsError(`${shortSlot + 1}号位材料不足`);
    else if (!ids.length) MsgTips.tipsError('材料不足');
    else if (isUpStar) {
      this.lastRequest = { hero, cardId_old: hero.cardId };
      HeroModel.HeroStarUpReq(hero.id, ids);
    } else HeroModel.heroCompose(hero.id, C.HeroCfg[hero.cardId]!.nestCardId, ids);
  }
}

/** The hero itself meets the recipe's first need. */
function composeNeeds({ cardId }: HeroInfo): Need[] | undefined {
  const recipe = ConfigUtils.getHeroComByBaseCardId(cardId);
  return recipe?.isShow ? needsOf(recipe).slice(1) : undefined;
}
