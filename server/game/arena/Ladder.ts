import type { BattleType } from '#enums/battle';
import type { EFuncType } from '#enums/EFuncType';
import { PkType, RankRewardType } from '#enums/ladder';
import type { ProtoDef } from '#enums/ProtoDef';
import { RewardType } from '#enums/RewardType';
import type { EVideo } from '#enums/replays';
import type { ResponseOf } from '#formats/messages';
import type { GAreanPoint } from '#formats/messages/ladder';
import type { GItem } from '#formats/records';
import { tables } from '../../tables';
import { Refusal } from '../../tables/errors';
import { diamonds } from '../../tables/give';
import { ladderRefusals } from '../../tables/ladder';
import { RANKING_TIME } from '../../tables/rules';
import { type Battle, type Camp, fight, findReport, storeReport } from '../fight';
import { checkOpen, isOpen } from '../functions';
import type { Game } from '../Game';
import { pay, receive, reward } from '../goods';
import type { Player } from '../Player';
import { recordFight } from '../playerActions';
import { refuse } from '../refuse';
import { keepReplay } from '../replayGallery';
import { keepDaily, keepWeekly } from '../time/periodic';
import { Schedule } from '../time/Schedule';
import { movePoints, rankIn } from './points';
import { payRank } from './rankRewards';
import { Standings } from './Standings';

const { NoDefence, NoOpponent, BoxClosed, BoxTaken } = ladderRefusals.codes;

const LISTED_PLAYERS = 100;
const KEPT_RECORDS = 20;
const DIAMONDS_PER_RANK = 10;

const DAYS = new Schedule({ '12:00': 'attack', [RANKING_TIME]: 'pay' });
const SEASONS = new Schedule({ 'mon 00:00': 'season' });

/** What differs between the ladder arena and the timed arena. */
interface LadderRules {
  storeName: string;
  func: EFuncType;
  fightType: BattleType;
  pushes: {
    info: ProtoDef.onArenaGetInfoReq_110001 | ProtoDef.onTimeArenaGetInfoReq_363001;
    ranks: ProtoDef.onArenaGetInfoReq_110002 | ProtoDef.onTimeArenaGetRanksReq_363002;
    fight: ProtoDef.onArenaPkReq_110004 | ProtoDef.onTimeArenaPkReq_363004;
    attacked: ProtoDef.onArenaReportRedDotReq_110012 | ProtoDef.onTimeArenaReportRedDotResp_363012;
  };
  boxTable: 'ArenaBoxCfg' | 'TimeArenaBoxCfg';
  rewardTable: 'PvpRewardCfg' | 'TimePvpRewardCfg';
  /** The tab of the replay gallery that shows its fights. */
  gallery?: EVideo;
  mails: Record<RankRewardType, number>;
  freeFights(): number;
  ticket(): readonly GItem[];
  attackOf(player: Player): Camp;
  defenceOf(player: Player): Camp;
  defencePowerOf(player: Player): number;
}

/** An arena in which players attack each other's defences for points, with week boxes and rewards by rank. */
export class Ladder {
  readonly standings: Standings;
  private readonly todayOf: (player: Player) => { fights: number };
  private readonly weekOf: (player: Player) => { fights: number; boxes: number[] };

  constructor(private readonly rules: LadderRules) {
    this.standings = new Standings(rules.storeName, rules.defencePowerOf);
    this.todayOf = keepDaily(`${rules.storeName}Today`, () => ({ fights: 0 }));
    this.weekOf = keepWeekly(`${rules.storeName}Week`, () => ({ fights: 0, boxes: [] as number[] }));
  }

  // --- Answers -----------------------------------------------------------------------------

  visit(player: Player): ResponseOf<ProtoDef.onArenaGetInfoReq_110001> {
    checkOpen(player, this.rules.func);
    if (this.standings.of(player).hasUnreadRecord) player.push(this.rules.pushes.attacked, {});
    return this.infoOf(player);
  }

