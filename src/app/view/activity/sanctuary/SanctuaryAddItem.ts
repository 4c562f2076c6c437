import { ItemBox } from '#core/component/ItemBox';
import { R } from '#core/R';
import { PathMgr } from '#core/utils/PathMgr';
import { EEvent } from '#enums/event/EEvent';
import type { GItem, HeroNeed } from '#formats/records';
import type { Nodes } from '#generated/nodes';
import { markLacking } from '../trade/purchase';

export interface SanctuaryAddItem extends Nodes<'activity/sanctuary/SanctuaryAddItem'> {}

export interface RequirementSlot {
  needInfo: HeroNeed | GItem;
  /** The index of the requirement. */
  index: number;
  /** The chosen heroes. */
  selectIds: number[];
}

export const getIsHero = (need: HeroNeed | GItem): need is HeroNeed => 'team' in need;

/** A requirement of an exchange: heroes to choose, or a cost. */
export class SanctuaryAddItem extends ItemBox<RequirementSlot> {
  protected override onCreate(): void {
    this.box_hero.on('click', this, () => R.notifyView(EEvent.Activity_SanctuarySelHero, this.item));
  }

  protected override dataChanged(): void {
    const { needInfo, selectIds } = this.item;
    this.box_hero.visible = getIsHero(needInfo);
    this.icon_cost.visible = !this.box_hero.visible;
    if (getIsHero(needInfo)) this.showHeroes(needInfo, selectIds.length);
    else {
      this.icon_cost.setItemJSON(needInfo);
      markLacking(this.icon_cost, needInfo);
    }
  }

  private showHeroes({ team, job, star, num }: HeroNeed, chosen: number): void {
    const isFull = chosen >= num;
    this.icon_hero.setSpecialHero(star, team);
    this.icon_hero.showStars(star);
    this.icon_hero.setGrayIconOnly(!isFull);
    this.icon_hero.img_color.gray = !isFull;
    this.img_job.src = job ? PathMgr.getHeroJobIcon(job) : '';
    this.img_add.visible = !isFull;
    this.lbl_count.text = `${chosen} / ${num}`;
    this.lbl_count.color = isFull ? '#5dd035' : '#ffffff';
  }
}
