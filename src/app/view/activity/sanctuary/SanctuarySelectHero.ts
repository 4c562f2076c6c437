import { HeroPicker, type Offer, strongestFirst } from '#app/components/pop/HeroPicker';
import type { HeroInfo } from '#app/data/HeroData';
import { filterHero, getHeroByTeamStar } from '#app/data/hero/lists';
import { GetCanSelectMaterialList, NeedType } from '#app/data/hero/materials';
import type { HCSelectMaterialItem } from '#app/view/heroCompose/HCSelectMaterialItem';
import { L } from '#core/config/L';
import { R } from '#core/R';
import { TypeSort } from '#enums/ComEnums';
import { EEvent } from '#enums/event/EEvent';
import type { HeroNeed } from '#formats/records';
import type { RequirementSlot } from './SanctuaryAddItem';

declare module '#core/notifications' {
  interface Bodies {
    [EEvent.Activity_SanctuaryUpdate]: { index: number; selects: number[] };
  }
}

const TEXT_TITLE = 6012005;
const TEXT_FULL = 6012107;
const TEXT_NOT_FREE = 1010015;

/** The player's heroes that a requirement can take. */
export const heroesFor = ({ team, job, star }: HeroNeed): HeroInfo[] =>
  filterHero(getHeroByTeamStar(team, star), TypeSort.Job, job);

/** Chooses the heroes for one requirement of the sanctuary. */
export class SanctuarySelectHero extends HeroPicker<RequirementSlot> {
  protected override onCreate(): void {
    const { job } = this.data.needInfo as HeroNeed;
    const { list } = this;
    if (job)
      list.renderHandler = (cell, index) => {
        list.onRender(cell, index);
        (cell as HCSelectMaterialItem).icon.showJobIcon(job);
      };
    super.onCreate();
    this.popUp.lan = TEXT_TITLE;
  }

  protected makeOffer({ needInfo, selectIds }: RequirementSlot): Offer {
    const need = needInfo as HeroNeed;
    const fitting = heroesFor(need);
    const chosen = fitting.filter(({ id }) => selectIds.includes(id));
    return {
      entries: GetCanSelectMaterialList(fitting, chosen, []),
      order: strongestFirst,
      chosen,
      needNum: need.num,
      need: { type: NeedType.Star, value: need.star, num: need.num },
      cardId: 0,
    };
  }

  protected override get emptyText(): string {
    return '什么都没有';
  }

  protected override get refusals() {
    return { locked: L.getLan(TEXT_NOT_FREE), defending: L.getLan(TEXT_NOT_FREE), full: L.getLan(TEXT_FULL) };
  }

  protected override onConfirmed(): void {
    R.notifyView(EEvent.Activity_SanctuaryUpdate, { index: this.data.index, selects: this.getSelects() });
  }

  private getSelects(): number[] {
    return this.offer.chosen.map(({ id }) => id);
  }
}