  ranksOf(player: Player): ResponseOf<ProtoDef.onArenaGetInfoReq_110002> {
    const ranking = this.standings.rankingOf(player);
    return { ranks: ranking.slice(0, LISTED_PLAYERS).map(entry => this.standings.rowOf(ranking, entry.player)) };
  }

  refresh(player: Player): ResponseOf<ProtoDef.onArenaRefreshOpponentInfoReq_110003> {
    this.checkJoined(player);
    this.standings.renewOpponents(player);
    return { opponents: this.infoOf(player).opponents };
  }

  challenge(player: Player, rid: number): null {
    const { standings, rules } = this;
    this.checkJoined(player);
    const target = this.findTarget(player, rid);
    const battle = this.attack(player, target);
    if (!this.hasFreeFight(player)) pay(player, rules.ticket());
    this.todayOf(player).fights++;
    this.weekOf(player).fights++;

    const standing = standings.of(player);
    const oldRank = standings.rankOf(player);
    const points = this.settle(player, target, battle);
    const newRank = standings.rankOf(player);
    const gold = Math.max(0, Math.min(standing.bestRank, oldRank) - newRank) * DIAMONDS_PER_RANK;
    if (gold) {
      standing.bestRank = newRank;
      receive(player, [diamonds(gold)]);
    }
    standings.renewOpponents(player);

    player.push(rules.pushes.fight, { result: battle.report, points, type: PkType.Fight, oldRank, newRank, gold });
    recordFight(player, rules.fightType, battle.isWon);
    return null;
  }

  claimBox(player: Player, boxId: number): ResponseOf<ProtoDef.onArenaGetPkCountRewardsReq_110005> {
    const box = tables[this.rules.boxTable].get(boxId) ?? refuse(Refusal.BadRequest);
    const { fights, boxes } = this.weekOf(player);
    if (fights < box.count) refuse(BoxClosed);
    if (boxes.includes(boxId)) refuse(BoxTaken);
    boxes.push(boxId);
    reward(player, RewardType.GET_ITEM, box.reward);
    return { pkCountBoxIds: boxes };
  }

  readRecords(player: Player): ResponseOf<ProtoDef.onArenaGetFightReportReq_110007> {
    const standing = this.standings.of(player);
    standing.hasUnreadRecord = false;
    return { records: standing.records };
  }

  replay(player: Player, reportId: number): null {
    if (!this.standings.of(player).records.some(record => record.reportId === reportId)) refuse(Refusal.NoReplay);
    const result = findReport(player.game, reportId);
    player.push(this.rules.pushes.fight, { result, points: [], type: PkType.Replay });
    return null;
  }

  seasonOf({ game }: Player): ResponseOf<ProtoDef.onArenaGetSeasonReq_110011> {
    const { begins, ends } = SEASONS.at(game.now);
    return { begin: begins, end: ends };
  }

  hasRedPoint(player: Player): boolean {
    const { fights, boxes } = this.weekOf(player);
    const hasReadyBox = [...tables[this.rules.boxTable].values()].some(
      ({ boxId, count }) => fights >= count && !boxes.includes(boxId),
    );
    return isOpen(player, this.rules.func) && (this.hasFreeFight(player) || hasReadyBox);
  }

  private hasFreeFight(player: Player): boolean {
    return this.todayOf(player).fights < this.rules.freeFights();
  }

  private checkJoined(player: Player): void {
    checkOpen(player, this.rules.func);
    if (!this.standings.join(player)) refuse(NoDefence);
  }

