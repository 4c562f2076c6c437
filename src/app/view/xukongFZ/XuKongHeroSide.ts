import { Model3D } from '#app/components/model/Model3D';
import { ComScene } from '#app/scene/ComScene';
import { AComponent } from '#core/component/AComponent';
import { C } from '#core/config/C';
import { L } from '#core/config/L';
import { PathMgr } from '#core/utils/PathMgr';
import type { Nodes } from '#generated/nodes';

export interface XuKongHeroSide extends Nodes<'xukongFZ/XuKongHeroSide'> {}

/** One side of the replacement: a pedestal with a hero's model, name and stars, or with a placeholder. */
export class XuKongHeroSide extends AComponent {
  private model: Model3D | null = null;

  /** The page's show scene must be open. */
  show(cardId: number, modelId: number): void {
    const { star = 0, heroId = 0 } = C.HeroCfg[cardId] ?? {};
    const { name = 0, team = 0 } = C.HeroBaseCfg[heroId] ?? {};
    this.clear();
    this.img_empty.visible = false;
    this.box_info.visible = true;
    this.lbl_name.text = L.getLan(name);
    this.img_team.src = PathMgr.getHeroTeamIcon(team);
    this.com_star.setData(star);

    this.model = ComScene.sceneByKey(ComScene.KeyXuKongChange).root.addChild(Model3D.createPool(true));
    this.model.isPlayVoice = false;
    this.placeModel();
    this.model.load(modelId, this.model, this.model.playShow);
  }

  clear(): void {
    this.img_empty.visible = true;
    this.box_info.visible = false;
    this.releaseModel();
  }

  placeModel(): void {
    if (!this.model) return;
    const { x, y } = this.point_feet.toStage(0, 0);
    this.model.position = ComScene.cameraByKey(ComScene.KeyXuKongChange).fromStage(x, y);
  }

  releaseModel(): void {
    this.model?.recoverToPool();
    this.model = null;
  }
}
