import type { SkillCell } from '#app/components/extend/HeroSkillIconView';
import { SShowModel } from '#app/components/model/SShowModel';
import { MsgTips } from '#app/components/pop/MsgTips';
import { FetterData } from '#app/data/FetterData';
import { HeroData, type HeroInfo } from '#app/data/HeroData';
import { HeroSkinData } from '#app/data/HeroSkinData';
import { checkHeroGrowthShowRed } from '#app/data/hero/album';
import { checkPup, getJobStr, getMaxLevel } from '#app/data/hero/cards';
import { isCastingOpen } from '#app/data/hero/gains';
import { cloneHeroInfo } from '#app/data/hero/HeroInfo';
import { getHeroBagData } from '#app/data/hero/lists';
import { checkFetterShowRed, checkSpiritShowRed } from '#app/data/hero/redPoints';
import { getHeroPower } from '#app/data/hero/strength';
import { RoleData } from '#app/data/RoleData';
import { HeroModel } from '#app/model/HeroModel';
import { FuncUtils } from '#app/utils/FuncUtils';
import { AView } from '#core/base/AView';
import { sayError } from '#core/common/log';
import { C } from '#core/config/C';
import { L } from '#core/config/L';
import { OpeningRequests } from '#core/net/OpeningRequests';
import type { Reactions } from '#core/notifications';
import { R } from '#core/R';
import { PathMgr } from '#core/utils/PathMgr';
import { ViewMgr } from '#core/view/ViewMgr';
import { clamp, middleOf, type Node } from '#engine';
import { TypeSort } from '#enums/ComEnums';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { HeroNav } from '#enums/event/HeroNav';
import { CASTING_PLAYER_LEVEL } from '#enums/gear';
import { ProtoDef } from '#enums/ProtoDef';
import type { Nodes } from '#generated/nodes';
import { CampBackground } from './CampBackground';
import { enterHeroMain, fitSide, placeRightArrow, zoomIn } from './enterHeroMain';
import { starUp } from './growthResult';
import { HeroTabs } from './HeroTabs';
import type { HeroSkinView } from './skin/HeroSkinView';
import type { HeroUpStarView } from './upStar/HeroUpStarView';

export interface HeroMainView extends Nodes<'hero/HeroMain'> {}

const TEXT_LEVEL = 1150029;

declare module '#core/notifications' {
  interface Bodies {
    [HeroNav.showSkillTips]: SkillCell;
  }
}

/** The hero to show, and the list that the arrows browse. */
interface HeroMainData {
  cardIndex: number;
  /** The camp or job of the list from which the hero was chosen; 0 is all. */
  teamType: number;
  sortType?: TypeSort;
  /** The tab to begin with. */
  funcType?: EFuncType;
  arrHeroInfo?: HeroInfo[];
}

const LEVEL_EFFECT = 'eff_ZhanDouLiTS';

/** The hero page: the 3D model, with the growth tabs below. */
export class HeroMainView extends AView<HeroMainData> {
  override $viewName = 'HeroMainView';
  heroInfo: HeroInfo | null = null;
  private shownCardId = 0;
  private arrCard: HeroInfo[] = [];
  private cardIndex = 0;
  /** A copy of the hero at the last power check. */
  private _old_heroInfo: HeroInfo | null = null;
  private readonly background = new CampBackground(this.img_bg, this.img_bgOld);
  private figure: SShowModel | null = null;
  private readonly tabs = new HeroTabs(this);

