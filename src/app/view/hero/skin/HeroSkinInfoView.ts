import { SShowModel } from '#app/components/model/SShowModel';
import { askToConfirm } from '#app/components/pop/askToConfirm';
import { MsgTips } from '#app/components/pop/MsgTips';
import { HeroSkinData } from '#app/data/HeroSkinData';
import { getHeroNameByHeroId, rowOf } from '#app/data/hero/cards';
import { HeroModel } from '#app/model/HeroModel';
import { attrName, attrValue } from '#app/utils/attrText';
import { FuncUtils } from '#app/utils/FuncUtils';
import { AView } from '#core/base/AView';
import { L } from '#core/config/L';
import type { NotificationName } from '#core/notifications';
import { PathMgr } from '#core/utils/PathMgr';
import type { Label } from '#engine';
import { EFuncType } from '#enums/EFuncType';
import { HeroNav } from '#enums/event/HeroNav';
import { ProtoDef } from '#enums/ProtoDef';
import type { Nodes } from '#generated/nodes';
import { frameLevel } from '../../bag/verson2/HeroSkinTujianItem';
import { SkinInfoMode } from './lookAtSkin';

export interface HeroSkinInfoView extends Nodes<'hero/HeroSkinInfo'> {}

interface SkinInfo {
  data: { id: number; guiseId: number; heroId: number };
  type: SkinInfoMode;
}

const TEXT_DECOMPOSED = 1010009;
const TEXT_ASK_FREE = 2300005;
const TEXT_ASK_WORN = 2300009;
const TEXT_PLAIN = 2300006;
const TEXT_SUBTITLED = 2300007;

const BUTTON_ROOM = 60;
const ZOOM = 0.7;

/** A skin: its figure, its attributes, and for an owned one the way to decompose it. */
export class HeroSkinInfoView extends AView<SkinInfo> {
  private figure: SShowModel | null = null;

  protected override onCreate(): void {
    const { data, type } = this.data;
    this.closeWhenOwnDone(
      ProtoDef.onGuiseWearReq_1313002,
      ProtoDef.onGuiseTakeOffReq_1313003,
      ProtoDef.onGuiseDecomposeReq_1313005,
    );
    const skin = rowOf('HeroSkinCfg', data.guiseId);
    if (!skin) return;
    const name = L.getLan(skin.nameId);
    const subtitle = skin.type ? L.getLan(skin.skinDesId) : '';
    const hero = L.getLan(getHeroNameByHeroId(skin.heroId));
    this.lbl_name.text = name;
    this.lbl_sub.text = skin.type ? `（${subtitle}）` : '';
    this.lbl_des.text = skin.type
      ? L.getLanFM(TEXT_SUBTITLED, name, subtitle, hero)
      : L.getLanFM(TEXT_PLAIN, name, hero);
    for (const [i, gain] of skin.guiseAttr.entries()) {
      const line = this.box_attrs.childAt(i) as Label | undefined;
      if (line) line.text = `${attrName(gain)}：${attrValue(gain)}`;
    }
    this.showStyle(frameLevel(skin.quality));

    this.btn_decompose.visible = type === SkinInfoMode.Owned && FuncUtils.FuncOpen(EFuncType.HeroSkinDecompose);
    if (!this.btn_decompose.visible) this.height -= BUTTON_ROOM;
    this.btn_decompose.on('click', this, () =>
      askToConfirm(data.heroId ? TEXT_ASK_WORN : TEXT_ASK_FREE, () => HeroModel.GuiseDecomposeReq_1313005(data.id)),
    );
  }

  private showStyle(level: number): void {
    const style = level <= 4 ? 4 : level === 5 ? 5 : 7;
    this.img_lower.src = PathMgr.getRes(`heroSkin/heroSkin_${style}_1.png`);
    this.img_upper.src = PathMgr.getRes(`heroSkin/heroSkin_${style}_2.png`);
    this.img_title.src = PathMgr.getRes(`heroSkin/heroSkin_title_${style}.png`);
    this.img_bg.src = PathMgr.getAImages(`hero/heroSkin_bg${style}.png`);
  }

  /** The figure is placed on the stage, so the window needs its own place first. */
  override onResizeAfter(): void {
    const point = this.point_model.toStage(this.point_model.width / 2, 0);
    if (this.figure) {
      this.figure.setPos(point);
      return;
    }
    this.figure = this.addScript(SShowModel);
    this.figure.init({ node: this.box_model, point, sceneKey: 'HeroSkinInfoView', keepsSize: true });
    this.figure.showModel(HeroSkinData.getSkinModelId(this.data.data.guiseId), ZOOM);
  }

  override getObservers(): NotificationName[] {
    return [HeroNav.hero_1313005];
  }
  override handleMessage(): void {
    MsgTips.tipsInfo2Tag(TEXT_DECOMPOSED);
  }
}
