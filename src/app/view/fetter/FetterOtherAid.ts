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
    const name = getHeroNameByHeroId(kind);
    if (name) this.list.emptyText = `【需要"${L.getLan(name)}"】`;
    this.list.on('tap', this, (index: number) => {
      this.chosen = this.heroes[index];
      this.showHeroes();
    });
    this.btn_sure.on('click', this, () => {
      if (this.chosen) FetterModel.FettersDataReq_1321022(this.chosen.heroId, type, this.chosen.rid, kind);
    });
    this.showOffers([]);
    this.closeWhenOwnDone(ProtoDef.onFettersDataReq_1321022);
    FetterModel.GetUseHelpHeroReq_1321021(kind);
  }

  protected override reactions(): Reactions {
    return {
      [EEvent.Fetter_1321021]: ({ helpHero }) => this.showOffers(helpHero),
    };
  }

  /** The player's own hero comes first. A late reply may be that of another slot. */
  private showOffers(lent: readonly HelpHero[]): void {
    const { heroId: kind, type } = this.data;
    const { rid, nick } = RoleData;
    const own = FetterData.getMyFreeHero(kind, type);
    this.heroes = lent.filter(hero => getHeroIdByCardId(hero.cardId) === kind && !FetterData.checkUseHelpHero(hero));
    if (own) this.heroes.unshift({ rid, nick, heroId: own.id, cardId: own.cardId, lv: own.level, nicks: [] });
    this.chosen = this.heroes.find(({ heroId }) => heroId === this.chosen?.heroId);
    this.showHeroes();
  }

  private showHeroes(): void {
    this.list.update(this.heroes.map(hero => ({ ...hero, isChosen: hero === this.chosen })));
    this.btn_sure.currentState = this.chosen ? ButtonState.Yellow : ButtonState.Gray;
  }
}
