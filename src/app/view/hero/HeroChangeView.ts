import { askToConfirm } from '#app/components/pop/askToConfirm';
import { MsgTips } from '#app/components/pop/MsgTips';
import { HeroChangeData, SwapList } from '#app/data/HeroChangeData';
import type { HeroInfo } from '#app/data/HeroData';
import { getNameByCardId } from '#app/data/hero/cards';
import { type HeroFilter, HIGH_STAR_BASE } from '#app/data/hero/lists';
import { getMaterials, HeroSelectType, NeedType, selectTypeOf } from '#app/data/hero/materials';
import { HeroModel } from '#app/model/HeroModel';
import { GameRuleType } from '#core/config/GameRulesConfig';
import { L } from '#core/config/L';
import type { Reactions } from '#core/notifications';
import { R } from '#core/R';
import { TypeSort } from '#enums/ComEnums';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { HeroNav } from '#enums/event/HeroNav';
import { ProtoDef } from '#enums/ProtoDef';
import type { Reply } from '#formats/messages';
import type { Need } from '#formats/records';
import type { Nodes } from '#generated/nodes';
import { AltarPage, amountText, priceText } from './choice/AltarPage';
import { showAnim } from './choice/blink';
import { canPay } from './costs';
import type { SwapOffer } from './HeroChangeListItem';

export interface HeroChangeView extends Nodes<'hero/HeroChangeView'> {}

declare module '#core/notifications' {
  interface Bodies {
    /** The heroes that the picker returns. The swap's reply uses the name too, with no heroes. */
    [HeroNav.onHeroChangeSave]: HeroInfo[] | Reply<ProtoDef.SummonHeroSaveReq>;
  }
}

const TEXT_CONFIRM = 1012004;
const TEXT_TOO_FEW = 1012005;
const TEXT_TARGET_FIRST = 1012006;
const TEXT_NO_TARGET = 1012007;
const TEXT_NO_OWN_HERO = 1012008;

const LEAST_STAR = 10;
const MATERIAL_STAR = 5;
/** The list of targets leaves room for the filter below it. */
const LIST_HEIGHTS = { [SwapList.Targets]: 300, [SwapList.OwnHeroes]: 360 };

/** The swap tab: one hero of ten stars or more becomes another of its camp. */
export class HeroChangeView extends AltarPage {
  override $viewName = 'HeroChangeView';
  protected override readonly funType = EFuncType.HeroChange;
  protected override readonly rules = GameRuleType.HeroChange;
  protected override readonly selection = HeroNav.onHeroChangeSelect;

  private filters: readonly HeroFilter[] = [];

  protected override reactions(): Reactions {
    return {
      [HeroNav.onHeroChangeSave]: heroes => {
        if (Array.isArray(heroes)) HeroChangeData.pickCost(heroes);
      },
    };
  }

  protected override onCreate(): void {
    HeroChangeData.clear();
    for (const node of [this.tab_targets, this.box_new]) node.on('click', this, () => this.showList(SwapList.Targets));
    for (const node of [this.tab_own, this.box_old]) node.on('click', this, () => this.showList(SwapList.OwnHeroes));
    this.com_material.on('click', this, this.onCostClick);
    this.btn_change.on('click', this, this.changeClick);
    this.dimWhileWaiting(this.btn_change, ProtoDef.SummonHeroReplaceReq);
    this.whenDone(ProtoDef.SummonHeroReplaceReq, () => {
      HeroChangeData.setChangeData();
      this.showList(SwapList.Targets);
    });
    const onFilter = (filters: HeroFilter[]) => {
      this.filters = filters;
      this.showList(SwapList.Targets);
      this.list.scrollTo(0);
    };
    this.com_sort.init([TypeSort.Star, TypeSort.Team], onFilter, HIGH_STAR_BASE);
  }

  protected override doDestroy(): void {
    HeroChangeData.clear();
  }

  private showList(wanted: SwapList): void {
    if (wanted === SwapList.OwnHeroes && !this.checkTarget()) return;
    HeroChangeData.selectType = wanted;
    this.redraw();
    const chosen = (this.list.array as SwapOffer[]).findIndex(({ state }) => state === HeroSelectType.SELECTED);
    this.list.scrollTo(Math.max(0, chosen));
  }

