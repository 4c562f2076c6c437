import { BattleResLoad } from '#app/battle/load/BattleResLoad';
import { BattleStudio } from '#app/battle/play/BattleStudio';
import { Field } from '#app/battle/play/Field';
import { Battle3DMgr } from '#app/battle/scene/Battle3DMgr';
import { BattleScene3D } from '#app/battle/scene/BattleScene3D';
import { BattleData } from '#app/data/BattleData';
import { AView } from '#core/base/AView';
import { sayError } from '#core/common/log';
import { C } from '#core/config/C';
import { ports } from '#core/ports';
import { R } from '#core/R';
import { PathMgr } from '#core/utils/PathMgr';
import { SoundUtils } from '#core/utils/SoundUtils';
import { loadGroup, resources, timers } from '#engine';
import { LoadResType } from '#enums/battle';
import { EEvent } from '#enums/event/EEvent';
import { SoundIds } from '#enums/sound';
import { sceneOfMap } from '#formats/battlefields';
import type { Nodes } from '#generated/nodes';
import { BattleUiLayer } from './layer/BattleUiLayer';
import { LoadResView } from './load/LoadResView';

export interface BattleView extends Nodes<'a__battle/BattleView'> {}

/** The pictures that are seen all the time. */
const PICTURES = ['battle', 'battleBar', 'battlenum'].map(PathMgr.getAtlas);
/** Until the guide speaks again. */
const GUIDE_DELAY_MS = 2000;

/** The screen on which a battle is played. */
export class BattleView extends AView {
  /** Another map for the next battle; 0 for its own. */
  static GMSceneMapId = 0;
  /** Whether a battle stands on the field. */
  static isLoadScene = false;

  override $viewName = 'BattleView';
  uiLayer: BattleUiLayer | null = null;
  battScene: BattleScene3D | null = null;
  private readonly battle = BattleData.doingBattle;
  private m_pLastBgMusic = 0;
  private isLoading = true;

  /** For the guide. */
  get uiNode(): BattleUiLayer | null {
    return this.uiLayer;
  }

  protected override onCreate(): void {
    BattleStudio.battleView = this;
    this.m_pLastBgMusic = SoundUtils.curBgId;
    SoundUtils.play(SoundIds.Music_Battle);
    const picture = C.MapCfg[this.takeMap()]?.res ?? '';
    this.img_bg.src = PathMgr.get3dBg(picture);
    Battle3DMgr.getIns().loadScene3d(this, this.onScene, BattleScene3D, this.sceneLayer, sceneOfMap(picture));
  }

  override onResizeAfter(): void {
    this.battScene?.fitCamera();
  }

  private takeMap(): number {
    const wanted = BattleView.GMSceneMapId;
    if (!C.MapCfg[wanted]) return this.battle?.mapId ?? 0;
    BattleView.GMSceneMapId = 0;
    return wanted;
  }

  // --- Loading -----------------------------------------------------------------------------

  /** Without a field or a battle there is only the result. */
  private onScene(scene: BattleScene3D | null): void {
    const { battle } = this;
    if (!scene || !battle) {
      this.endLoading();
      BattleStudio.openResult();
      return;
    }
    BattleView.isLoadScene = true;
    this.battScene = scene;
    battle.reset();
    BattleStudio.init(new Field(battle, scene, this.effLayer, () => this.uiLayer), this);
    BattleResLoad.begin(() => this.raiseCurtain(scene));
    const progress = (part: LoadResType) => (share: number) => BattleResLoad.setCompleteProgress(part, share);
    const done = (part: LoadResType) => () => BattleResLoad.setComplete(part);
    this.loadControls(battle, progress(LoadResType.UI1));
    done(LoadResType.UI2)();
    scene.createObj(battle, this.objLayer, progress(LoadResType.ModelUnit), done(LoadResType.ModelUnit));
    BattleResLoad.loadBattleRes(done(LoadResType.Eff), progress(LoadResType.Eff));
  }

  /** The controls come with their pictures, or without those that are late. */
  private loadControls(battle: BattleData, progress: (share: number) => void): void {
    this.uiLayer = this.addChild(Object.assign(new BattleUiLayer(), { left: 0, right: 0, top: 0, bottom: 0 }));
    const { img_topbg, img_bett, img_round, box_beHalo } = this.uiLayer;
    this.keepBelowNotch(img_topbg, img_bett, img_round, box_beHalo);
    this.uiLayer.init(battle);
    const done = () => {
      timers.clear(this, done);
      BattleResLoad.setComplete(LoadResType.UI1);
    };
    timers.once(BattleResLoad.loadMaxTime, this, done);
    loadGroup(PICTURES, this, { progress, done });
  }

  private raiseCurtain(scene: BattleScene3D): void {
    const begin = () => {
      if (this.destroyed) {
        sayError('有问题-未生成战斗界面');
        // The next battle of the list may have opened meanwhile.
        if (!BattleData.isInBattle) BattleStudio.closeAllView();
        return;
      }
      if (ports.guide.isGuiding) timers.once(GUIDE_DELAY_MS, this, ports.guide.showHideInterim);
      scene.playShowUnit(() => BattleStudio.play());
    };
    this.endLoading(begin);
  }

  /** Opens the curtain, which takes every tap while it is closed. */
  private endLoading(then?: () => void): void {
    this.isLoading = false;
    if (LoadResView.loadView?.isShow) LoadResView.hideLoad(then);
    else then?.();
  }

  // --- The end -----------------------------------------------------------------------------

  private isOver = false;

  /** Posts the end of the battle exactly once, however the screen closes. */
  override toDestroy(): void {
    if (this.isOver) return;
    this.isOver = true;
    if (this.isLoading) this.endLoading();
    resources.withdraw(this);
    BattleResLoad.cancel();
    Battle3DMgr.getIns().removeScene3d(this.sceneLayer);
    BattleStudio.clear();
    BattleView.isLoadScene = false;
    this.battScene = this.uiLayer = null;
    // A screen that covers the battle may have music of its own.
    if (SoundUtils.checkIsPlayBgId(SoundIds.Music_Battle)) SoundUtils.play(this.m_pLastBgMusic || SoundIds.Music_Main);
    R.notifyView(EEvent.Battle_BattleClose);
  }
}
