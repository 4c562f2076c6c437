import { MsgTips } from '#app/components/pop/MsgTips';
import { MineConfig } from '#app/data/MineConfig';
import { MineData } from '#app/data/MineData';
import { MineTeamData } from '#app/data/MineTeamData';
import { FORMATION_SIZE } from '#enums/formation';
import type { Hero } from '#formats/messages/heroes';
import type { MTMemberInfo } from '#formats/messages/mine';

const TEXT_MEMBER_LIMIT = 1151017;

export interface LeaderHeroEntry {
  hero: Hero;
  /** Its slot from 1, or 0. */
  pos: number;
  /** It guards one of the team's mines. */
  occuping: boolean;
}

export interface LeaderMemberEntry {
  member: MTMemberInfo;
  heros: LeaderHeroEntry[];
}

const heroesOf = ({ msgMineDefenseRanks: defence }: MTMemberInfo): Hero[] =>
  (defence?.msgMineDefenseHero ?? []).map(({ hero }) => hero);

/** The line-up that a leader composes of the members' saved heroes. */
export class MineTLeaderBatScript {
  /** Hero ids by slot, 0 for an empty one. */
  readonly tempBattleSet = Array<number>(FORMATION_SIZE).fill(0);

  heroAt(slot: number): Hero | undefined {
    return MineTeamData.memberList.flatMap(heroesOf).find(({ id }) => id === this.tempBattleSet[slot]);
  }

  private placedCount(member: MTMemberInfo): number {
    return heroesOf(member).filter(({ id }) => this.tempBattleSet.includes(id)).length;
  }

  get isEmpty(): boolean {
    return !this.tempBattleSet.some(Boolean);
  }

  get hasAllShares(): boolean {
    return MineTeamData.memberList.every(member => this.placedCount(member) === MineConfig.T_PlayerSetHeroNum);
  }

  /** The leader first, each with the heroes that pass the filter. Guards come last. */
  getTeamLists(isListed: (hero: Hero) => boolean): LeaderMemberEntry[] {
    return MineTeamData.membersLeaderFirst.map(member => ({
      member,
      heros: heroesOf(member)
        .filter(isListed)
        .map(hero => ({
          hero,
          pos: this.tempBattleSet.indexOf(hero.id) + 1,
          occuping: MineData.getHeroOccupying(hero.id),
        }))
        .sort((a, b) => Number(a.occuping) - Number(b.occuping)),
    }));
  }

  /** Takes a placed hero out, and places any other. */
  toggle(heroId: number): void {
    const { tempBattleSet } = this;
    const owner = MineTeamData.memberList.find(member => heroesOf(member).some(({ id }) => id === heroId));
    if (tempBattleSet.includes(heroId)) tempBattleSet[tempBattleSet.indexOf(heroId)] = 0;
    else if (!owner || !tempBattleSet.includes(0)) return;
    else if (this.placedCount(owner) >= MineConfig.T_PlayerSetHeroNum) MsgTips.tipsError2Tag(TEXT_MEMBER_LIMIT);
    else tempBattleSet[tempBattleSet.indexOf(0)] = heroId;
  }

  swap(from: number, to: number): void {
    const { tempBattleSet } = this;
    [tempBattleSet[from], tempBattleSet[to]] = [tempBattleSet[to], tempBattleSet[from]];
  }

  /** A member may change their saved heroes while the leader chooses. */
  dropWithdrawn(): void {
    for (const slot of this.tempBattleSet.keys()) if (!this.heroAt(slot)) this.tempBattleSet[slot] = 0;
  }
}
