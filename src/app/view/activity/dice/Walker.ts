import { SShowModel } from '#app/components/model/SShowModel';
import { ComScene } from '#app/scene/ComScene';
import { ModelUtils } from '#app/utils/ModelUtils';
import { PathMgr } from '#core/utils/PathMgr';
import { type Image, type Node, type Point, timers } from '#engine';
import { BOARD_END } from '#enums/activityGames';
import { ModelAniName } from '#enums/model';

const CELL_MIDDLE = { x: 56, y: 58 };
const SIZE = 0.5;
/** A step takes this share of the skill animation, which plays at `STEP_SPEED`. */
const STEP_SHARE = 0.3;
const STEP_SPEED = 1.5;
const PAUSE_AT_START_MS = 100;

/** In degrees: along the rows to the right and to the left, and to the front down the sides. */
function facingAt(position: number): number {
  if (position <= 4 || position >= 16) return 90;
  return position >= 8 && position <= 12 ? -90 : 0;
}

/** The figure on the dice board, and the highlight of its cell. It ends with `box`. */
export class Walker {
  private position = 0;
  private readonly figure: SShowModel;
  /** 0 until the model has loaded. */
  private stepMs = 0;
  /** Whether its cell is known. */
  private isPlaced = false;

  /** `cells` are the start, the rewards and the end. */
  constructor(
    private readonly box: Node,
    private readonly cells: readonly Image[],
    modelId: number,
  ) {
    this.figure = box.addScript(SShowModel);
    this.figure.isShadow = false;
    this.figure.init({
      node: box,
      point: this.pointOf(0),
      sceneKey: 'Act6222',
      canRotate: false,
      canVoice: false,
      rePlaySkill: false,
      cb: model => {
        this.stepMs = ModelUtils.aniDuration(model.anima, ModelAniName.Skill) * STEP_SHARE;
        model.setSpeed(1);
        this.figure.scale({ x: SIZE, y: SIZE, z: SIZE });
        this.stand();
        if (this.isPlaced) this.showSkill();
        else this.rest();
      },
    });
    this.figure.showModel(modelId);
  }

  /** Puts the figure on a cell without a walk, where it shows its skill. This ends a walk, without its callback. */
  appearAt(position: number): void {
    timers.clearAll(this.box);
    if (this.isPlaced && this.position === position % BOARD_END) return;
    this.isPlaced = true;
    this.arriveAt(position);
    this.showSkill();
  }

  private arriveAt(position: number): void {
    const { model } = this.figure;
    this.highlight(position % BOARD_END);
    model?.stopMove();
    model?.setSpeed(1);
    this.rest();
    this.stand();
  }

  /** Puts the figure on its cell, which may have moved on the stage. */
  stand(): void {
    this.figure.setPos(this.pointOf(this.position));
    this.figure.rotate({ x: 0, y: facingAt(this.position), z: 0 });
  }

  private showSkill(): void {
    const { figure } = this;
    figure.playSkill();
    timers.once(ModelUtils.aniDuration(figure.model?.anima ?? null, ModelAniName.Skill), figure, this.rest);
  }

  private readonly rest = (): void => this.figure.model?.playAni(ModelAniName.Idle);

  /** The end cell counts as a step and leads to the start. Without a model the walk is a jump. */
  walkTo(target: number, onArrived: () => void): void {
    const { model } = this.figure;
    if (!model || !this.stepMs) this.appearAt(target);
    if (!model || this.position === target % BOARD_END) {
      onArrived();
      return;
    }
    const next = this.position + 1;
    const { x, y } = this.pointOf(next);
    timers.clear(this.figure, this.rest);
    model.playAni(ModelAniName.Skill);
    model.setSpeed(STEP_SPEED);
    model.moveTo(ComScene.cameraByKey(this.figure.sceneKey).fromStage(x, y), this.stepMs, () => {
      const walkOn = () => this.walkTo(target, onArrived);
      this.arriveAt(next);
      if (next === BOARD_END) timers.once(PAUSE_AT_START_MS, this.box, walkOn);
      else walkOn();
    });
  }

  private highlight(position: number): void {
    this.cells[this.position].src = PathMgr.getRes('activity/fish6222/act6222_gird1.png');
    this.cells[position].src = PathMgr.getRes('activity/fish6222/act6222_gird2.png');
    this.position = position;
  }

  private pointOf(position: number): Point {
    return this.cells[position].toStage(CELL_MIDDLE.x, CELL_MIDDLE.y);
  }
}
