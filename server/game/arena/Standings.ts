import type { ArenaFightRecordInfo, ArenaOpponentInfo } from '#formats/messages/ladder';
import { keep, type Player } from '../Player';
import { briefOf } from '../playerBrief';
import { type Ranked, rankPlayers } from '../ranking';
import { drawOpponents, rankIn, startingPoints } from './points';

const OPPONENTS = 4;

interface Standing {
  /** 0 until the player takes part in the season. */
  point: number;
  bestRank: number;
  opponents: number[];
  /** Oldest first. */
  records: ArenaFightRecordInfo[];
  hasUnreadRecord: boolean;
}

/** The ranking of one ladder. */
export class Standings {
  readonly of: (player: Player) => Standing;

  constructor(
    storeName: string,
    readonly defencePowerOf: (player: Player) => number,
  ) {
    this.of = keep<Standing>(storeName, player => ({
      // The sample player is in the ranking from the start.
      point: player.isBeginner ? 0 : this.entryPointsOf(player),
      bestRank: 0,
      opponents: [],
      records: [],
      hasUnreadRecord: false,
    }));
  }

  /** Enters a player into the season, with points by the power of the defence. False without a defence. */
  join(player: Player): boolean {
    const standing = this.of(player);
    standing.point ||= this.entryPointsOf(player);
    return standing.point > 0;
  }

  private entryPointsOf(player: Player): number {
    const power = this.defencePowerOf(player);
    return power && startingPoints(power);
  }

  /** The ladder of a player's server. Computer players always take part. */
  rankingOf({ game, record }: Player): Ranked[] {
    for (const computer of game.computers) this.join(computer);
    return rankPlayers(game.everybody(record.serverId), player => this.of(player).point);
  }

  rankOf(player: Player): number {
    return rankIn(this.rankingOf(player), player);
  }

  rowOf(ranking: readonly Ranked[], player: Player): ArenaOpponentInfo {
    const { rid: id, nick: name, head, headFrame, level } = briefOf(player);
    const { point } = this.of(player);
    return {
      id,
      name,
      head,
      headFrame,
      level,
      point,
      rank: rankIn(ranking, player),
      power: this.defencePowerOf(player),
    };
  }

  drawOpponents(player: Player): Player[] {
    return drawOpponents(this.rankingOf(player), player, OPPONENTS);
  }

  renewOpponents(player: Player): void {
    this.of(player).opponents = this.drawOpponents(player).map(({ rid }) => rid);
  }
}
