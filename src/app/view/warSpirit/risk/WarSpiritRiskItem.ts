import { HeroWarSpiritData } from '#app/data/HeroWarSpiritData';
import { AComponent } from '#core/component/AComponent';
import { C } from '#core/config/C';
import { R } from '#core/R';
import { PathMgr } from '#core/utils/PathMgr';
import type { Image } from '#engine';
import { EEvent } from '#enums/event/EEvent';
import { RISK_CHAPTER_STAGES } from '#enums/warSpirits';
import type { Nodes } from '#generated/nodes';
import { clearedStage, numberInChapter } from './fights';

export interface WarSpiritRiskItem extends Nodes<'warSpirit/risk/WarSpiritRiskItem'> {}

declare module '#core/notifications' {
  interface Bodies {
    [EEvent.WarSpiritRiskSelect]: number;
  }
}

/** A stage on the chapter's map. */
export class WarSpiritRiskItem extends AComponent {
  private stage = 0;

  protected override onCreate(): void {
    this.on('click', this, () => R.notifyView(EEvent.WarSpiritRiskSelect, this.stage));
  }

  show(stage: number | undefined, isSelected: boolean): void {
    this.visible = stage !== undefined;
    if (stage === undefined) return;
    this.stage = stage;
    const { img_stage, lbl_name, box_stars, img_arrow } = this;
    const stars = HeroWarSpiritData.getRiskLvStars(stage).length;
    img_stage.src = PathMgr.getRes(`warSpirit/ws_risk_item${stage % RISK_CHAPTER_STAGES ? 1 : 2}.png`);
    img_stage.gray = stage > clearedStage() + 1;
    img_arrow.visible = isSelected;
    lbl_name.text = `${C.WarSpiritTryCfg[stage]?.page}-${numberInChapter(stage)}`;
    for (const [i, star] of (box_stars.children as Image[]).entries())
      star.src = PathMgr.getComMainPath(i < stars ? 'com_star8' : 'com_star9');
  }
}