  protected override reactions(): Reactions {
    return {
      [EEvent.HeroTopBar]: ({ funType }) => funType && this.showCoins(funType),
      [EEvent.HeroLvUpEff]: () => this.figure?.show3DEff(LEVEL_EFFECT),
      [EEvent.MenuVisible]: isShown => this.onCovered(isShown),
      [EEvent.Ming_1320002]: () => this.takeSnapshot(),
      [EEvent.Ming_1320004]: () => this.takeSnapshot(),
      [EEvent.Fetter_1321022]: () => this.showHero(),
      [EEvent.SpiritUpdate]: ({ heroCode }) => heroCode === this.heroInfo?.id && this.showHero(),
      [HeroNav.showSkillTips]: skill => this.visible && R.notifyView(EEvent.HeroSkillTips, skill),
      [HeroNav.onHeroUpgrade]: () => this.showHero(),
      [HeroNav.upStarSucc]: () => this.onStarUp(),
      [HeroNav.onUpdateHero1]: () => this.onHeroUpdate(),
      [HeroNav.HeroCostHeroUpdate]: () => this.onHeroesSpent(),
      [HeroNav.onLoadHero]: () => this.onHeroesSpent(),
      [HeroNav.ToggleLockSucc]: () => this.showLock(),
      [HeroNav.showPowerUp]: () => this.showPowerGain(),
      [HeroNav.onHeroWearSucc]: () => this.showOwnButtons(),
      [HeroNav.onHeroTakeOffSucc]: () => this.onTakeOff(),
      [HeroNav.onHeroTakeOffAllSucc]: () => this.onTakeOff(),
      [HeroNav.onHeroMapInfoReq_1250001]: () => this.showGrowth(),
      [HeroNav.onHeroMapRewardReq_1250002]: () => this.showGrowth(),
      [HeroNav.showHideSkin]: () => this.showFigure(),
      [HeroNav.onHeroSkinWearSucc]: () => this.onSkin(() => this.showPowerGain()),
      [HeroNav.onHeroSkinTakeOffSucc]: () => this.onSkin(() => this.takeSnapshot()),
    };
  }

  // --- Opening -----------------------------------------------------------------------------

  protected override onCreate(): void {
    const { cardIndex = 0, funcType } = this.viewInfo?.data ?? {};
    this.arrCard = this.readCards();
    this.cardIndex = cardIndex;
    this.takeSnapshot(this.arrCard[cardIndex]);
    this.tabs.wanted = funcType;
    this.lbl_lvName.text = L.getLanFM(TEXT_LEVEL, '');
    this.bindButtons();
    for (const id of [ProtoDef.onHeroStarUpReq, ProtoDef.onHeroCompose]) this.whenDone(id, () => this.showNewCard());
    this.showBack();
    // Above the bar that comes with the back button.
    this.addChild(this.box_tab);
    this.showCoins(EFuncType.Hero);
    this.keepBelowNotch(this.box_top, this.box_own);
    this.showArrows();
    this.showHero();
    enterHeroMain(this);
    OpeningRequests.askUnless(HeroData.heroTujianRewardData, () => HeroModel.HeroMapInfoReq_1250001());
  }

  override onResize(): void {
    fitSide(this);
    placeRightArrow(this);
  }

  /** The model is placed on the stage, so the page needs its own place first. */
  override onResizeAfter(): void {
    const point = middleOf(this.point_model);
    if (this.figure) {
      this.figure.setPos(point, zoomIn(this));
      return;
    }
    this.figure = this.addScript(SShowModel);
    this.figure.init({ node: this.box_model, point, sceneKey: 'HeroMainView', keepsSize: true });
    this.showFigure();
  }

  private readCards(): HeroInfo[] {
    const { arrHeroInfo, sortType = TypeSort.Team, teamType = 0 } = this.viewInfo?.data ?? {};
    const cards = arrHeroInfo ?? getHeroBagData(sortType, teamType);
    return cards.filter(({ id }) => HeroData.getHeroExist(id));
  }

