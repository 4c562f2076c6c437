import { Base3dModel } from '#app/components/model/Base3dModel';
import { Model3D } from '#app/components/model/Model3D';
import { RewardShowData } from '#app/data/RewardShowData';
import { PopUpMgr } from '#app/manager/PopUpMgr';
import { ScreenShow, ShowPhase } from '#app/manager/ScreenShow';
import { ComScene } from '#app/scene/ComScene';
import { AView } from '#core/base/AView';
import { C } from '#core/config/C';
import { L } from '#core/config/L';
import { R } from '#core/R';
import { SRotation } from '#core/script/SRotation';
import { PathMgr } from '#core/utils/PathMgr';
import { SoundUtils } from '#core/utils/SoundUtils';
import { easing, Skeleton, tweens } from '#engine';
import { EEvent } from '#enums/event/EEvent';
import { ModelAniName } from '#enums/model';
import { SoundIds } from '#enums/sound';
import type { Nodes } from '#generated/nodes';

export interface CallRareHeroShow extends Nodes<'reward/CallRareHeroShow'> {}

/** Something with a model that is no hero, such as a totem. `name` is a text id. */
interface Figure {
  model: number;
  name: number;
}

export interface RareShowData {
  /** A hero's card, a prop whose value names a model, or a totem's row. */
  cardId?: number | Figure;
  /** The hero's model if it is loaded already. The show returns it to its pool. */
  model?: Model3D;
}

export const RARE_LIGHT = 'eff_GaoPinZhi';
export const RARE_PLATFORM = 'eff_Tai';

const TEXT_TOTEM = 1812009;
const SCENE = ComScene.KeyCallRareHero;
const CAMERA_SIZE = 6.5 / 0.85;
/** Pixels below the middle of the stage. */
const FEET_Y = 100;
const LIGHT_Y = -80;
const GROW_MS = 400;

/** Presents one rare hero or totem in 3D. A tap anywhere closes it. */
export class CallRareHeroShow extends AView<RareShowData> {
  override $viewName = 'CallRareHeroShow';

  /** What stands in the scene: how far below the middle of the stage, and behind the hero. */
  private readonly holders = new Map<Base3dModel, { below: number; behind: number }>();
  private readonly growth = { factor: 0.7 };

  protected override onCreate(): void {
    ScreenShow.enter('rareHero', ShowPhase.Revealing);
    SoundUtils.play(SoundIds.Sound_1000);
    R.app.setLayerInput(true);
    this.img_bg.on('click', this, this.close);
    this.img_light.addScript(SRotation).duration = 24_000;
    this.entrance.play();

    const { cardId, model } = this.viewInfo?.data ?? {};
    if (!cardId) return;
    ComScene.openScene(this.box_model, SCENE);
    ComScene.cameraByKey(SCENE).verticalSize = CAMERA_SIZE;
    const modelId = this.showLabels(cardId);
    this.showEffects();
    if (model) this.showModel(this.place(model, FEET_Y));
    else this.place(Model3D.createPool(true), FEET_Y).load(modelId, this, this.showModel);
    PopUpMgr.clearIndex();
    RewardShowData.checkStarHeros();
  }

  /** Returns the id of the model. */
  private showLabels(shown: number | Figure): number {
    const card = typeof shown === 'number' ? C.HeroCfg[shown] : undefined;
    this.com_star.visible = this.img_team.visible = card !== undefined;
    if (!card) {
      const { model, name } = typeof shown === 'number' ? figureOfProp(shown) : shown;
      this.lbl_name.text = L.getLanFM(TEXT_TOTEM, L.getLan(name));
      return model;
    }
    const { name = 0, team = 0 } = C.HeroBaseCfg[card.heroId] ?? {};
    this.lbl_name.text = L.getLan(name);
    this.com_star.setData(card.star);
    this.img_team.src = PathMgr.getHeroTeamIcon(team, true);
    return card.model;
  }

  private showEffects(): void {
    const effect = (name: string) => Base3dModel.createByPool(PathMgr.get3DBattleEff(name));
    this.place(effect(RARE_LIGHT), LIGHT_Y, 2).setScale(1.7);
    this.place(effect(RARE_PLATFORM), FEET_Y);
    this.point_burst.addChild(new Skeleton(PathMgr.getDragonbone('zhaohuan/rareBurst', false))).play('1');
  }

  private place<Holder extends Base3dModel>(holder: Holder, below: number, behind = 0): Holder {
    this.holders.set(holder, { below, behind });
    ComScene.sceneByKey(SCENE).root.addChild(holder);
    this.onResizeAfter();
    return holder;
  }

  override onResizeAfter(): void {
    const { width, height } = R.app.stage;
    for (const [holder, { below, behind }] of this.holders) {
      const point = ComScene.cameraByKey(SCENE).fromStage(width / 2, height / 2 + below);
      holder.position = { ...point, z: point.z - behind };
    }
  }

  private showModel(model: Model3D): void {
    const zoom = model.scale.x;
    const update = () => model.setScale(zoom * this.growth.factor);
    update();
    model.playAni(ModelAniName.Idle);
    tweens.to(this.growth, { factor: 1 }, GROW_MS, { ease: easing.back.out, update });
  }

  protected override doDestroy(): void {
    ScreenShow.end('rareHero');
    tweens.clearAll(this.growth);
    for (const holder of this.holders.keys()) holder.recoverToPool();
    ComScene.removeScene(SCENE);
    R.notifyView(EEvent.RewCallRareHeroClose);
    const totem = RewardShowData.newTotem.pop();
    if (totem) R.notifyView(EEvent.RewCallRareHero, { cardId: totem });
  }
}

function figureOfProp(id: number): Figure {
  const prop = C.PropCfg[id];
  return { model: prop?.value[0]?.modelId ?? 0, name: prop?.name ?? 0 };
}
