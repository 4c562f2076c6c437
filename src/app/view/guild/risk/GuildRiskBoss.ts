import { ASkeleton } from '#app/components/model/ASkeleton';
import { Model3D } from '#app/components/model/Model3D';
import { MsgTips } from '#app/components/pop/MsgTips';
import { GuildRiskData } from '#app/data/guild/GuildRiskData';
import { getHeroCfgByGroupId } from '#app/data/hero/cards';
import { ComScene } from '#app/scene/ComScene';
import { AComponent } from '#core/component/AComponent';
import { C } from '#core/config/C';
import { R } from '#core/R';
import { PathMgr } from '#core/utils/PathMgr';
import { EEvent } from '#enums/event/EEvent';
import { GuildRiskBossType } from '#enums/guild';
import { ModelAniName } from '#enums/model';
import type { Nodes } from '#generated/nodes';

export interface GuildRiskBoss extends Nodes<'guild/risk/GuildRiskBoss'> {}

const TEXT_LOCKED = 5000240;

/** By position in the chapter: the farther, the smaller. */
const RiskModelScale = [1, 0.9, 0.8, 0.71, 0.68];
/** Degrees about the vertical axis, by position. */
const LevelRotate = [10, -10, 10, -10, 10];
const CAMERA_SIZE = 6;
const SIZE = 0.605;

/** One boss on the adventure's road. Its model stands in the view's 3D scene. */
export class GuildRiskBoss extends AComponent {
  /** Of the view's 3D scene. */
  sceneKey = '';
  /** The position in the chapter, from 1. */
  index = -1;

  private riskId = 0;
  private model: Model3D | null = null;
  private fightMark: ASkeleton | null = null;

  protected override onCreate(): void {
    this.on('click', this, this.onTap);
  }

  setRiskBoss(riskId: number): void {
    const stage = C.SociatyRiskCfg[riskId];
    if (!stage) return;
    this.riskId = riskId;
    this.visible = true;
    this.removeFightMark();
    this.img_stamp.visible = GuildRiskData.isKilled(riskId);
    const card = getHeroCfgByGroupId(stage.bossId, 1);
    if (card) this.loadModel(card.model);
    else this.releaseModel();
  }

  hideMain(): void {
    this.visible = false;
    this.releaseModel();
    this.removeFightMark();
  }

  /** Puts the model's feet on the marker. */
  placeModel(): void {
    if (!this.model) return;
    ComScene.setDesignHeight(CAMERA_SIZE, this.sceneKey);
    const { x, y } = this.point_model.toStage(0, 0);
    this.model.position = ComScene.cameraByKey(this.sceneKey).fromStage(x, y);
  }

  override toDestroy(): void {
    this.releaseModel();
  }

  private loadModel(modelId: number): void {
    this.model ??= ComScene.sceneByKey(this.sceneKey).root.addChild(Model3D.createPool(true));
    this.model.load(modelId, this, this.onLoaded);
    this.model.playAni(ModelAniName.Idle);
    this.placeModel();
  }

  private onLoaded(model: Model3D): void {
    const scale = RiskModelScale[this.index - 1] ?? 1;
    const zoom = (C.ModeCfg[model.m_pModelId]?.zoom ?? 10_000) / 10_000;
    if (GuildRiskData.getRiskInfo(this.riskId)?.type === GuildRiskBossType.Unlock) this.fightMark ??= this.makeMark();
    this.img_stamp.scaleX = this.img_stamp.scaleY = scale;
    model.setScale(zoom * scale * SIZE);
    model.addShadow();
    model.rotation = { x: 0, y: LevelRotate[this.index - 1] ?? 0, z: 0 };
    this.placeModel();
  }

  private makeMark(): ASkeleton {
    const mark = this.addChild(new ASkeleton(PathMgr.getDragonbone('GuildFight')));
    mark.mouseEnabled = false;
    mark.moveTo(this.point_model.x - 5, this.point_model.y + 25);
    mark.play(0, true);
    return mark;
  }

  private removeFightMark(): void {
    this.fightMark?.destroy();
    this.fightMark = null;
  }

  private releaseModel(): void {
    this.model?.recoverToPool();
    this.model = null;
  }

  private onTap(): void {
    const stage = GuildRiskData.getRiskInfo(this.riskId);
    if (!stage) MsgTips.tipsError('未解锁');
    else if (stage.type === GuildRiskBossType.Kill) R.notifyView(EEvent.GuildRiskHurtRankOpen, stage.id);
    else if (stage.type === GuildRiskBossType.Unlock) R.notifyView(EEvent.GuildRiskFightOpen, stage.id);
    else MsgTips.tipsError2Tag(TEXT_LOCKED);
  }
}
