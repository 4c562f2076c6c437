import { HeroIcon } from '#app/components/extend/HeroIcon';
import { Model3D } from '#app/components/model/Model3D';
import { getModelByCardId } from '#app/data/hero/cards';
import { ComScene } from '#app/scene/ComScene';
import { FuncUtils } from '#app/utils/FuncUtils';
import { C } from '#core/config/C';
import { L } from '#core/config/L';
import { R } from '#core/R';
import type { Label } from '#engine';
import { EActValueType } from '#enums/activity';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { ModelAniName } from '#enums/model';
import type { Cfg } from '#formats/records';
import type { Nodes } from '#generated/nodes';
import { ActivityBase } from '../ActivityBase';

export interface LuckyActivityView extends Nodes<'activity/luckyActivity/LuckyActivityView'> {}

const SHOWN_LEVEL = 100;
const HERO_STEP = 140;
/** More than four heroes stand closer together, so that all fit on the terrace. */
const ROW_WIDTH = 614;
/** The design height of the stage in units of the scene. */
const SCENE_HEIGHT = 9.4;
/** How far above the top of an icon its hero stands. */
const FEET = 76;

/** The heroes whose summon chance is higher for now, and a button that opens the summon. */
export class LuckyActivityView extends ActivityBase<Cfg<'LuckyCfg'>> {
  private readonly sceneKey = ComScene.freeKey(ComScene.KeyLuckyHeroes);
  /** In the order of the icons. */
  private models: Model3D[] = [];

  protected override onCreate(): void {
    ComScene.openScene(this.box_scene, this.sceneKey);
    this.goBtn.on('click', this, () => FuncUtils.jumpByFunId(EFuncType.FZ_ZhaoHuan));
    if (!this.activityData) return;
    this.clearServerFlag();
    this.m_imgBg.src = this.bgSkinPath;
    this.m_lblDesc.text = L.getLan(this.getBusActCfgValue(EActValueType.LangId));
  }

  override onTabSelect(): void {
    this.runTimer();
  }

  protected override getTimeLabel(): Label {
    return this.m_lblTime;
  }

  /** It asks nothing, and is marked as seen only when the window closes. */
  override onRefresh(): void {
    const { heroList } = this;
    const cards = (this.config?.cardId ?? []).flatMap(cardId => C.HeroCfg[cardId] ?? []);
    heroList.destroyChildren();
    const step = Math.min(HERO_STEP, ROW_WIDTH / cards.length);
    for (const [i, card] of cards.entries()) {
      const heroInfo = { ...card, level: SHOWN_LEVEL };
      const icon = heroList.addChild(new HeroIcon());
      icon.setData(heroInfo);
      icon.x = i * step;
      icon.on('click', this, () => this.heroIconClick(heroInfo));
      heroList.width = icon.x + icon.width;
    }
    this.showFigures(cards.map(({ cardId }) => cardId));
  }

  protected override onDestroy(): void {
    for (const model of this.models) model.recoverToPool();
    ComScene.removeScene(this.sceneKey);
    super.onDestroy();
  }

  private showFigures(cardIds: readonly number[]): void {
    for (const model of this.models.splice(cardIds.length)) model.recoverToPool();
    for (const [i, cardId] of cardIds.entries()) {
      this.models[i] ??= ComScene.sceneByKey(this.sceneKey).root.addChild(Model3D.createPool(true));
      this.models[i].isPlayVoice = false;
      this.models[i].playAni(ModelAniName.Idle);
      this.models[i].load(getModelByCardId(cardId));
    }
    this.setModelsPosition();
  }

  protected override setModelsPosition(): void {
    const { heroList } = this;
    // The window scales its pages down on a low stage.
    ComScene.setDesignHeight(SCENE_HEIGHT / this.scaleY, this.sceneKey);
    for (const [i, model] of this.models.entries()) {
      const icon = heroList.childAt(i)!;
      const { x, y } = heroList.toStage(icon.x + icon.width / 2, -FEET);
      model.position = ComScene.cameraByKey(this.sceneKey).fromStage(x, y);
    }
  }

  private heroIconClick(heroInfo: Cfg<'HeroCfg'>): void {
    R.notifyView(EEvent.FormCheckHero, { heroInfo });
  }
}
