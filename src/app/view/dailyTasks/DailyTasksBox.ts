import { DailyTasksItem } from './DailyTasksItem';

/** The panel of the all-done task: a row with a scene of its own. */
export class DailyTasksBox extends DailyTasksItem {}
