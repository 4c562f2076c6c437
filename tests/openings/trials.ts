import { SuperTaskData } from '#app/data/SuperTaskData';
import { ALL_CAMPS } from '#enums/camps';
import { WEEKDAYS } from '#enums/trials';
import type { Openings } from '.';

/** The screen below has asked for the schedule. */
function openAllCamps(): void {
  SuperTaskData.sqThisWeek = WEEKDAYS.map(week => ({ week, type: ALL_CAMPS }));
}

export default {
  SuperTaskGuardView: () => ({ type: 1 }),
  SuperTeamSweepView: () => ({ type: 1 }),
  ShengWuReset: () => ({ camp: 1, grade: 3 }),
  ShengWuPreview: () => ({ camp: 1, grade: 3 }),
  ShengqiTaskSelectView() {
    openAllCamps();
    return { team: 1 };
  },
  ShengqiTaskGuardView() {
    openAllCamps();
    return { id: 101 };
  },
} satisfies Openings;
