/** Body proportions of each job: breadth of shoulders and hips, thickness of limbs. Index: job number - 1. */
const PROPORTIONS: readonly { breadth: number; limbs: number }[] = [
  { breadth: 1.1, limbs: 1 },
  { breadth: 1.34, limbs: 1.25 },
  { breadth: 0.96, limbs: 1 },
  { breadth: 0.95, limbs: 1 },
  { breadth: 0.92, limbs: 1 },
];
/** Job number of the guards, who wear the heaviest armour. */
export const GUARD_JOB = 2;
export const proportionsOf = (job: number) => PROPORTIONS[job - 1];
