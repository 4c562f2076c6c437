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
  readonly slots: (PickHero | undefined)[] = Array(PICK_SLOTS).fill(undefined);

  constructor(memberHeros: readonly MemberHero[], leaderRid: number) {
    this.members = memberHeros
      .map(({ rid, heroInfos }) => ({
        rid,
        heroes: heroInfos.filter(({ cardId }) => !checkPup(cardId)).map(hero => ({ ...hero, rid })),
      }))
      .sort((a, b) => Number(b.rid === leaderRid) - Number(a.rid === leaderRid));
  }

  get isFull(): boolean {
    return this.slots.every(Boolean);
  }

  placedCount(rid: number): number {
    return this.slots.filter(hero => hero?.rid === rid).length;
  }

  canPlace(rid: number): boolean {
    return this.placedCount(rid) < HEROES_PER_MEMBER;
  }

  /** A hero leaves its former slot. An echo of an unknown member or hero changes nothing. */
  apply({ rid, heroCode, grid }: Omit<PickEcho, 'isHero'>): void {
    const heroes = this.members.find(member => member.rid === rid)?.heroes;
    const hero = heroes?.find(hero => hero.heroCode === heroCode);
    if (!heroes || (heroCode && !hero) || grid < 0 || grid >= PICK_SLOTS) return;
    if (hero && this.slots.includes(hero)) this.slots[this.slots.indexOf(hero)] = undefined;
    this.slots[grid] = hero;
  }

  /** Gives each empty slot the first free hero of the first member who may place one. Returns those slots. */
  fill(): number[] {
    return [...this.slots.keys()].filter(slot => {
      if (this.slots[slot]) return false;
      const offered = this.members.flatMap(({ rid, heroes }) => (this.canPlace(rid) ? heroes : []));
      this.slots[slot] = offered.find(hero => !this.slots.includes(hero));
      return this.slots[slot] !== undefined;
    });
  }
}
