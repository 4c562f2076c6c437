/** What an arena's editor sets; also the `type` of the timed arena's formations. */
export enum EditorMode {
  Attack = 1,
  Defence = 2,
}

// --- Timed arena ---------------------------------------------------------------------------

export const TIMED_FREE_FIGHTS_SETTING = 109413;
/** The row of `PvpCostCfg` that names the ticket. */
export const TIMED_COST_ROW = 2;

// --- Cross-server arena --------------------------------------------------------------------

export const SIGN_UP_LEVEL_SETTING = 109213;
export const DEFAULT_SIGN_UP_LEVEL = 55;
export const CROSS_TEAMS = 3;
export const DIAMOND_GROUPS = 8;

/** The `type` of a three-team formation in messages. */
export enum CrossFormation {
  Defence = 0,
  Attack = 1,
}

/** The windows of a season: sign-up, melee, three diamond rounds, three king rounds. */
export enum JJCCrossType {
  APPLY = 1,
  PREMATCH,
  STONE_8_4,
  STONE_4_2,
  STONE_2_1,
  KING_8_4,
  KING_4_2,
  KING_2_1,
}

/** Window k is running in state 2k - 1 (`_B`) and has ended in state 2k (`_E`). Any other value: no tournament. */
export enum JJCCrossState {
  APPLY_B = 1,
  APPLY_E,
  PREMATCH_B,
  PREMATCH_E,
  STONE_8_4_B,
  STONE_8_4_E,
  STONE_4_2_B,
  STONE_4_2_E,
  STONE_2_1_B,
  STONE_2_1_E,
  KING_8_4_B,
  KING_8_4_E,
  KING_4_2_B,
  KING_4_2_E,
  KING_2_1_B,
  KING_2_1_E,
}

export const runningStateOf = (window: JJCCrossType): JJCCrossState => 2 * window - 1;

export enum BracketKind {
  Diamond = 1,
  King = 2,
}

/** Round of eight, semi-finals and final. */
export const ROUNDS_OF: Record<BracketKind, readonly JJCCrossType[]> = {
  [BracketKind.Diamond]: [JJCCrossType.STONE_8_4, JJCCrossType.STONE_4_2, JJCCrossType.STONE_2_1],
  [BracketKind.King]: [JJCCrossType.KING_8_4, JJCCrossType.KING_4_2, JJCCrossType.KING_2_1],
};

/** `type` of `ArenaTypeRewardCfg`. The row's `subType` is the place in the bracket: 8, 4, 2 or 1. */
export enum BracketReward {
  Promotion = 1,
  Diamond = 2,
  King = 3,
}

/** The winner of a match, by the winners of its fights: a draw goes to `b`. 0 before it is fought. */
export function winnerOf({ a, b, win = [] }: { a: number; b: number; win?: readonly number[] }): number {
  if (!win.length) return 0;
  return 2 * win.filter(rid => rid === a).length > win.length ? a : b;
}
