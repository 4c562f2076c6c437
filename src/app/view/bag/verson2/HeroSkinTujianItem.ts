import { HeroSkinData } from '#app/data/HeroSkinData';
import { ItemBox } from '#core/component/ItemBox';
import { C } from '#core/config/C';
import { PathMgr } from '#core/utils/PathMgr';
import type { Nodes } from '#generated/nodes';

export interface HeroSkinTujianItem extends Nodes<'bag/verson2/HeroSkinTujianItem'> {}

const FRAME_LEVELS: Record<number, number> = { 1: 4, 2: 5, 3: 7 };
/** Which frame stands for a skin's quality. */
export const frameLevel = (quality: number): number => FRAME_LEVELS[quality] ?? quality;

/** The card of a skin kind, as every list of skins shows it. */
export class HeroSkinTujianItem extends ItemBox<{ skinId: number }> {
  protected override dataChanged(): void {
    const skin = C.HeroSkinCfg[this.item.skinId];
    this.visible = skin !== undefined;
    if (!skin) return;
    const level = frameLevel(skin.quality);
    this.img_bg.src = PathMgr.getHeroFrame(`hero_bg_${level}`);
    this.img_frame.src = PathMgr.getRes(`heroSkin/heroSkin_frame_${level}.png`);
    this.img_head.src = PathMgr.getHeroBagItemIcon(skin.skinIcon);
    this.img_team.src = PathMgr.getHeroTeamIcon(HeroSkinData.getSkinTeam(skin.heroId));
  }

  setGray(gray: boolean): void {
    const { img_head, img_frame, img_team } = this;
    img_head.gray = img_frame.gray = img_team.gray = gray;
  }
}
