import { ATabView } from '#app/components/base/ATabView';
import { Model3D } from '#app/components/model/Model3D';
import { getModelByCardId } from '#app/data/hero/cards';
import { monstersOf } from '#app/data/monsters';
import { ComScene } from '#app/scene/ComScene';
import { AView } from '#core/base/AView';
import { ConfigUtils } from '#core/config/ConfigUtils';
import type { NotificationName } from '#core/notifications';
import { ViewMgr } from '#core/view/ViewMgr';
import { type Skeleton, timers, tweens } from '#engine';
import { EEvent } from '#enums/event/EEvent';
import { ModelAniName } from '#enums/model';
import { TowerSetting } from '#enums/tower';
import type { Nodes } from '#generated/nodes';
import { addEffect, type Floor, loopWhile, type TowerRow } from './TowerRow';

type Shared =
  | 'm_pList'
  | 'box_model'
  | 'box_mask'
  | 'box_top'
  | 'box_counter'
  | 'btn_intro'
  | 'btn_rank'
  | 'img_rankRed'
  | 'btn_add';
export interface TowerColumnView extends Pick<Nodes<'tower/TowerMainView'>, Shared> {}

const ROW_HEIGHT = 296;
/** Where an enemy stands in its row. */
const FEET = { x: 375, y: 246 };
const FOOT_HEIGHT = 110;
const CAMERA_SIZE = 13;
const TURN = { x: 0, y: 0.38, z: 0, w: -0.92 };
const OPENING = { scale: 1.5, ms: 500 };
const FOG_FADE_MS = 1000;

/** The scrolling column of a tower, with the enemies in its doorways and fog over what is not reached. */
export abstract class TowerColumnView extends AView {
  private readonly sceneKey = ComScene.freeKey(ComScene.KeyTowerMain);
  /** By level, for the rows in view only. */
  readonly models = new Map<number, Model3D>();
  /** By row, each made on first need. */
  private readonly masks = new Map<number, Skeleton>();
  /** The level of each row; those of fillers are 0 or less, that of the roof is `Infinity`. */
  private levels: number[] = [];
  /** The highest cleared level when the rows were last listed. */
  private listedFor = -1;
  private isInitTwOver = false;

  /** The highest cleared level. */
  protected abstract get cleared(): number;
  /** The monster group that stands on a level, if any does. */
  protected abstract enemiesOn(level: number): number | undefined;

  /** Runs with the opening animation. */
  protected playEntrance(): void {}

  protected override onCreate(): void {
    this.showBack();
    // Over the bar of the back button.
    this.addChild(this.box_counter);
    // Until the server has told how much is left, it would sell what isn't needed.
    this.box_counter.visible = false;
    this.fitColumn();
    this.keepBelowNotch(this.box_top);
    this.m_pList.setScale(OPENING.scale);
    this.box_mask.setScale(OPENING.scale);
    ComScene.openScene(this.box_model, this.sceneKey);
    this.m_pList.scrollBar.elastic = 0;
    this.m_pList.on('scroll', this, this.setAllModelPos);
  }

  override getObservers(): NotificationName[] {
    return [EEvent.AddNewView];
  }

  /** The small back button of the rankings would lie on this screen's own. */
  override handleMessage(name: string, _body?: unknown): void {
    if (name === EEvent.AddNewView && ViewMgr.view instanceof ATabView) this.showBack(false);
  }

  /** The lowest row in view stays in view. */
  private fitColumn(): void {
    const height = this.height - FOOT_HEIGHT;
    const { scrollBar, height: before } = this.m_pList;
    for (const layer of [this.m_pList, this.box_mask]) {
      layer.resize(layer.width, height).anchor(0.5, 0.5);
      layer.moveTo(this.width / 2, height / 2);
    }
    scrollBar.value = Math.max(0, scrollBar.value + before - height);
  }

  override onResizeAfter(): void {
    this.fitColumn();
    ComScene.setDesignHeight(CAMERA_SIZE, this.sceneKey);
    this.setAllModelPos();
  }

  override onRefresh(): void {
    this.showBack();
  }

  override toDestroy(): void {
    this.m_pList.off('scroll', this, this.setAllModelPos);
    for (const model of this.models.values()) model.recoverToPool();
    this.models.clear();
    ComScene.removeScene(this.sceneKey);
  }

  /** The guide points into this row. */
  get fightNode(): TowerRow | undefined {
    return this.isInitTwOver
      ? (this.m_pList.cells as TowerRow[]).find(row => row.visible && row.isCanFigth)
      : undefined;
  }

