import { FunTipsData } from '#app/data/FunTipsData';
import { updateComposeShowRed } from '#app/data/hero/redPoints';
import { RewardShowData } from '#app/data/RewardShowData';
import { ShopData } from '#app/data/ShopData';
import { TotemData } from '#app/data/TotemData';
import { loadAhead } from '#app/view/main/loadAhead';
import { GameConst } from '#client/GameConst';
import { LoadCtrl } from '#client/LoadCtrl';
import { AView } from '#core/base/AView';
import type { Reactions } from '#core/notifications';
import { ports } from '#core/ports';
import { R } from '#core/R';
import { SoundUtils } from '#core/utils/SoundUtils';
import { DESIGN, downloads, isWhole, Panel, timers } from '#engine';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { HeroNav } from '#enums/event/HeroNav';
import { SoundIds } from '#enums/sound';
import { CITY_START, CityConf } from '#formats/city';
import type { SceneNode } from '#formats/scene';
import { BuildMgr } from './BuildMgr';
import { CityRoot } from './CityRoot';

/** Most screens do not show the city's upper edge. */
const TOP = -150;
/** The tallest stage that the city fills, with the main menu's bar at the bottom. */
const FILLED_HEIGHT = 1790;
const LOOK_MS = 100;

/** The first page of the main menu: a city that scrolls sideways, with a building for each of its functions. */
export class MainCity extends AView {
  override $viewName = 'MainCity';
  private readonly pan_main = new Panel();
  private readonly root = new CityRoot(this.onLoaded, this);
  /** The last reported scroll value. */
  private scrolled = 0;

  protected override reactions(): Reactions {
    return {
      [EEvent.CityImgLoad]: () => timers.once(2000, this, this.onPicture),
      [EEvent.LevelUp]: () => this.onLevelUp(),
      [EEvent.VipUp]: () => this.onVipUp(),
      [EEvent.Activity_UpdateList]: () => BuildMgr.onRefreshBuild(EFuncType.FZ_ZhaoHuan),
      [EEvent.CityMove]: on => {
        this.cityMove = on;
      },
      [EEvent.CityFTipsUpdate]: ({ isNext }) => this.moveBubble(isNext),
      [HeroNav.onHeroComposeBuildShowRed]: () => updateComposeShowRed(),
    };
  }

  get cityRootNode(): CityRoot {
    return this.root;
  }

  // --- Building ----------------------------------------------------------------------------

  /** The scene is only a layout: `CityRoot` reads it, and creates buildings as they come near. */
  override createView({ type }: SceneNode): void {
    super.createView({ type });
  }

  protected override onCreate(): void {
    BuildMgr.mCity = this;
    this.left = this.right = this.top = this.bottom = 0;
    this.addChild(this.pan_main).addChild(this.root);
    this.pan_main.direction = 'horizontal';
    this.pan_main.scrollBar.elastic = CityConf.elasticDistance;
    this.pan_main.on('scroll', this, this.onScroll);
    this.on('resize', this, this.fit);
    this.fit();
  }

  /** The city follows the height of the stage, and stays scrolled by the same share. */
  private fit(): void {
    const { width, height } = R.app.stage;
    const scale = Math.max(Math.min(1, height / DESIGN.height), height / FILLED_HEIGHT);
    const { scrollBar } = this.pan_main;
    const share = scrollBar.value / (scrollBar.max || 1);
    // The layers have moved by units of the former scale. This takes them back.
    this.position = 0;
    this.root.setScale(scale);
    this.root.moveTo(-CityConf.elasticDistance, GameConst.isTall ? 0 : TOP);
    this.root.topLayer.fit();
    this.pan_main.resize(width, height);
    this.pan_main.contentWidth = CityConf.width * scale - 2 * CityConf.elasticDistance;
    this.pan_main.contentHeight = height;
    this.position = share * scrollBar.max;
  }

  private onLoaded(): void {
    // A smaller city has its middle elsewhere.
    const middle = CityConf.elasticDistance + DESIGN.width / 2;
    this.position = (CITY_START + middle) * this.root.scaleX - middle;
    BuildMgr.showBFunTips(FunTipsData.getNextSysFun(), 0);
  }

  // --- Scrolling ---------------------------------------------------------------------------

  set cityMove(on: boolean) {
    this.pan_main.scrollBar.touch = on;
  }

  get position(): number {
    return this.pan_main.scrollBar.value;
  }
  set position(value: number) {
    this.pan_main.scrollBar.value = value;
    this.root.look(this.position);
  }

  private onScroll(value: number): void {
    this.root.onChange(value, value - this.scrolled);
    this.scrolled = value;
  }

  /** Brings a building into the middle. Those on the hills come slower than the city scrolls. */
  localPos(func: number): void {
    const building = BuildMgr.getBuild(func);
    if (!building) return;
    const { x } = building.toStage(building.pivotX, 0);
    const pace = this.root.imageLayerNode.paceOf(building.layerType);
    this.position += (x - R.app.stage.width / 2) / pace;
  }

  // --- Page --------------------------------------------------------------------------------

  /** The player comes back to the city. */
  showView(): void {
    const func = FunTipsData.getCurSysFun();
    if (func > 0 && !ports.guide.isGuiding) this.localPos(func);
  }

  updateBuildState(): void {
    BuildMgr.updateState();
  }

  private onPicture(): void {
    const isLoading = !isWhole(R.app.menuLayer) && !downloads.isStalled;
    if (LoadCtrl.isInLoading || isLoading) {
      // Everything that the main screen shows loads before the music. `npm run bench` counts on it.
      timers.once(LOOK_MS, this, this.onPicture);
      return;
    }
    // By now the player may be at a place with music of its own.
    if ([0, SoundIds.Music_Main].includes(SoundUtils.curBgId)) SoundUtils.play(SoundIds.Music_Main);
    R.notifyView(EEvent.RedChildCheck, { key: EFuncType.MainCity, isAll: false });
    loadAhead();
  }

  private onLevelUp(): void {
    this.updateBuildState();
    const totems = TotemData.updateActiveTotem(false);
    if (totems?.length) RewardShowData.newTotem = totems;
  }

  private onVipUp(): void {
    this.updateBuildState();
    ShopData.updateRedPoint();
    TotemData.updateActiveTotem(true);
  }

  private moveBubble(isNext: boolean): void {
    const current = FunTipsData.getCurSysFun();
    BuildMgr.showBFunTips(isNext ? FunTipsData.getNextSysFun() : 0, current);
  }
}
