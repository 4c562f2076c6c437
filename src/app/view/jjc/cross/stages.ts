import { JJCCrossState, JJCCrossType, runningStateOf } from '#enums/arenas';

export const TEXT_OVER = 1091029;
const TEXT_SIGN_UP_ENDS = 1091040;
const TEXT_MELEE_BEGINS = 1091041;
const TEXT_RUNNING = 1091042;
const TEXT_BEGINS = 1091043;

/** What a stage's panel says up to a state, and the edge of the window to which it counts down. */
interface Step {
  until: JJCCrossState;
  text: number;
  window: JJCCrossType;
  edge: 'begin' | 'end';
  isRed?: boolean;
}

/** After its last step a stage is over. */
export type Stage = readonly Step[];

const waiting = (until: JJCCrossState, window: JJCCrossType, text = TEXT_BEGINS): Step => ({
  until,
  text,
  window,
  edge: 'begin',
});
const running = (window: JJCCrossType): Step => ({
  until: runningStateOf(window),
  text: TEXT_RUNNING,
  window,
  edge: 'end',
  isRed: true,
});

/** The melee, the diamond rounds and the king rounds. */
export const STAGES: readonly Stage[] = [
  [
    { until: JJCCrossState.APPLY_B, text: TEXT_SIGN_UP_ENDS, window: JJCCrossType.APPLY, edge: 'end' },
    waiting(JJCCrossState.APPLY_E, JJCCrossType.PREMATCH, TEXT_MELEE_BEGINS),
    running(JJCCrossType.PREMATCH),
  ],
  [waiting(JJCCrossState.PREMATCH_E, JJCCrossType.STONE_8_4), running(JJCCrossType.STONE_2_1)],
  [waiting(JJCCrossState.STONE_2_1_E, JJCCrossType.KING_8_4), running(JJCCrossType.KING_2_1)],
];
