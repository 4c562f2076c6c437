import { SShowModel } from '#app/components/model/SShowModel';
import { FetterData } from '#app/data/FetterData';
import { HeroData } from '#app/data/HeroData';
import { AlbumState, checkHeroGrowthShowRed, getHeroTujianReward } from '#app/data/hero/album';
import {
  checkPup,
  getHeroIdByCardId,
  getHeroMaxLevelByCardId,
  getJobStr,
  getModelByCardId,
} from '#app/data/hero/cards';
import { getTujianPower } from '#app/data/hero/strength';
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
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { HeroNav } from '#enums/event/HeroNav';
import type { Nodes } from '#generated/nodes';
import { CampBackground } from '../CampBackground';
import { placeRightArrow, raisePanel, slideIn, zoomIn } from '../enterHeroMain';

export interface HeroTujianPreview extends Nodes<'hero/HeroTujianPreview'> {}

interface AlbumCards {
  cardId: number;
  /** The cards that the arrows browse. */
  arrCardId?: readonly number[];
}

const TEXT_LEVEL = 1150029;
/** The bond screen's mode for a hero that the player need not own. */
const BONDS_OF_ALBUM = 2;

/** The album page: one card at the highest level of its star, owned or not. */
export class HeroTujianPreview extends AView<AlbumCards> {
  /** Whether it also shows the card's two icons. Testers switch it in their console. */
  static GM_SHOW_HEAD_ICON = false;
  /** Whether the top view is one. */
  static get isOpen(): boolean {
    return ViewMgr.view instanceof HeroTujianPreview;
  }
  /** Set when a page closes. The hero root then returns to its album tab, and clears it. */
  static get isClose(): boolean {
    return HeroData.isAlbumPageClosed;
  }
  static set isClose(closed: boolean) {
    HeroData.isAlbumPageClosed = closed;
  }

  override $viewName = 'HeroTujianPreview';
  private cardId = 0;
  private arrCardId: readonly number[] = [];
  private readonly background = new CampBackground(this.img_bg, this.img_bgOld);
  private figure: SShowModel | null = null;

  private get level(): number {
    return checkPup(this.cardId) ? 1 : getHeroMaxLevelByCardId(this.cardId);
  }
  private get heroId(): number {
    return getHeroIdByCardId(this.cardId);
  }

  protected override reactions(): Reactions {
    return {
      [HeroNav.onHeroMapInfoReq_1250001]: () => this.showAlbumMarks(),
      [HeroNav.onHeroMapRewardReq_1250002]: () => this.showAlbumMarks(),
      [EEvent.HeroTujianJumpTo]: cards => ViewMgr.isLastOfKind(this) && this.showCards(cards),
    };
  }

  protected override onCreate(): void {
    this.keepBelowNotch(this.box_top);
    this.lbl_lvName.text = L.getLanFM(TEXT_LEVEL, '');
    this.showBack();
    this.bindButtons();
    this.showCards(this.data);
    slideIn(this.width, [
      [this.btn_growth, FuncUtils.FuncOpen(EFuncType.HeroGrowth)],
      [this.btn_discuss, FuncUtils.FuncBtnShow(EFuncType.HeroDiscuss)],
      [this.btn_danmu, FuncUtils.FuncBtnShow(EFuncType.HeroDiscussDanMu)],
      // Some cards have no reward: in the last place the button leaves no gap.
      [this.btn_reward, true],
    ]);
    raisePanel(this);
    OpeningRequests.askUnless(HeroData.heroTujianRewardData, () => HeroModel.HeroMapInfoReq_1250001());
  }

