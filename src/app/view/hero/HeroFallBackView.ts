import { askToConfirm } from '#app/components/pop/askToConfirm';
import { MsgTips } from '#app/components/pop/MsgTips';
import type { HeroInfo } from '#app/data/HeroData';
import { HeroFallBackData } from '#app/data/HeroFallBackData';
import { type HeroFilter, HIGH_STAR_BASE } from '#app/data/hero/lists';
import { selectTypeOf } from '#app/data/hero/materials';
import { sumItemCount } from '#app/data/hero/refunds';
import { castingHeroes, countHeroCostBack } from '#app/data/hero/rollbackRefund';
import { HeroModel } from '#app/model/HeroModel';
import { GameRuleType } from '#core/config/GameRulesConfig';
import type { NotificationName, Reactions } from '#core/notifications';
import { R } from '#core/R';
import { TypeSort } from '#enums/ComEnums';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { HeroNav } from '#enums/event/HeroNav';
import { ProtoDef } from '#enums/ProtoDef';
import type { Nodes } from '#generated/nodes';
import { AltarPage, amountText, priceText } from './choice/AltarPage';
import { HeroResPreviewItem } from './choice/HeroResPreviewItem';
import { canPay } from './costs';

export interface HeroFallBackView extends Nodes<'hero/HeroFallBackView'> {}

const TEXT_CHOOSE_FIRST = 1013004;
const TEXT_CONFIRM = 1013005;
const STRIP_WIDTH = 650;

/** The rollback tab: a hero of ten stars or more is taken apart into the heroes that made it. */
export class HeroFallBackView extends AltarPage {
  override $viewName = 'HeroFallBackView';
  protected override readonly funType = EFuncType.HeroBack;
  protected override readonly rules = GameRuleType.HeroBack;
  protected override readonly selection = HeroNav.onHeroFallBackSelect;

  private filters: readonly HeroFilter[] = [];
  /** Whoever is chosen when the list is built comes first in it. A tap moves nobody. */
  private firstId = 0;

  protected override reactions(): Reactions {
    return {
      [HeroNav.onHeroFallBack]: HeroFallBackData.resetView,
    };
  }

  override handleMessage(name: NotificationName, body: unknown): void {
    if (name === HeroNav.onLoadHero || name === HeroNav.HeroCostHeroUpdate) this.putChosenFirst();
    super.handleMessage(name, body);
  }

  protected override onCreate(): void {
    this.btn_preview.on('click', this, this.detailClick);
    this.btn_back.on('click', this, this.backClick);
    this.dimWhileWaiting(this.btn_back, ProtoDef.HeroBackReq);
    const onFilter = (filters: HeroFilter[]) => {
      this.filters = filters;
      this.putChosenFirst();
      this.redraw();
    };
    this.com_sort.init([TypeSort.Star, TypeSort.Team], onFilter, HIGH_STAR_BASE);
  }

  protected override doDestroy(): void {
    HeroFallBackData.resetView();
  }

  protected override redraw(): void {
    this.updateHeroList();
    this.updateHero();
  }

  private putChosenFirst(): void {
    this.firstId = HeroFallBackData.IHeroResSelect?.id ?? 0;
  }

  private updateHeroList(): void {
    const offers = HeroFallBackData.getHeroByTeam(this.filters).map(heroData => ({
      heroData,
      state: selectTypeOf(heroData, HeroFallBackData.getHeroSelect(heroData.id)),
    }));
    const rank = ({ heroData }: { heroData: HeroInfo }) => (heroData.id === this.firstId ? 0 : 1);
    this.list.update(offers.sort((a, b) => rank(a) - rank(b)));
  }

  private updateHero(): void {
    const { IHeroResSelect: hero } = HeroFallBackData;
    if (hero) this.icon_hero.setData(hero);
    else this.icon_hero.setDefaultIcon();
    this.lbl_hero.text = amountText(hero ? 1 : 0, 1);
    this.img_add.visible = this.lbl_hint.visible = !hero;
    this.box_back.visible = this.btn_preview.visible = hero !== null;
    this.updataRewardList();
    const price = HeroFallBackData.getCostValues();
    if (!price) return;
    this.icon_cost.setItem(price.attr, price.id, 0);
    this.lbl_costName.text = this.icon_cost.getItemName();
    this.lbl_cost.text = priceText(price);
  }

  /** The heroes that the chosen one is taken apart into. */
  private updataRewardList(): void {
    const { backHeros } = HeroFallBackData;
    this.list_back.width = Math.min(STRIP_WIDTH, Math.max(1, backHeros.length) * HeroResPreviewItem.SIZE.width);
    this.list_back.array = backHeros;
  }

  private checkHero(): HeroInfo | null {
    const hero = HeroFallBackData.IHeroResSelect;
    if (!hero) MsgTips.tipsError2Tag(TEXT_CHOOSE_FIRST);
    return hero;
  }

  private detailClick(): void {
    const hero = this.checkHero();
    if (!hero) return;
    const heroList = sumItemCount([...HeroFallBackData.backHeros, ...castingHeroes(hero)]);
    R.notifyView(EEvent.onHeroBackTips, { heroList, resList: countHeroCostBack(hero) });
  }

  private backClick(): void {
    const hero = this.checkHero();
    const price = HeroFallBackData.getCostValues();
    if (!hero || !price || !canPay([price])) return;
    askToConfirm(TEXT_CONFIRM, () => HeroModel.backHeroReq(hero.id), { hideTitle: true });
  }
}
