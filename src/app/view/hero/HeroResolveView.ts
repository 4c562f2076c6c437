import { ASkeleton } from '#app/components/model/ASkeleton';
import { MsgTips } from '#app/components/pop/MsgTips';
import { ShopCtrl } from '#app/controllers/ShopCtrl';
import { HeroData, type HeroInfo } from '#app/data/HeroData';
import { EResHandlerType, HeroResolveData, HeroResTipsType } from '#app/data/HeroResolveData';
import type { HeroFilter } from '#app/data/hero/lists';
import { getHeroBySortData } from '#app/data/hero/lists';
import { isDefending, selectTypeOf } from '#app/data/hero/materials';
import { HeroModel } from '#app/model/HeroModel';
import { FuncUtils } from '#app/utils/FuncUtils';
import { C } from '#core/config/C';
import { GameRuleType } from '#core/config/GameRulesConfig';
import { L } from '#core/config/L';
import type { Reactions } from '#core/notifications';
import { R } from '#core/R';
import { PathMgr } from '#core/utils/PathMgr';
import { SoundUtils } from '#core/utils/SoundUtils';
import { ButtonState, TypeSort } from '#enums/ComEnums';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { HeroNav } from '#enums/event/HeroNav';
import { ProtoDef } from '#enums/ProtoDef';
import { SoundIds } from '#enums/sound';
import type { Nodes } from '#generated/nodes';
import { AltarPage } from './choice/AltarPage';
import type { HeroOffer } from './choice/HeroOfferCell';

export interface HeroResolveView extends Nodes<'hero/HeroResolve'> {}

const TEXT_ONE_KEY = 1010002;
const TEXT_CHOSEN = 1010011;
const TEXT_CHOOSE_FIRST = 1010012;
const TEXT_RELEASE_ALL = 1010013;
const TEXT_AUTO = 1010018;

/** The resolve tab: heroes are given back for materials. */
export class HeroResolveView extends AltarPage {
  override $viewName = 'HeroResolveView';
  protected override readonly funType = EFuncType.FZ_FenJie;
  protected override readonly rules = GameRuleType.HeroResolve;
  protected override readonly selection = HeroNav.onHeroResolveSelect;

  private filters: readonly HeroFilter[] = [];

  protected override reactions(): Reactions {
    return {
      [HeroNav.updateHeroResolveSelectHero]: () => this.list.scrollTo(0),
      [HeroNav.HeroSelectNumUpdate]: () => SoundUtils.play(SoundIds.Sound_1006),
      [HeroNav.sendHeroResolveReq]: () => this.send(),
    };
  }

  protected override onCreate(): void {
    this.keepBelowNotch(this.btn_shop);
    this.btn_oneKey.on('click', this, this.onOneKey);
    this.btn_resolve.on('click', this, this.onResolve);
    this.btn_preview.on('click', this, () => this.checkPool() && R.notifyView(EEvent.HeroResPriview));
    this.btn_shop.on('click', this, () => ShopCtrl.OpenShop(EFuncType.ResolveShop));
    this.lbl_shop.text = L.getLan(C.FunctionOpenCfg[EFuncType.ResolveShop]?.name ?? 0);
    this.dimWhileWaiting(this.btn_resolve, ProtoDef.onHeroDecompose);
    this.setUpAutoSwitch();
    this.com_sort.init([TypeSort.Star, TypeSort.Team], filters => {
      this.filters = filters;
      this.redraw();
    });
    this.enter();
  }

  protected override doDestroy(): void {
    HeroResolveData.clearSelectList();
  }

  private setUpAutoSwitch(): void {
    const box = this.check_auto;
    box.visible = FuncUtils.FuncOpen(EFuncType.AutoResolve);
    box.text = L.getLan(TEXT_AUTO);
    box.textColor = '#fffdf5';
    box.followSwitch(ProtoDef.onHeroAutoResolve, () => HeroData.autoResolve === 1);
    box.setCheckCallback(this, () => HeroModel.setHeroAutoResolve(box.check ? 1 : 0));
  }

  private enter(): void {
    const circle = (name: string) => new ASkeleton(PathMgr.getDragonbone(`fengjiefazhen/${name}`, false));
    this.box_effect.addChild(circle('FenJieFaZhen_FenJie')).play(0, true).y = 50;
    this.box_effect.addChild(circle('FenJieFaZhen_DaiJi')).play(0, true).setScale(1.7);
    this.entrance.play();
    this.btn_oneKey.playInTw();
    this.btn_resolve.playInTw();
  }

  protected override redraw(): void {
    const count = HeroResolveData.getSelectNum();
    this.list.update(listOffers(this.filters));
    this.lbl_count.text = L.getLanFM(TEXT_CHOSEN, count, HeroResolveData.capacity);
    this.btn_oneKey.lan = count ? TEXT_RELEASE_ALL : TEXT_ONE_KEY;
    this.btn_oneKey.currentState = count ? ButtonState.RedSmall : ButtonState.BlueSmall;
    this.box_refund.visible = count > 0;
    const { scrollBar } = this.rewards;
    const { value } = scrollBar;
    this.rewards.show(HeroResolveData.getPreviewProps());
    // It stays where the player has scrolled.
    scrollBar.value = value;
  }

  private onOneKey(): void {
    if (HeroResolveData.getSelectNum()) {
      HeroResolveData.clearSelectList();
      this.redraw();
    } else HeroResolveData.oneKey(listOffers(this.filters));
  }

  private onResolve(): void {
    const warning = HeroResolveData.getTipsType();
    if (warning === HeroResTipsType.UN_TIPS) this.send();
    else R.notifyView(EEvent.HeroResolveTips, warning);
  }

  private send(): void {
    if (this.checkPool()) HeroModel.RequestHeroDecompose(HeroResolveData.getSelectHeroIds());
  }

  private checkPool(): boolean {
    const isEmpty = !HeroResolveData.getSelectNum();
    if (isEmpty) MsgTips.tipsError2Tag(TEXT_CHOOSE_FIRST);
    return !isEmpty;
  }
}

/** A pooled hero stays in the list whatever the filter says. */
function listOffers(filters: readonly HeroFilter[]): HeroOffer<HeroInfo>[] {
  const heroes = new Set([...getHeroBySortData(filters), ...HeroResolveData.getSelectList()]);
  const rankOf = (hero: HeroInfo): number => {
    if (HeroResolveData.getIdFromHandType(hero.id, EResHandlerType.OneKey)) return -1;
    return (hero.lock ? 2 : 0) + (isDefending(hero) ? 1 : 0);
  };
  return [...heroes]
    .filter(HeroResolveData.canResolve)
    .map(hero => ({ ...hero, hero, rank: rankOf(hero) }))
    .sort((a, b) => a.rank - b.rank || a.level - b.level || a.star - b.star || a.cardId - b.cardId)
    .map(({ hero }) => ({ heroData: hero, state: selectTypeOf(hero, HeroResolveData.getHeroSelect(hero.id)) }));
}
