import { getHeroTeamByCardId } from '#app/data/hero/cards';
import { TeamCopyData } from '#app/data/TeamCopyData';
import { AComponent } from '#core/component/AComponent';
import { HEROES_PER_MEMBER } from '#enums/teamDungeon';
import type { Nodes } from '#generated/nodes';
import type { PickEntry } from './TeamHeroSetItem';
import type { TeamPick } from './TeamPick';

export interface TeamPickRow extends Nodes<'teamCopy/TeamPickRow'> {}

declare module '#engine/base/Events' {
  interface EventArguments {
    hero: [hero: PickEntry['hero']];
  }
}

/** A member and their heroes in the pick. Event: `hero`, with the tapped one. */
export class TeamPickRow extends AComponent {
  protected override onCreate(): void {
    const { list_hero } = this;
    list_hero.on('tap', this, (index: number) => this.emit('hero', (list_hero.getItem(index) as PickEntry).hero));
  }

  /** `camp` 0 shows all heroes. */
  show(pick: TeamPick, index: number, camp: number): void {
    const { rid = 0, heroes = [] } = pick.members[index] ?? {};
    const member = TeamCopyData.getTeamPlayerInfo(rid);
    this.com_head.visible = member !== undefined;
    this.com_head.setHead(member?.head || 1, member?.level);
    this.lbl_name.text = member?.nick ?? '';
    this.lbl_count.text = `${pick.placedCount(rid)}/${HEROES_PER_MEMBER}`;
    this.list_hero.update(
      heroes
        .filter(({ cardId }) => !camp || getHeroTeamByCardId(cardId) === camp)
        .map((hero): PickEntry => ({ hero, pos: pick.tempBattleSet.indexOf(hero) + 1 })),
    );
  }
}
