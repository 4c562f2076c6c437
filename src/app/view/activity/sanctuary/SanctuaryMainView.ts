import { Model3D } from '#app/components/model/Model3D';
import { ActSanctuaryData } from '#app/data/ActSanctuaryData';
import { getModelByCardId } from '#app/data/hero/cards';
import { ComScene } from '#app/scene/ComScene';
import { alog } from '#core/common/log';
import { L } from '#core/config/L';
import type { Reactions } from '#core/notifications';
import { clamp, type Label, timers } from '#engine';
import { EActValueType } from '#enums/activity';
import { EEvent } from '#enums/event/EEvent';
import { ModelAniName } from '#enums/model';
import type { Cfg } from '#formats/records';
import type { Nodes } from '#generated/nodes';
import { ActivityBase } from '../ActivityBase';

export interface SanctuaryMainView extends Nodes<'activity/sanctuary/SanctuaryMainView'> {}

type Row = Cfg<'BusActSanctuaryCfg'>;

const CAMERA_SIZE = 8;
/** A cell and its gap. */
const CELL_STEP = 360;
const PAGE_ITEM_COUNT = 2;
const PAGE_WIDTH = PAGE_ITEM_COUNT * CELL_STEP;
const TURN_MS = 200;
/** The middle of a cell's pedestal. */
const FEET = { x: 175, y: 380 };

/** The sanctuary: its exchanges side by side, each under the figure of its hero. */
export class SanctuaryMainView extends ActivityBase<Row> {
  private readonly sceneKey = ComScene.freeKey(ComScene.KeySanctuary);
  /** By exchange id. Null where the row names no figure. */
  private readonly models = new Map<number, Model3D | null>();
  private hasJumped = false;

  protected override onCreate(): void {
    this.lbl_desc.text = L.getLan(this.getBusActCfgValue(EActValueType.LangId));
    ComScene.openScene(this.box_scene, this.sceneKey);
    this.list_exchange.on('scroll', this, this.changeHandle);
    this.btn_left.on('click', this, this.onClickLeft);
    this.btn_right.on('click', this, this.onClickRight);
    this.runTimer();
  }

  override onRefresh(marksSeen = true): void {
    super.onRefresh(marksSeen);
    this.setModelsPosition();
  }

  protected override onDestroy(): void {
    for (const model of this.models.values()) model?.recoverToPool();
    ComScene.removeScene(this.sceneKey);
    super.onDestroy();
  }

  protected override getTimeLabel(): Label {
    return this.lbl_time;
  }

  protected override reactions(): Reactions {
    return { [EEvent.Activity_Sanctuary]: () => this.updateView() };
  }

  private updateView(): void {
    const rows = this.configList;
    this.list_exchange.update(rows);
    timers.frameOnce(1, this, this.changeHandle);
    const firstOpen = rows.findIndex(({ id }) => !ActSanctuaryData.getIsExchange(id));
    if (!this.hasJumped && firstOpen > 0) this.PanelHBarTweenTo(Math.floor(firstOpen / PAGE_ITEM_COUNT));
    this.hasJumped = true;
  }

  /** From 0, with a fraction between two pages. */
  private get shownPage(): number {
    return Math.round(this.list_exchange.scrollBar.value) / PAGE_WIDTH;
  }

  private onClickLeft(): void {
    this.PanelHBarTweenTo(Math.ceil(this.shownPage) - 1);
  }

  private onClickRight(): void {
    this.PanelHBarTweenTo(Math.floor(this.shownPage) + 1);
  }

  private PanelHBarTweenTo(page: number): void {
    const bar = this.list_exchange.scrollBar;
    bar.tweenTo(clamp(0, bar.max, page * PAGE_WIDTH), TURN_MS);
  }

  private changeHandle(): void {
    this.updateArrow();
    this.setModelsPosition();
  }

  private updateArrow(): void {
    const { value, max } = this.list_exchange.scrollBar;
    this.btn_left.visible = value > 0;
    this.btn_right.visible = value < max;
  }

  protected override setModelsPosition(): void {
    const list = this.list_exchange;
    ComScene.setDesignHeight(CAMERA_SIZE, this.sceneKey);
    // Loading shows a figure, also one beside the page.
    const whenLoaded = () => this.setModelsPosition();
    for (const [i, row] of (list.array as Row[]).entries()) {
      if (!this.models.has(row.id)) this.models.set(row.id, createModel(row, this.sceneKey, whenLoaded));
      const model = this.models.get(row.id);
      if (!model) continue;
      const left = i * CELL_STEP + FEET.x - list.scrollBar.value;
      const { x, y } = list.toStage(left, FEET.y);
      model.position = ComScene.cameraByKey(this.sceneKey).fromStage(x, y);
      // A stage wider than the page would show the next figure beside it.
      model.active = Math.abs(left - list.width / 2) < (list.width + CELL_STEP) / 2;
    }
  }
}

function createModel(row: Row, sceneKey: string, whenLoaded: () => void): Model3D | null {
  const modelId = getModelByCardId(row.model);
  if (modelId <= 0) {
    alog('配置报错 找不到模型ID', row.model);
    return null;
  }
  const model = Model3D.createPool(true);
  ComScene.sceneByKey(sceneKey).root.addChild(model);
  model.playAni(ModelAniName.Idle);
  model.load(modelId, null, whenLoaded);
  return model;
}
