import { Model3D } from '#app/components/model/Model3D';
import { getModelByCardId, getModelId } from '#app/data/hero/cards';
import { FrameUtils } from '#app/utils/FrameUtils';
import { ModelUtils } from '#app/utils/ModelUtils';
import { GameConst } from '#client/GameConst';
import { sayError } from '#core/common/log';
import { setting } from '#core/config/setting';
import { R } from '#core/R';
import { ATools } from '#core/utils/ATools';
import { PathMgr } from '#core/utils/PathMgr';
import { Label, Node } from '#engine';
import { Scene3D } from '#engine/three';
import { ModelAniName } from '#enums/model';
import { Setting } from '#enums/settings';

export interface ArenaLook {
  /** The five settings that name the cards on player places without a rank entry. */
  placeholders: readonly number[];
  nameStyle: { fontSize: number; strokeColor: string };
  /** Degrees by which the camera looks higher, so that the figures stand lower: below a panel at the top. */
  lift?: number;
}

interface ShownPlayer {
  name: string;
  showModelId: number;
}

const WORLD_BOSS_LOOK: ArenaLook = {
  placeholders: [0, 1, 2, 3, 4].map(i => Setting.BossFiller + i),
  nameStyle: { fontSize: 19, strokeColor: '#0b0d20' },
};
const FIELD_OF_VIEW = { normal: 43, notched: 52 };
const FULL_STAGE_HEIGHT = 1334;
const REST_MS = 2000;
const FRAMES_BETWEEN_PLAYERS = 25;
const NAME_ABOVE_HEAD = 20;

function fieldOfView(): number {
  const { height } = R.app.stage;
  if (height < FULL_STAGE_HEIGHT) return Math.floor((height / FULL_STAGE_HEIGHT) * FIELD_OF_VIEW.normal);
  return GameConst.isTall ? FIELD_OF_VIEW.notched : FIELD_OF_VIEW.normal;
}

/** A model on one of the scene's places, which attacks again and again once it has started. */
class Figure {
  readonly model = Model3D.createPool(true);
  /** The row of the table of models that was requested last. */
  modelId = 0;
  isLoading = false;
  private isCycling = false;

  constructor(scene: Scene3D, placeName: string) {
    const place = scene.root.find(placeName)!;
    place.active = false;
    scene.root.addChild(this.model);
    ModelUtils.replaceTransform(this.model, place);
    this.model.addShadow();
  }

  load(modelId: number, onLoaded: () => void): void {
    const done = () => {
      this.isLoading = false;
      onLoaded();
    };
    this.modelId = modelId;
    this.isLoading = true;
    this.model.playAni(ModelAniName.Idle);
    this.model.load(modelId, null, done, false);
    this.model.setSpeed(1);
  }

  startCycle(afterFrames: number): void {
    if (this.isCycling) return;
    this.isCycling = true;
    FrameUtils.regTrigger(afterFrames, ATools.handler(this, this.attack));
  }

  private attack(): void {
    this.model.playAni(ModelAniName.Attack);
    const ms = ModelUtils.aniDuration(this.model.anima, ModelAniName.Attack);
    FrameUtils.regTrigger2(ms, ATools.handler(this, this.rest));
  }

  private rest(): void {
    this.model.playAni(ModelAniName.Idle);
    FrameUtils.regTrigger2(REST_MS, ATools.handler(this, this.attack));
  }

  recover(): void {
    FrameUtils.remove2Caller(this);
    this.model.recoverToPool();
  }
}

/** The 3D scene of a boss's room: the boss, and five players or their stand-ins with their names. */
export class BossArena extends Node {
  private scene: Scene3D | null = null;
  private boss: Figure | null = null;
  private players: { figure: Figure; name: Label }[] = [];
  private ranks: readonly ShownPlayer[] = [];

  constructor(
    readonly bossModelId: number,
    private readonly look = WORLD_BOSS_LOOK,
  ) {
    super();
    Scene3D.load(PathMgr.get3DScene('battle/boss'), this, scene => scene && this.build(scene, bossModelId));
  }

  /** May be called before the scene has loaded. */
  showPlayers(ranks: readonly ShownPlayer[]): void {
    this.ranks = ranks;
    for (const [i, { figure }] of this.players.entries()) {
      const modelId = this.modelIdAt(i);
      if (!modelId) sayError('找不到模型ID', ranks[i]?.showModelId);
      else if (modelId !== figure.modelId) figure.load(modelId, () => this.onPlayersChanged());
    }
    this.onPlayersChanged();
  }

  /** After the stage has changed its size. */
  fit(): void {
    if (!this.scene) return;
    this.scene.camera.fieldOfView = fieldOfView();
    this.onPlayersChanged();
  }

  /** Gives the models back to their pool. Call it before this node is destroyed. */
  recover(): void {
    this.boss?.recover();
    for (const { figure } of this.players) figure.recover();
  }

  private build(scene: Scene3D, bossModelId: number): void {
    const boss = new Figure(scene, 'boss');
    this.scene = this.addChild(scene);
    this.boss = boss;
    scene.camera.fieldOfView = fieldOfView();
    scene.camera.rotate(this.look.lift ?? 0, 0, 0);
    if (bossModelId) boss.load(bossModelId, () => boss.startCycle(1));
    this.players = this.look.placeholders.map((_, i) => ({
      figure: new Figure(scene, `hero_1_${i + 1}`),
      name: this.addName(),
    }));
    this.showPlayers(this.ranks);
  }

  private addName(): Label {
    const name = Object.assign(new Label(), { color: '#fffdf5', stroke: 3, ...this.look.nameStyle });
    return this.addChild(name);
  }

  private modelIdAt(place: number): number {
    const entry = this.ranks[place];
    if (entry) return getModelId(entry.showModelId);
    return getModelByCardId(setting(this.look.placeholders[place]));
  }

  /** The attacks start when no model is loading. A place without a model does not hold them up. */
  private onPlayersChanged(): void {
    const isReady = this.players.every(({ figure }) => !figure.isLoading);
    for (const [i, { figure, name }] of this.players.entries()) {
      if (!figure.model.sprite) continue;
      const head = figure.model.getHead2dPos(this.scene!.camera);
      const { x, y } = this.fromStage(head.x, head.y);
      name.text = this.ranks[i]?.name ?? '';
      // The anchor is taken from the size, which follows the text.
      ATools.setAnchorFoot(name);
      name.moveTo(x, y - NAME_ABOVE_HEAD);
      if (isReady) figure.startCycle(1 + i * FRAMES_BETWEEN_PLAYERS);
    }
  }
}