  private infoOf(player: Player): ResponseOf<ProtoDef.onArenaGetInfoReq_110001> {
    const { standings } = this;
    const standing = standings.of(player);
    if (standings.join(player) && !standing.opponents.length) standings.renewOpponents(player);
    const ranking = standings.rankingOf(player);
    const rank = rankIn(ranking, player);
    // A defence that holds, or a new season, also raises a player. Only a win is paid for it.
    if (rank) standing.bestRank = Math.min(standing.bestRank || rank, rank);
    const opponents = player.game.findAll(standing.opponents).filter(one => standings.join(one));
    return {
      pkCount: this.weekOf(player).fights,
      pkCountBoxIds: this.weekOf(player).boxes,
      pkCountToday: this.todayOf(player).fights,
      point: standing.point,
      power: standings.defencePowerOf(player),
      rank,
      bestRank: standing.bestRank,
      opponents: opponents.map(opponent => standings.rowOf(ranking, opponent)),
    };
  }

  /** Renews the screens of a player whose points have changed. */
  private pushStanding(player: Player): void {
    if (player.isComputer) return;
    player.push(this.rules.pushes.info, this.infoOf(player));
    player.push(this.rules.pushes.ranks, this.ranksOf(player));
  }

  // --- Fights ------------------------------------------------------------------------------

  /** One of the offered opponents, or somebody against whom the player lost. */
  private findTarget(player: Player, rid: number): Player {
    const { opponents, records } = this.standings.of(player);
    const isAllowed = opponents.includes(rid) || records.some(({ opponent, isWin }) => opponent.id === rid && !isWin);
    const target = isAllowed ? player.game.find(rid) : undefined;
    return target && this.standings.join(target) ? target : refuse(NoOpponent);
  }

  private attack(attacker: Player, defender: Player): Battle {
    const { fightType, attackOf, defenceOf } = this.rules;
    return fight(attacker, { type: fightType, formation: attackOf(attacker), enemy: defenceOf(defender) });
  }

  /** Moves the points and writes both records. */
  private settle(attacker: Player, defender: Player, { isWon, report }: Battle): GAreanPoint[] {
    const { standings } = this;
    const { game } = attacker;
    const [winner, loser] = isWon ? [attacker, defender] : [defender, attacker];
    const moved = movePoints(standings.of(winner), standings.of(loser));

    if (this.rules.gallery) keepReplay(game, this.rules.gallery, report);
    const ranking = standings.rankingOf(attacker.isComputer ? defender : attacker);
    const facts = { reportId: storeReport(game, report), time: game.now, attackId: attacker.rid };
    const points = [attacker, defender].map(player => {
      const standing = standings.of(player);
      const isWin = player === winner;
      const point = isWin ? moved : -moved;
      const record = { ...facts, opponent: standings.rowOf(ranking, isWin ? loser : winner), point, isWin };
      if (!player.isComputer) standing.records = [...standing.records, record].slice(-KEPT_RECORDS);
      return { rid: player.rid, point, currPoint: standing.point };
    });
    standings.of(defender).hasUnreadRecord = true;
    defender.push(this.rules.pushes.attacked, {});
    this.pushStanding(defender);
    return points;
  }

  // --- The clock ---------------------------------------------------------------------------

  tick(game: Game, now: number, before: number): void {
    const phases = [...DAYS.begun(before, now), ...SEASONS.begun(before, now)].sort((a, b) => a.begins - b.begins);
    for (const { name } of phases) {
      if (name === 'attack') this.letComputersAttack(game);
      else this.payRanks(game, name === 'pay' ? RankRewardType.Daily : RankRewardType.Season);
      if (name === 'season') for (const player of game.everybody()) this.standings.of(player).point = 0;
      game.state.changed();
    }
  }

  private entrantsOf(game: Game): Player[] {
    return game.everybody().filter(player => !player.isComputer && this.standings.of(player).point > 0);
  }

  private payRanks(game: Game, type: RankRewardType): void {
    for (const player of this.entrantsOf(game)) payRank(player, this.standings.rankOf(player), type, this.rules);
  }

  private letComputersAttack(game: Game): void {
    for (const player of this.entrantsOf(game)) {
      const attacker = this.standings.drawOpponents(player).find(({ isComputer }) => isComputer);
      if (attacker) this.settle(attacker, player, this.attack(attacker, player));
    }
  }
}
