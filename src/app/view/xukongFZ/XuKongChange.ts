import { MsgTips } from '#app/components/pop/MsgTips';
import { BattleSetData } from '#app/data/BattleSetData';
import { HeroData, type HeroInfo } from '#app/data/HeroData';
import { HeroSkinData } from '#app/data/HeroSkinData';
import { getModelByCardId } from '#app/data/hero/cards';
import { getHeros } from '#app/data/hero/lists';
import { MoneyMgr } from '#app/manager/MoneyMgr';
import { MatrixModel } from '#app/model/MatrixModel';
import { ComScene } from '#app/scene/ComScene';
import { AView } from '#core/base/AView';
import { AppConst } from '#core/common/AppConst';
import { sayError } from '#core/common/log';
import { ConfigUtils } from '#core/config/ConfigUtils';
import { GameRuleType } from '#core/config/GameRulesConfig';
import { settingList } from '#core/config/setting';
import { RequestGuard } from '#core/net/RequestGuard';
import type { MessageNote } from '#core/net/ServiceBuilder';
import type { Reactions } from '#core/notifications';
import { R } from '#core/R';
import { subjects, timers } from '#engine';
import { GCFGType, TipsType } from '#enums/common';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { ProtoDef } from '#enums/ProtoDef';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import { SummonSetting } from '#enums/summon';
import type { GItem } from '#formats/records';
import type { Nodes } from '#generated/nodes';
import type { ChangeRow } from './XuKongChangeItem';

export interface XuKongChange extends Nodes<'xukongFZ/XuKongChange'> {}

const TEXT_SAVE_FIRST = 1030018;
const TEXT_LOCKED = 2021017;
const TEXT_DEFENDING = 2021018;
const FILTER_CAMPS = [0, 1, 2, 3, 4];
const CAMERA_SIZE = 11;

/** The hero replacement: a hero is traded for a card that the server draws, which the player then saves or cancels. */
export class XuKongChange extends AView {
  /** 0 for all. */
  private camp = 0;
  private heroId = 0;
  /** The chosen hero's card, as it is shown. */
  private oldCardId?: number;
  /** The new card, until it is saved or cancelled. */
  private pendingCardId = 0;

  protected override onCreate(): void {
    ComScene.openScene(this.box_model, ComScene.KeyXuKongChange);
    this.keepBelowNotch(this.box_top);

    this.list_camp.on('tap', this, (index: number) => this.filterBy(FILTER_CAMPS[index]));
    this.list_hero.on('tap', this, (index: number) => this.onHeroTap(this.list_hero.getItem<ChangeRow>(index)!));
    this.btn_rule.on('click', this, () => R.notifyView(EEvent.RulesView, GameRuleType.XKFZ_Change));
    this.btn_change.on('click', this, this.onReplace);
    this.btn_save.on('click', this, () => MatrixModel.xukongChangeSave());
    this.btn_cancel.on('click', this, this.onCancel);
    this.side_old.btn_view.on('click', this, () => this.preview(this.hero?.cardId));
    this.side_new.btn_view.on('click', this, () => this.preview(this.pendingCardId));
    // A card may still wait to be saved.
    this.dimWhileWaiting(this.btn_change, ProtoDef.SummonHeroReplace, ProtoDef.HeroGetReplaceHeroResp);
    for (const button of [this.btn_save, this.btn_cancel]) this.dimWhileWaiting(button, ProtoDef.SummonReplaceSave);
    // The server may have drawn or saved although no reply came.
    for (const id of [ProtoDef.SummonHeroReplace, ProtoDef.SummonReplaceSave]) {
      this.onNoReply(id, reason => {
        if (reason === 'timeout') this.requestPending();
      });
    }

    // A card that still waits to be saved keeps its hero.
    for (const id of [ProtoDef.SummonHeroReplace, ProtoDef.SummonReplaceSave])
      this.whenDone(id, () => this.pendingCardId || this.setHero(0));

    this.filterBy(0);
    this.showButtons();
    this.requestPending();
  }

  override onTabSelect(): void {
    this.tabView?.showCoins(EFuncType.FZ_XKChange);
    this.entrance.play();
  }

  /** The chosen hero may have been raised or spent in another window. A card that waits to be saved keeps its hero. */
  override onRefresh(): void {
    const { hero } = this;
    if (this.pendingCardId || hero?.cardId === this.oldCardId) this.showList();
    else this.setHero(hero ? this.heroId : 0);
  }

  override onResize(): void {
    timers.frameOnce(1, this, this.placeModels);
  }

  protected override reactions(): Reactions {
    return { [EEvent.HeroChangeSave]: () => this.onSaved() };
  }

  override toDestroy(): void {
    for (const side of [this.side_old, this.side_new]) side.releaseModel();
    ComScene.removeScene(ComScene.KeyXuKongChange);
  }

  // --- What is shown -----------------------------------------------------------------------

  private get hero(): HeroInfo | undefined {
    return this.heroId ? HeroData.getHeroById(this.heroId) : undefined;
  }