  /** Lists the levels above `lowest`, and scrolls to the next one if another was cleared. */
  protected updateList(lowest: number, maxLevel: number): void {
    this.box_counter.visible = true;
    const isFirst = !this.levels.length;
    const hasMoved = this.cleared !== this.listedFor;
    this.listedFor = this.cleared;
    const top = Math.min(maxLevel, this.cleared + (ConfigUtils.getGlobalInt(TowerSetting.FloorsAbove) ?? 1));
    const minLen = Math.ceil(this.m_pList.height / ROW_HEIGHT);
    const levels = Array.from({ length: Math.max(top - lowest, minLen) }, (_, i) => top - i);
    this.levels = top === maxLevel ? [Infinity, ...levels] : levels;
    this.m_pList.update(this.levels.map((level): Floor => (level > 0 && level <= top ? { level } : {})));
    if (hasMoved) this.jumpToLevel(this.cleared + 1);
    if (isFirst) this.playInitTw();
    else timers.frameOnce(1, this, this.setAllModelPos);
  }

  /** Makes the level below the lowest row in view; without such a row, shows the bottom. */
  protected jumpToLevel(level: number): void {
    const { m_pList, levels } = this;
    const below = levels.indexOf(level - 1);
    m_pList.scrollBar.value = Math.max(0, (below < 0 ? levels.length : below + 1) * ROW_HEIGHT - m_pList.height);
  }

  private playInitTw(): void {
    const done = () => {
      this.isInitTwOver = true;
      this.placeModels();
      this.placeFog(true);
    };
    this.placeFog(false);
    tweens.to(this.m_pList, { scaleX: 1, scaleY: 1 }, OPENING.ms, { done });
    tweens.to(this.box_mask, { scaleX: 0.99, scaleY: 0.99 }, OPENING.ms);
    this.playEntrance();
  }

  // --- Models and fog ----------------------------------------------------------------------

  private setAllModelPos(): void {
    if (this.isInitTwOver) this.placeModels();
    this.placeFog(false);
  }

  /** The indexes of the rows in view. */
  private get rowsInView(): number[] {
    const { value } = this.m_pList.scrollBar;
    const first = Math.max(0, Math.floor(value / ROW_HEIGHT));
    const end = Math.min(this.levels.length, Math.ceil((value + this.m_pList.height) / ROW_HEIGHT));
    return Array.from({ length: Math.max(0, end - first) }, (_, i) => first + i);
  }

  private placeModels(): void {
    const rows = this.rowsInView.filter(row => this.enemiesOn(this.levels[row]));
    for (const [level, model] of this.models) {
      if (rows.some(row => this.levels[row] === level)) continue;
      model.recoverToPool();
      this.models.delete(level);
    }
    for (const row of rows) {
      // Not from the cell: the list reports a scroll before it moves its cells.
      const feet = this.m_pList.toStage(FEET.x, row * ROW_HEIGHT + FEET.y - this.m_pList.scrollBar.value);
      const model = this.models.get(this.levels[row]) ?? this.createModel(this.levels[row]);
      if (model) model.position = ComScene.cameraByKey(this.sceneKey).fromStage(feet.x, feet.y);
    }
  }

  private createModel(level: number): Model3D | undefined {
    const [first] = monstersOf(this.enemiesOn(level) ?? 0);
    if (!first) return;
    const model = Model3D.createPool();
    ComScene.sceneByKey(this.sceneKey).root.addChild(model);
    model.load(getModelByCardId(first.cardId), this, () => model.playAni(ModelAniName.Idle));
    model.setRotation(TURN);
    this.models.set(level, model);
    return model;
  }

  /** Until the opening has ended, fog lies on every row. */
  private placeFog(fade: boolean): void {
    const { rowsInView, levels, masks } = this;
    const isFoggy = (row: number) => !this.isInitTwOver || levels[row] < 1 || levels[row] > this.cleared + 1;
    for (const row of rowsInView) if (isFoggy(row) && !masks.has(row)) masks.set(row, addEffect(this.box_mask, 'Wu'));
    for (const [row, fog] of masks) {
      const isInView = rowsInView.includes(row);
      tweens.clearAll(fog);
      fog.moveTo(this.box_mask.width / 2, (row + 0.5) * ROW_HEIGHT - this.m_pList.scrollBar.value).alpha = 1;
      if (fade && isInView && !isFoggy(row))
        tweens.to(fog, { alpha: 0 }, FOG_FADE_MS, { done: () => loopWhile(fog, false) });
      else loopWhile(fog, isInView && isFoggy(row));
    }
  }
}
