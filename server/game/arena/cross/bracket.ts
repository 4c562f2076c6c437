import { winnerOf } from '#enums/arenas';
import type { AthletePairsInfo } from '#formats/messages/crossArena';
import { CROSS_ARENA } from '../../../tables/rules';
import { fightTeams, type Side } from './entrants';

/** The rounds whose pairs are known, from the round of eight on. */
export type Bracket = AthletePairsInfo[][];

/** The seeds of each first-round pair: the two best can meet in the final only. */
const PAIRED_SEEDS = [0, 7, 3, 4, 1, 6, 2, 5];

const pairsOf = (rids: readonly number[]): AthletePairsInfo[] =>
  Array.from({ length: rids.length / 2 }, (_, i) => ({ a: rids[2 * i], b: rids[2 * i + 1], win: [], reportId: [] }));

/** `seeds` are role ids, the best first. With fewer than eight, the best have no opponent in the first round. */
export const newBracket = (seeds: readonly number[]): Bracket => [pairsOf(PAIRED_SEEDS.map(i => seeds[i] ?? 0))];

export const playersOf = ([first = []]: Bracket): number[] => first.flatMap(({ a, b }) => [a, b]).filter(Boolean);

/** Fights the last round, each match until one side has won twice, and pairs its winners. */
export function playRound(bracket: Bracket, sideOf: (rid: number) => Side): void {
  const round = bracket.at(-1)!;
  for (const pair of round) {
    if (pair.b) playMatch(pair, sideOf(pair.a), sideOf(pair.b));
    else pair.win.push(pair.a);
  }
  if (round.length > 1) bracket.push(pairsOf(round.map(winnerOf)));
}

function playMatch({ a, b, win, reportId }: AthletePairsInfo, left: Side, right: Side): void {
  const hasWon = (rid: number) => win.filter(winner => winner === rid).length === CROSS_ARENA.wins;
  while (!hasWon(a) && !hasWon(b)) {
    const outcome = fightTeams(left, right, win.length);
    win.push(outcome.winner);
    reportId.push(outcome.reportId);
  }
}

/** Everybody in a finished bracket with their place (1, 2, 4 or 8), the best first. */
export function placesOf(bracket: Bracket): { rid: number; place: number }[] {
  const wins = (rid: number) => bracket.flat().filter(pair => winnerOf(pair) === rid).length;
  return playersOf(bracket)
    .map(rid => ({ rid, place: CROSS_ARENA.bracketSize / 2 ** wins(rid) }))
    .sort((a, b) => a.place - b.place);
}