  private bindButtons(): void {
    this.btn_left.on('click', this, () => this.browse(-1));
    this.btn_right.on('click', this, () => this.browse(1));
    this.btn_growth.on('click', this, () => R.notifyView(EEvent.HeroGrowthView, { cardId: this.cardId }));
    this.btn_discuss.on('click', this, () => R.notifyView(EEvent.HeroDiscussView, { cardId: this.cardId, type: 0 }));
    this.btn_reward.on('click', this, () => R.notifyView(EEvent.HeroTujianRewardView, { cardId: this.cardId }));
    this.btn_attr.on('click', this, () =>
      R.notifyView(EEvent.HeroAttrPreview, { cardId: this.cardId, cardLevel: this.level }),
    );
    this.btn_fetter.on('click', this, () => {
      const type = FetterData.getFetterTypeList(this.heroId);
      R.notifyView(EEvent.HeroFetter, { type, stats: BONDS_OF_ALBUM });
    });
  }

  override onResize(): void {
    placeRightArrow(this);
  }

  override onResizeAfter(): void {
    const point = this.point_model.toStage(0, 0);
    if (this.figure) {
      this.figure.setPos(point, zoomIn(this));
      return;
    }
    this.figure = this.addScript(SShowModel);
    this.figure.init({ node: this.box_model, point, sceneKey: 'HeroTujianPreview', keepsSize: true });
    if (this.cardId) this.figure.showModel(getModelByCardId(this.cardId), zoomIn(this));
  }

  override onRefresh(): void {
    this.btn_danmu.onRefresh();
  }

  override toDestroy(): void {
    HeroTujianPreview.isClose = true;
    this.background.destroy();
  }

  private showCards({ cardId, arrCardId = [] }: AlbumCards): void {
    this.arrCardId = arrCardId;
    this.showCard(cardId);
  }

  private browse(step: number): void {
    const cardId = this.arrCardId[this.arrCardId.indexOf(this.cardId) + step];
    if (!cardId) return;
    this.showCard(cardId);
    this.upgradeView.playSkillAni();
  }

  private showCard(cardId: number): void {
    const card = C.HeroCfg[cardId];
    if (!card) {
      sayError('heroCfg == null', cardId);
      return;
    }
    this.cardId = cardId;
    const { level } = this;
    const { team = 0, job = 0, name = 0 } = C.HeroBaseCfg[card.heroId] ?? {};
    this.background.show(team || 1);
    this.com_name.setData(team, name);
    this.com_star.setData(card.star);
    this.img_job.visible = this.lbl_job.visible = job !== 0;
    if (job) {
      this.img_job.src = PathMgr.getHeroJobIcon(job);
      this.lbl_job.text = getJobStr(job);
    }
    this.lbl_level.text = card.isPup ? '1' : `${level}/${level}`;
    this.com_power.setData(getTujianPower(cardId, level), false);
    this.upgradeView.setTuJianData(cardId, level);
    this.figure?.showModel(card.model, zoomIn(this));
    this.btn_fetter.visible = FuncUtils.FuncBtnShow(EFuncType.HeroFetter) && FetterData.isHeroFetter(card.heroId);
    this.btn_danmu.showBoard(card.heroId);
    this.showAlbumMarks();
    this.showArrows();
    this.showHeads();
  }

  private showAlbumMarks(): void {
    const state = getHeroTujianReward(this.cardId);
    this.img_growthRed.visible = checkHeroGrowthShowRed(this.cardId);
    this.btn_reward.visible = Boolean(C.HeroCfg[this.cardId]?.reward.num);
    this.img_rewardRed.visible = state === AlbumState.Open;
  }

  private showArrows(): void {
    const index = this.arrCardId.indexOf(this.cardId);
    this.btn_left.visible = index > 0;
    this.btn_right.visible = index >= 0 && index < this.arrCardId.length - 1;
  }

  private showHeads(): void {
    this.box_heads.visible = HeroTujianPreview.GM_SHOW_HEAD_ICON;
    if (!HeroTujianPreview.GM_SHOW_HEAD_ICON) return;
    this.icon_small.setHeroCardId(this.cardId);
    this.icon_big.setHeroCardId(this.cardId);
  }
}
