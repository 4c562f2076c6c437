import { HeroWarSpiritData } from '#app/data/HeroWarSpiritData';
import { ItemBox } from '#core/component/ItemBox';
import { R } from '#core/R';
import { PathMgr } from '#core/utils/PathMgr';
import { EEvent } from '#enums/event/EEvent';
import { RISK_CHAPTER_STARS } from '#enums/warSpirits';
import type { Nodes } from '#generated/nodes';
import { chapterTitle } from './fights';

export interface WarSpiritRiskEnterItem extends Nodes<'warSpirit/risk/WarSpiritRiskEnterItem'> {}

const PICTURES = 6;

/** A chapter of the trial. */
export class WarSpiritRiskEnterItem extends ItemBox<number> {
  protected override onCreate(): void {
    this.img_art.on('click', this, () => R.notifyView(EEvent.WarSpiritRiskMainView, this.item));
    this.btn_chest.on('click', this, () => R.notifyView(EEvent.WarSpiritRiskStarRewTips1, this.item));
  }

  protected override dataChanged(): void {
    const chapter = this.item;
    const stars = HeroWarSpiritData.getChapterStars(chapter);
    const isLocked = chapter > HeroWarSpiritData.getRiskCurMaxChapter();
    this.lbl_title.text = chapterTitle(chapter);
    this.lbl_stars.text = `${stars}/${RISK_CHAPTER_STARS}`;
    this.img_art.src = PathMgr.getWarSpiritPic(`ws_risk_${(chapter % PICTURES) + 1}.png`);
    this.img_cleared.visible = stars === RISK_CHAPTER_STARS;
    this.img_red.visible = HeroWarSpiritData.checkChapterStarRed(chapter);
    this.img_art.gray = this.btn_chest.gray = this.img_lock.visible = isLocked;
    this.img_art.mouseEnabled = this.btn_chest.mouseEnabled = !isLocked;
  }
}
