import { VipTaskBoard } from './VipTaskBoard';

/** The VIP tasks as a tab of the activity window. */
export class VipTaskPage extends VipTaskBoard {}
