import { FetterData } from '#app/data/FetterData';
import type { HeroInfo } from '#app/data/HeroData';
import { FetterModel } from '#app/model/FetterModel';
import { AView } from '#core/base/AView';
import type { Reactions } from '#core/notifications';
import { TypeSort } from '#enums/ComEnums';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { ProtoDef } from '#enums/ProtoDef';
import type { Nodes } from '#generated/nodes';

export interface FetterSelect extends Nodes<'fetter/FetterSelect'> {}

/** The choice of a hero to lend: one more (type 0), or in place of the hero `rid` (type 1). */
export class FetterSelect extends AView<{ type: number; rid: number }> {
  private heroes: HeroInfo[] = [];
  private chosen?: HeroInfo;

  protected override onCreate(): void {
    const { type, rid } = this.data;
    this.list.on('tap', this, (index: number) => {
      this.chosen = this.heroes[index];
      this.showHeroes();
    });
    this.btn_set.on('click', this, () => {
      if (!this.chosen) return;
      if (type) FetterModel.RemoveHelpHeroReq_1321002(rid, this.chosen.id);
      else FetterModel.FitHelpHeroReq_1321001([this.chosen.id]);
    });
    // The list that was asked for on opening the screens below may arrive late.
    this.closeWhenOwnDone(ProtoDef.onFitHelpHeroReq_1321001, ProtoDef.onRemoveHelpHeroReq_1321002);
    this.sortType.init(TypeSort.Team, 0, EFuncType.HeroFetter);
  }

  protected override reactions(): Reactions {
    return {
      [EEvent.Bag_ChangeType]: ({ funType, type }) => funType === EFuncType.HeroFetter && this.filter(type),
    };
  }

  private filter(camp: number): void {
    const { type, rid } = this.data;
    this.heroes = FetterData.getMyFreeAid(type, rid)
      .filter(({ team }) => !camp || team === camp)
      .sort((a, b) => b.star - a.star || b.level - a.level || a.team - b.team || b.cardId - a.cardId);
    // Whom the filter hides is no longer chosen.
    this.chosen = this.heroes.find(hero => hero === this.chosen);
    this.showHeroes();
  }

  private showHeroes(): void {
    this.list.update(
      this.heroes.map(hero => ({ cardId: hero.cardId, lv: hero.level, isChosen: hero === this.chosen })),
    );
  }
}