  private bindButtons(): void {
    const taps: [Node, () => void][] = [
      [this.btn_left, () => this.browse(-1)],
      [this.btn_right, () => this.browse(1)],
      [this.btn_lock, () => HeroModel.RequestHeroToggleLockReq(this.heroInfo!.id)],
      [this.btn_attr, () => this.openAbout(EEvent.HeroAttrPreview, { cardLevel: this.heroInfo!.level })],
      [this.btn_growth, () => this.openAbout(EEvent.HeroGrowthView)],
      [this.btn_discuss, () => this.openAbout(EEvent.HeroDiscussView, { type: 0, openDiscuss: true })],
      [this.btn_share, () => this.openAbout(EEvent.HeroShareView, { id: this.heroInfo!.id })],
      [this.btn_fetter, () => this.openFetter()],
      [this.btn_spirit, () => this.openSpirit()],
    ];
    for (const [button, onTap] of taps) button.on('click', this, () => this.heroInfo && onTap());
  }

  /** A screen about the shown hero. */
  private openAbout(name: EEvent, more?: object): void {
    const { heroInfo } = this;
    R.notifyView(name, { heroInfo, cardId: heroInfo?.cardId, ...more });
  }

  private openFetter(): void {
    const type = FetterData.getFetterTypeList(this.heroInfo!.heroId);
    R.notifyView(EEvent.HeroFetter, { type, stats: 0 });
  }
  private openSpirit(): void {
    if (RoleData.level < CASTING_PLAYER_LEVEL) MsgTips.tipsError(`${CASTING_PLAYER_LEVEL}级解锁`);
    else this.openAbout(EEvent.SpiritMain);
  }

  // --- The shown hero ----------------------------------------------------------------------

  private showHero(): void {
    const hero = this.arrCard[this.cardIndex];
    if (!hero) {
      sayError('heroInfo == null');
      return;
    }
    this.heroInfo = hero;
    const { cardId, star, job } = hero;
    this.shownCardId = cardId;
    const { team = 0, name = 0 } = C.HeroBaseCfg[hero.heroId] ?? {};
    const isPup = checkPup(cardId);
    this.background.show(team || 1);
    this.com_name.setData(team, name);
    this.com_star.setData(star);
    this.img_job.visible = this.lbl_job.visible = job !== 0;
    if (job) {
      this.img_job.src = PathMgr.getHeroJobIcon(job);
      this.lbl_job.text = getJobStr(job);
    }
    this.showLevel();
    this.btn_growth.visible = !isPup && FuncUtils.FuncOpen(EFuncType.HeroGrowth);
    this.showPower();
    this.btn_danmu.showBoard(hero.heroId);
    this.showLock();
    this.showGrowth();
    this.showOwnButtons();
    this.tabs.build(hero);
  }

  private onHeroUpdate(): void {
    this.showLevel();
    this.showPower();
    this.showLock();
    this.showOwnButtons();
    this.tabs.checkRedPoints();
  }

  private showLevel(): void {
    const { heroInfo: hero } = this;
    if (hero) this.lbl_level.text = checkPup(hero.cardId) ? '1' : `${hero.level}/${getMaxLevel(hero)}`;
  }
  private showPower(): void {
    if (this.heroInfo) this.com_power.setData(getHeroPower(this.heroInfo), false);
  }
  private showLock(): void {
    this.img_lock.src = PathMgr.getComUiPath(this.heroInfo?.lock ? 'com_lock' : 'com_unlock');
  }
  private showGrowth(): void {
    this.img_growthRed.visible = checkHeroGrowthShowRed(this.heroInfo?.cardId ?? 0);
  }

  /** Bonds and casting, for heroes who have them. */
  private showOwnButtons(): void {
    const hero = this.heroInfo;
    if (!hero) return;
    const isReal = !checkPup(hero.cardId);
    const hasBonds = FetterData.isHeroFetter(hero.heroId);
    this.btn_fetter.visible = isReal && hasBonds && FuncUtils.FuncBtnShow(EFuncType.HeroFetter);
    this.btn_spirit.visible = isReal && isCastingOpen(hero);
    this.img_fetterRed.visible = this.btn_fetter.visible && checkFetterShowRed(hero);
    this.img_spiritRed.visible = this.btn_spirit.visible && checkSpiritShowRed(hero);
  }

  private onTakeOff(): void {
    this.takeSnapshot();
    this.showOwnButtons();
  }

