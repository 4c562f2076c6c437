import { BattleType } from '#enums/battle';
import { ProtoDef } from '#enums/ProtoDef';
import { RewardType } from '#enums/RewardType';
import { HEROES_PER_MEMBER, PICK_SLOTS, TEAM_SIZE } from '#enums/teamDungeon';
import type { RequestOf } from '#formats/messages';
import type { HeroBrief, MemberHero } from '#formats/messages/teamDungeon';
import { tables } from '../../tables';
import { Refusal } from '../../tables/errors';
import { teamRefusals } from '../../tables/teamDungeon';
import { findHero, heroesOf } from '../features/heroes';
import { totemsOf } from '../features/totem';
import { fight, monstersOf, seatOf, sendFight, teamOf } from '../fight';
import type { Game } from '../Game';
import { canPay, pay } from '../goods';
import type { Player } from '../Player';
import { refuse } from '../refuse';
import { roleOf } from '../role';
import { defendersOf, heroBriefOf, wagesOf } from './hiring';
import { countsOf, progressOf, todayOf } from './progress';
import { recordVictory } from './records';
import { describe, forming, hiredCount, type Member, playersOf, pushToTeam, type Team } from './teams';

const { codes } = teamRefusals;
const OFFERED_HEROES = 30;

const pickOf = (team: Team) => team.pick ?? refuse(codes.NoPick);
const leaderOf = (game: Game, team: Team): Player => game.find(team.members[0].rid)!;
const totemOf = (game: Game, team: Team, id: number) => totemsOf(leaderOf(game, team)).find(totem => totem.id === id);

/** What a member brings to the pick, the strongest first. */
export function offeredBy(game: Game, { rid, isHire }: Member): HeroBrief[] {
  const owner = game.find(rid)!;
  return (isHire ? defendersOf(owner) : heroesOf(owner))
    .map(hero => heroBriefOf(owner, hero))
    .sort((a, b) => b.power - a.power)
    .slice(0, OFFERED_HEROES);
}

const memberHerosOf = (game: Game, team: Team): MemberHero[] =>
  team.members.map(member => ({
    rid: member.rid,
    nick: roleOf(game.find(member.rid)!).nick,
    heroInfos: offeredBy(game, member),
  }));

export function beginPick(game: Game, team: Team): void {
  if (forming(team).members.length < TEAM_SIZE) refuse(codes.NotFull);
  if (!team.members.every(({ isReady }) => isReady)) refuse(codes.NotReady);
  team.pick = { begins: game.now, totemId: 0, slots: Array(PICK_SLOTS).fill(null) };
  pushToTeam(game, team, ProtoDef.onEnterHeroSet, {
    memberHeros: memberHerosOf(game, team),
    selectBeginTime: game.now,
  });
}

/** A hero who is placed again leaves the former slot: a swap comes as two placements. */
export function select(game: Game, team: Team, choice: RequestOf<ProtoDef.onSelectHero>): void {
  const { rid, isHero, heroCode, grid } = choice;
  const pick = pickOf(team);
  if (isHero) {
    const member = team.members.find(member => member.rid === rid);
    if (!member || grid < 0 || grid >= PICK_SLOTS) refuse(Refusal.BadRequest);
    if (heroCode && !offeredBy(game, member).some(hero => hero.heroCode === heroCode)) refuse(Refusal.NoHero);
    const slots = pick.slots.map(slot => (slot?.heroId === heroCode ? null : slot));
    slots[grid] = heroCode ? { rid, heroId: heroCode } : null;
    if (slots.filter(slot => slot?.rid === rid).length > HEROES_PER_MEMBER) refuse(Refusal.BadRequest);
    pick.slots = slots;
  } else {
    if (heroCode && !totemOf(game, team, heroCode)) refuse(Refusal.BadRequest);
    pick.totemId = heroCode;
  }
  pushToTeam(game, team, ProtoDef.onSelectHero, choice);
}

export function cancelPick(game: Game, team: Team): void {
  team.pick = null;
  pushToTeam(game, team, ProtoDef.onCancelSelect, describe(game, team));
}

/** Brings a member who has come back into the running pick. */
export function pushPick(player: Player, team: Team): void {
  const { game } = player;
  const { begins, totemId, slots } = pickOf(team);
  player.push(ProtoDef.onReEnterTeam, {
    ...describe(game, team),
    ...countsOf(player),
    memberHeros: memberHerosOf(game, team),
    selectHeros: slots.flatMap((slot, grid) => (slot ? { heroCode: slot.heroId, belongRid: slot.rid, grid } : [])),
    selectedTotem: { totemId, level: totemOf(game, team, totemId)?.activeLv ?? 0 },
    selectBeginTime: begins,
  });
}

/** A victory pays the hired members, who then leave, and takes a rewarded clear from each player who has one. */
export function fightCopy(game: Game, team: Team): void {
  const { slots, totemId } = pickOf(team);
  const leader = leaderOf(game, team);
  const copy = tables.TeamCfg.get(team.copyId)!;
  const seats = slots.map((slot, index) => {
    const owner = game.find(slot?.rid ?? 0) ?? refuse(codes.SlotsEmpty);
    return seatOf(owner, findHero(owner, slot!.heroId), index);
  });
  const wages = wagesOf(leader, hiredCount(team));
  if (!canPay(leader, wages)) refuse(Refusal.TooPoor);
  const owners = team.members.map(({ rid }) => game.find(rid)!);
  const formation = { ...teamOf(owners, seats), totem: totemOf(game, team, totemId) };
  const battle = fight(leader, { type: BattleType.TEAM, formation, enemy: monstersOf(copy.monsterId) });

  const players = playersOf(game, team);
  const rewarded = players.filter(player => battle.isWon && !player.isComputer && countsOf(player).leftAwardTimes > 0);
  if (battle.isWon) {
    recordVictory(game, team);
    pay(leader, wages);
    todayOf(leader).hires += hiredCount(team);
    team.members = team.members.filter(({ isHire }) => !isHire);
    for (const player of players) progressOf(player).cleared = Math.max(progressOf(player).cleared, copy.id);
    for (const player of rewarded) todayOf(player).rewarded++;
  }
  team.pick = null;
  for (const member of team.members) member.isReady = member.isHire || game.find(member.rid)!.isComputer;
  for (const player of players.filter(({ isComputer }) => !isComputer)) {
    const { leftAwardTimes, maxCopyId } = countsOf(player);
    player.push(ProtoDef.onTeamFight, { ...describe(game, team), leftAwardTimes, maxCopyId });
    sendFight(player, battle, [RewardType.TeamCopy, rewarded.includes(player) ? copy.reward : []]);
  }
}
