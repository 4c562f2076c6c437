import { FetterData } from '#app/data/FetterData';
import { getHeroIdByCardId, getHeroNameByHeroId } from '#app/data/hero/cards';
import { RoleData } from '#app/data/RoleData';
import { FetterModel } from '#app/model/FetterModel';
import { AView } from '#core/base/AView';
import { L } from '#core/config/L';
import type { Reactions } from '#core/notifications';
import { ButtonState } from '#enums/ComEnums';
import { EEvent } from '#enums/event/EEvent';
import { ProtoDef } from '#enums/ProtoDef';
import type { HelpHero } from '#formats/messages/bonds';
import type { Nodes } from '#generated/nodes';

export interface FetterOtherAid extends Nodes<'fetter/FetterOtherAid'> {}

/** The choice of a hero of the kind `heroId` for a bond: the player's own, or a borrowed one. */
export class FetterOtherAid extends AView<{ heroId: number; type: number }> {
  private heroes: HelpHero[] = [];
  private chosen?: HelpHero;

  protected override onCreate(): void {
    const { heroId: kind, type } = this.data;
    const own = FetterData.getMyFreeHero(kind, type);
    if (own)
      this.heroes = [
        { rid: RoleData.rid, nick: RoleData.nick, heroId: own.id, cardId: own.cardId, lv: own.level, nicks: [] },
      ];
    const name = getHeroNameByHeroId(kind);
    if (name) this.list.emptyText = `【需要"${L.getLan(name)}"】`;
    this.list.on('tap', this, (index: number) => {
      this.chosen = this.heroes[index];
      this.showHeroes();
    });
    this.btn_sure.on('click', this, () => {
      if (this.chosen) FetterModel.FettersDataReq_1321022(this.chosen.heroId, type, this.chosen.rid, kind);
    });
    this.showHeroes();
    this.closeWhenOwnDone(ProtoDef.onFettersDataReq_1321022);
    FetterModel.GetUseHelpHeroReq_1321021(kind);
  }

  protected override reactions(): Reactions {
    return {
      [EEvent.Fetter_1321021]: ({ helpHero }) => this.addHeroes(helpHero),
    };
  }

  /** A late reply may be that of another slot, or of an earlier opening. */
  private addHeroes(helpHero: readonly HelpHero[]): void {
    const isOffered = (hero: HelpHero) =>
      getHeroIdByCardId(hero.cardId) === this.data.heroId &&
      !FetterData.checkUseHelpHero(hero) &&
      !this.heroes.some(({ heroId }) => heroId === hero.heroId);
    this.heroes.push(...helpHero.filter(isOffered));
    this.showHeroes();
  }

  private showHeroes(): void {
    this.list.update(this.heroes.map(hero => ({ ...hero, isChosen: hero === this.chosen })));
    this.btn_sure.currentState = this.chosen ? ButtonState.Yellow : ButtonState.Gray;
  }
}