  private showFigure(): void {
    const { heroInfo, figure } = this;
    if (!heroInfo || !figure) return;
    const model = HeroSkinData.getModel(heroInfo.cardId, heroInfo.guiseTemId, heroInfo.guiseShow);
    if (model) figure.showModel(model, zoomIn(this));
    else sayError('model == 0', heroInfo.cardId);
  }

  /** After a star-up or compose: the new card may have another model. Another hero's page keeps what is chosen on it. */
  private showNewCard(): void {
    if (this.heroInfo?.cardId === this.shownCardId) return;
    this.showHero();
    this.showFigure();
  }

  private get upStarView(): HeroUpStarView | undefined {
    return this.tabs.pageOf(EFuncType.HeroUpStar) as HeroUpStarView | undefined;
  }

  private onStarUp(): void {
    const { hero, cardId_old = 0 } = this.upStarView?.lastRequest ?? {};
    if (hero && hero.cardId !== cardId_old) R.notifyView(EEvent.HeroUpgradeTipsView, starUp(hero, cardId_old));
  }

  private onSkin(comparePower: () => void): void {
    this.showPower();
    comparePower();
    this.showFigure();
  }

  /** Called when another page covers or uncovers this one. The model speaks only while visible. */
  private onCovered(isShown: boolean): void {
    this.figure?.isPlayVoice(ViewMgr.view === this || isShown);
    this.takeSnapshot();
  }

  // --- Power -------------------------------------------------------------------------------

  private takeSnapshot(hero = this.heroInfo): void {
    this._old_heroInfo = hero && cloneHeroInfo(hero);
  }

  /** Shows the power gained since the last check. */
  private showPowerGain(): void {
    const { _old_heroInfo: oldHeroInfo, heroInfo: newHeroInfo } = this;
    if (oldHeroInfo && newHeroInfo) R.notifyView(EEvent.HeroPowerUpComp, { oldHeroInfo, newHeroInfo });
    this.takeSnapshot();
  }

  // --- Other heroes ------------------------------------------------------------------------

  private showArrows(): void {
    this.btn_left.visible = this.cardIndex > 0;
    this.btn_right.visible = this.cardIndex < this.arrCard.length - 1;
  }

  private browse(step: number): void {
    this.showAt(this.cardIndex + step);
    this.upgradeView.playSkillAni();
  }

  private showAt(index: number): void {
    this.cardIndex = clamp(0, this.arrCard.length - 1, index);
    this.upStarView?.forgetChoice();
    this.showArrows();
    this.showHero();
    this.showFigure();
    this.takeSnapshot();
  }

  /** After heroes were removed: finds the shown hero's new index, or shows the nearest one. */
  private onHeroesSpent(): void {
    this.arrCard = this.readCards();
    const index = this.arrCard.findIndex(({ id }) => id === this.heroInfo?.id);
    if (index >= 0) {
      this.cardIndex = index;
      this.showArrows();
    } else if (this.arrCard.length) this.showAt(this.cardIndex);
    else this.close();
  }

  // --- Coming back, and the end --------------------------------------------------------------

  /** The altar, to which the costs lead, may have swapped the hero or turned them back. */
  override onRefresh(): void {
    this.showNewCard();
    this.tabs.refresh();
    this.btn_danmu.onRefresh();
  }

  override toDestroy(): void {
    const skinView = this.tabs.pageOf(EFuncType.HeroSkin) as HeroSkinView | undefined;
    if (this.upgradeView.isHeroUpgradeSucc || this.upStarView?.isHeroUpStarSucc || skinView?.isHeroSkinSucc)
      R.notifyView(HeroNav.refreshHeroBag);
    this.tabs.destroy();
    this.background.destroy();
  }

  // --- For the guide --------------------------------------------------------------

  get upView(): Node {
    return this.upgradeView;
  }
  get equipNode(): Node | undefined {
    return this.tabs.pageOf(EFuncType.HeroEquip);
  }
  get tabNode(): Node {
    return this.list_tab;
  }
}
