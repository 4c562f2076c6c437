import { HeroChoiceCell, TICK } from '#app/components/extend/HeroChoiceCell';
import type { HeroInfo } from '#app/data/hero/HeroInfo';

export interface BountyHero {
  data: HeroInfo;
  select: boolean;
  /** The hero meets at least one condition. */
  con: boolean;
}

/** A hero who may be sent on a bounty task. One who meets no condition is dimmed. */
export class XSTaskHeroItem extends HeroChoiceCell<BountyHero> {
  protected override dataChanged(): void {
    const { data, select, con } = this.item;
    this.showHero(data, select ? TICK : undefined);
    // Heroes who are only material have no job.
    if (data.job) this.icon.showJobIcon(data.job);
    else this.icon.hideJobIcon();
    this.img_mask.visible = select || !con;
  }
}
