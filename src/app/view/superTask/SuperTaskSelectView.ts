import { SuperTaskData } from '#app/data/SuperTaskData';
import { SuperTaskModel } from '#app/model/SuperTaskModel';
import { ComScene } from '#app/scene/ComScene';
import { GameConst } from '#client/GameConst';
import { AView } from '#core/base/AView';
import { GameRuleType } from '#core/config/GameRulesConfig';
import type { Reactions } from '#core/notifications';
import { R } from '#core/R';
import { fitFixed } from '#core/view/fitting';
import type { Node } from '#engine';
import { EEvent } from '#enums/event/EEvent';
import { DAILY_ROAD_FIGHTS } from '#enums/trials';
import type { Nodes } from '#generated/nodes';
import { RoadScene } from './RoadScene';

export interface SuperTaskSelectView extends Nodes<'superTask/SuperTaskSelectView'> {}

/** From the bottom of the screen; slot 0 shows the last road. */
const SLOTS = [0, 1, 2] as const;
const roadOf = (slot: number): number => SLOTS.length - slot;

/** The design height of the stage in units of the 3D scene. */
const SCENE_HEIGHT = 15;
const NOTCH_SHIFT = 50;

/** The super trial: its three roads, one above the other. */
export class SuperTaskSelectView extends AView {
  override $viewName = 'SuperTaskSelectView';
  private readonly sceneKey = ComScene.freeKey(ComScene.KeySuperTask);
  private scenes: RoadScene[] = [];

  protected override onCreate(): void {
    this.showBack();
    ComScene.openScene(this.box_model, this.sceneKey);
    this.scenes = SLOTS.map(
      slot =>
        new RoadScene(
          this.sceneKey,
          slot,
          this[`road${slot}`].point_feet,
          this[`floor${slot}`],
          this[`floorCopy${slot}`],
        ),
    );
    this.btn_help.on('click', this, () => R.notifyView(EEvent.RulesView, GameRuleType.SuperTask));
    this.btn_rank.on('click', this, () => R.notifyView(EEvent.SuperRank));
    this.btn_acm.on('click', this, () => R.notifyView(EEvent.SuperAcm));
    SuperTaskModel.SmeltDataReq();
  }

  override onResize(): void {
    const spare = this.height - GameConst.notch - this.box_roads.height;
    const middle = (this.height - this.box_floors.height) / 2 - NOTCH_SHIFT;
    const bottom = GameConst.isTall ? Math.max(0, Math.min(spare, middle)) : 0;
    const scale = fitFixed(this.box_roads, this);
    this.box_roads.bottom! += bottom;
    // The floors go on from edge to edge.
    this.box_floors.setScale(1, scale);
    this.box_floors.bottom = this.box_roads.bottom;
    ComScene.setDesignHeight(SCENE_HEIGHT / scale, this.sceneKey);
  }

  override onResizeAfter(): void {
    for (const scene of this.scenes) scene.place();
  }

  override onRefresh(): void {
    if (SuperTaskData.smeltData) this.showRoads();
  }

  override toDestroy(): void {
    for (const scene of this.scenes) scene.destroy();
    ComScene.removeScene(this.sceneKey);
  }

  protected override reactions(): Reactions {
    return {
      [EEvent.SuperSelectResp]: () => this.onRefresh(),
      [EEvent.SuperChallengeResp]: () => this.onRefresh(),
      [EEvent.SuperAcmResp]: () => this.showMilestones(),
      [EEvent.SuperAnimPass]: ({ idx, isFirst }) => this.scenes[idx].walkIn(isFirst),
    };
  }

  /** The guide points at this. */
  get canFightNode(): Node {
    return this.road2.box_icon;
  }

  private showRoads(): void {
    for (const slot of SLOTS) {
      this[`road${slot}`].show(roadOf(slot));
      this.scenes[slot].show(SuperTaskData.getRoadCheck(roadOf(slot)));
    }
    this.showMilestones();
    this.lbl_count.text = `${SuperTaskData.smeltData?.surplusNum ?? 0}/${DAILY_ROAD_FIGHTS}`;
  }

  private showMilestones(): void {
    this.img_acmRed.visible = SuperTaskData.isAcmRed();
    for (const slot of SLOTS) this[`road${slot}`].showMilestone();
  }
}
