import { R } from '#core/R';
import type { Node } from '#engine';
import { winnerOf } from '#enums/arenas';
import { EEvent } from '#enums/event/EEvent';
import type { AthleteInfo, AthletePairsInfo } from '#formats/messages/crossArena';

/** Where a match's record was opened. */
export enum MatchSource {
  PairCard = 1,
  Bracket = 2,
}

export interface Match {
  /** Undefined for an empty place. */
  left?: AthleteInfo;
  right?: AthleteInfo;
  pairsInfo: AthletePairsInfo;
  type: MatchSource;
}

export function openMatch(users: readonly AthleteInfo[], pairsInfo: AthletePairsInfo, type: MatchSource): void {
  const [left, right] = [pairsInfo.a, pairsInfo.b].map(id => users.find(({ rid }) => rid === id));
  R.notifyView(EEvent.jjc_cross_recod, { left, right, pairsInfo, type });
}

/** Lights the path of a match's winner, and lets its button be tapped. Returns the winner, or 0. */
export function showResult(pair: AthletePairsInfo | undefined, button: Node, pathA: Node, pathB: Node): number {
  const winner = pair ? winnerOf(pair) : 0;
  button.gray = !winner;
  button.mouseEnabled = winner !== 0;
  pathA.visible = winner !== 0 && winner === pair?.a;
  pathB.visible = winner !== 0 && winner === pair?.b;
  return winner;
}