  private get price(): GItem | undefined {
    const prices = ConfigUtils.getGlobalCfg(SummonSetting.ReplacePrices, GCFGType.JSON) ?? [];
    return (prices as { star: number; rewards: GItem[] }[]).findLast(({ star }) => star === this.hero?.star)
      ?.rewards[0];
  }

  private placeModels(): void {
    // On a low stage the figures shrink with the page.
    ComScene.setDesignHeight(CAMERA_SIZE / AppConst.getCompScale(), ComScene.KeyXuKongChange);
    for (const side of [this.side_old, this.side_new]) side.placeModel();
  }

  private filterBy(camp: number): void {
    this.camp = camp;
    this.list_camp.array = FILTER_CAMPS.map(type => ({ type, isChosen: type === camp }));
    this.list_hero.array = this.rows();
  }

  private showList(): void {
    this.list_hero.update(this.rows());
  }

  /** Heroes that can be chosen come first. The chosen hero is listed whatever the filter. */
  private rows(): ChangeRow[] {
    const camps = this.camp ? [this.camp] : settingList(SummonSetting.ReplaceCamps);
    const withDefence = (hero: HeroInfo) => ({ ...hero, defTeam: Number(BattleSetData.checkArenaTeam(hero.id)) });
    const heroes = getHeros(camps, settingList(SummonSetting.ReplaceStars), true).map(withDefence);
    heroes.sort(
      (a, b) =>
        Number(a.lock) - Number(b.lock) ||
        a.defTeam - b.defTeam ||
        b.level - a.level ||
        b.star - a.star ||
        a.team - b.team ||
        b.cardId - a.cardId,
    );
    if (this.hero && !camps.includes(this.hero.team)) heroes.unshift(withDefence(this.hero));
    return heroes.map(data => ({ data, select: data.id === this.heroId }));
  }

  private showButtons(): void {
    const { price } = this;
    const isPending = this.pendingCardId !== 0;
    this.btn_save.visible = this.btn_cancel.visible = isPending;
    this.btn_change.visible = !isPending && this.hero !== undefined;
    this.lbl_hint.visible = !isPending && this.hero === undefined;
    if (price) this.btn_change.setItemJSON(price);
    else this.btn_change.hideItem();
  }

  private setHero(id: number): void {
    this.heroId = id;
    const { hero } = this;
    this.oldCardId = hero?.cardId;
    if (hero) this.side_old.show(hero.cardId, HeroSkinData.getModel(hero.cardId, hero.guiseTemId, hero.guiseShow));
    else this.side_old.clear();
    this.showList();
    this.showButtons();
  }

  private setPending(cardId: number): void {
    this.pendingCardId = cardId;
    for (const button of [this.btn_save, this.btn_cancel]) subjects.set(button, cardId, 'decision');
    if (cardId) this.side_new.show(cardId, getModelByCardId(cardId));
    else this.side_new.clear();
    this.showButtons();
  }

  // --- Taps and replies --------------------------------------------------------------------

  private onHeroTap({ data }: ChangeRow): void {
    if (data.id === this.heroId || RequestGuard.isWaiting(ProtoDef.SummonHeroReplace)) return;
    if (this.pendingCardId) MsgTips.tipsError2Tag(TEXT_SAVE_FIRST);
    else if (data.lock) MsgTips.tipsError2Tag(TEXT_LOCKED);
    else if (data.defTeam) MsgTips.tipsError2Tag(TEXT_DEFENDING);
    else this.setHero(data.id);
  }

  private preview(cardId?: number): void {
    const { level = 1, guiseShow, guiseTemId = 0 } = this.hero ?? {};
    const skin = guiseShow && cardId !== this.pendingCardId ? guiseTemId : 0;
    if (cardId) R.notifyView(EEvent.HeroPreviewWindowView, { cardId, level, guiseTemId: skin });
  }

  private requestPending(): void {
    MatrixModel.xukongChangeData(this, this.onPending);
  }

  private onPending(note: MessageNote<ProtoDef.HeroGetReplaceHeroResp>): void {
    const { heroId, cardId = 0 } = note.getBody();
    if (Number(heroId)) {
      this.setHero(Number(heroId));
      if (!this.hero) sayError('the hero of a pending replacement is not in the store', heroId);
    }
    this.setPending(cardId);
  }

  private onReplace(): void {
    const { price } = this;
    if (price && MoneyMgr.checkMoneyJSON(price, TipsType.TIPS))
      MatrixModel.xukongChangeHero(this.heroId, this, this.onReplaced);
  }

  private onReplaced(note: MessageNote<ProtoDef.SummonHeroReplace>): void {
    this.setPending(note.getBody().newCardId);
  }

  private onCancel(): void {
    MatrixModel.HeroCancelReplaceReq();
    this.setPending(0);
  }

  private onSaved(): void {
    const { hero } = this;
    this.setPending(0);
    this.setHero(0);
    if (!hero) return;
    const item = { attr: RoleAttrEnum.Hero, id: hero.cardId, num: 1, level: hero.level };
    R.notifyView(EEvent.RewCompose, { awards: [{ item }] });
  }
}
