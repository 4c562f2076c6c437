import type { Openings } from '.';

export default {
  SuperTaskGuardView: () => ({ type: 1 }),
  SuperTeamSweepView: () => ({ type: 1 }),
  ShengWuReset: () => ({ camp: 1, grade: 3 }),
  ShengWuPreview: () => ({ camp: 1, grade: 3 }),
  ShengqiTaskSelectView: () => ({ team: 1 }),
  ShengqiTaskGuardView: () => ({ id: 101 }),
} satisfies Openings;
