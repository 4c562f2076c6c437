import type { Condition } from './records/forms';

/** Whether there is no group, or one whose every minimum is reached. A key that `reached` lacks is never met. */
export const meetsAny = (groups: readonly Condition[], reached: Condition): boolean =>
  !groups.length ||
  groups.some(group =>
    Object.entries(group).every(([key, least]) => (reached[key as keyof Condition] ?? -1) >= Number(least)),
  );
