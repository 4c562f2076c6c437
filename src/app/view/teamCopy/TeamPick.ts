import { checkPup } from '#app/data/hero/cards';
import type { PickEcho } from '#app/data/TeamCopyData';
import { HEROES_PER_MEMBER, PICK_SLOTS } from '#enums/teamDungeon';
import type { HeroBrief, MemberHero } from '#formats/messages/teamDungeon';

/** A hero with the role id of its owner. */
export interface PickHero extends HeroBrief {
  rid: number;
}

/** The formation of a hero pick: the members' heroes, and the six slots. */
export class TeamPick {
  /** The leader first. Material cards are left out. */
  readonly members: { rid: number; heroes: PickHero[] }[];
  readonly tempBattleSet: (PickHero | undefined)[] = Array(PICK_SLOTS).fill(undefined);

  constructor(memberHeros: readonly MemberHero[], leaderRid: number) {
    this.members = memberHeros
      .map(({ rid, heroInfos }) => ({
        rid,
        heroes: heroInfos.filter(({ cardId }) => !checkPup(cardId)).map(hero => ({ ...hero, rid })),
      }))
      .sort((a, b) => Number(b.rid === leaderRid) - Number(a.rid === leaderRid));
  }

  get isFull(): boolean {
    return this.tempBattleSet.every(Boolean);
  }

  placedCount(rid: number): number {
    return this.tempBattleSet.filter(hero => hero?.rid === rid).length;
  }

  canPlace(rid: number): boolean {
    return this.placedCount(rid) < HEROES_PER_MEMBER;
  }

  /** A hero leaves its former slot. An echo of an unknown member or hero changes nothing. */
  apply({ rid, heroCode, grid }: Omit<PickEcho, 'isHero'>): void {
    const heroes = this.members.find(member => member.rid === rid)?.heroes;
    const hero = heroes?.find(hero => hero.heroCode === heroCode);
    if (!heroes || (heroCode && !hero) || grid < 0 || grid >= PICK_SLOTS) return;
    if (hero && this.tempBattleSet.includes(hero)) this.tempBattleSet[this.tempBattleSet.indexOf(hero)] = undefined;
    this.tempBattleSet[grid] = hero;
  }

  /** Gives each empty slot the first free hero of the first member who may place one. Returns those slots. */
  fill(): number[] {
    return [...this.tempBattleSet.keys()].filter(slot => {
      if (this.tempBattleSet[slot]) return false;
      const offered = this.members.flatMap(({ rid, heroes }) => (this.canPlace(rid) ? heroes : []));
      this.tempBattleSet[slot] = offered.find(hero => !this.tempBattleSet.includes(hero));
      return this.tempBattleSet[slot] !== undefined;
    });
  }
}