  private checkTarget(): boolean {
    if (!HeroChangeData.ITargetResSelect) MsgTips.tipsInfo2Tag(TEXT_TARGET_FIRST);
    return HeroChangeData.ITargetResSelect !== null;
  }

  protected override redraw(): void {
    const { selectType } = HeroChangeData;
    const showsTargets = selectType === SwapList.Targets;
    this.img_targetsOn.visible = this.com_sort.visible = showsTargets;
    this.img_ownOn.visible = !showsTargets;
    this.list.height = LIST_HEIGHTS[selectType];
    this.list.update(showsTargets ? listTargets(this.filters) : listOwnHeroes());
    this.showSlots();
    this.showCosts();
  }

  private showSlots(): void {
    const { ITargetResSelect: target, IHeroResSelect: own } = HeroChangeData;
    for (const [icon, hero] of [
      [this.icon_new, target],
      [this.icon_old, own],
    ] as const) {
      if (hero) icon.setData(hero);
      else {
        icon.setDefaultIcon();
        icon.com_star.setData(target?.star ?? LEAST_STAR);
      }
    }
    this.lbl_old.text = amountText(own ? 1 : 0, 1);
    showAnim(this.img_addNew, !target);
    showAnim(this.img_addOld, Boolean(target) && !own);
  }

  private showCosts(): void {
    const price = HeroChangeData.getCostValuesByCardID();
    this.icon_cost.setItem(price.attr, price.id, 0);
    this.lbl_costName.text = this.icon_cost.getItemName();
    this.lbl_cost.text = priceText(price);
    this.com_material.setInfo(materialNeed(), 0);
    this.com_material.setNum(HeroChangeData.costHero.length);
  }

  private onCostClick(): void {
    if (!this.checkTarget()) return;
    const need = materialNeed();
    R.notifyView(EEvent.SelectHeroView, {
      useHero: [...HeroChangeData.costHero],
      needNum: need.num,
      heroMS: getMaterials(need, need.value),
      needCardJson: need,
      cardId: need.value,
      backEvent: HeroNav.onHeroChangeSave,
    });
  }

  private changeClick(): void {
    const { ITargetResSelect: target, IHeroResSelect: own } = HeroChangeData;
    if (!target || !own) {
      MsgTips.tipsInfo2Tag(target ? TEXT_NO_OWN_HERO : TEXT_NO_TARGET);
      return;
    }
    if (!canPay([HeroChangeData.getCostValuesByCardID()])) return;
    if (!HeroChangeData.checkEnoughHero()) {
      MsgTips.tipsError2Tag(TEXT_TOO_FEW);
      return;
    }
    const [ownName, targetName] = [own, target].map(({ cardId }) => getNameByCardId(cardId));
    const heroIds = HeroChangeData.getCostHeroIds();
    askToConfirm(
      L.getLanFM(TEXT_CONFIRM, own.star, ownName, target.star, targetName),
      () => HeroModel.changeHeroReq(target.cardId, own.id, heroIds),
      { hideTitle: true },
    );
  }
}

function materialNeed(): Need {
  const { cardCon, cardNum: num } = HeroChangeData.getCostCardByCardID();
  return HeroChangeData.ITargetResSelect
    ? { type: NeedType.Card, value: cardCon, num }
    : { type: NeedType.Star, value: MATERIAL_STAR, num };
}

const listTargets = (filters: readonly HeroFilter[]): SwapOffer[] =>
  HeroChangeData.getTargets(filters).map(heroData => ({
    heroData,
    state: HeroChangeData.getTargetSelect(heroData.cardId) ? HeroSelectType.SELECTED : HeroSelectType.CAN_SELECT,
  }));

const listOwnHeroes = (): SwapOffer[] =>
  HeroChangeData.getHeroByTeam().map(heroData => {
    const state = selectTypeOf(heroData, HeroChangeData.getHeroSelect(heroData.id));
    const isWanted = state === HeroSelectType.CAN_SELECT && HeroChangeData.getTargetSelect(heroData.cardId);
    return { heroData, state: isWanted ? HeroSelectType.SOME : state };
  });
