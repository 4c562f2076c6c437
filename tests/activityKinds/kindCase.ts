import { ActivityCtrl } from '#app/controllers/ActivityCtrl';
import { ActivityData } from '#app/data/ActivityData';
import { command } from '../../server/game/commands';
import * as game from '../quietGame';

/** A row of the test of all kinds. Each other file of this folder has a list of them as its default export. */
export interface KindCase {
  activityId: number;
  /** The class of its page. */
  page: string;
  /** Starts on the open page: advances the activity, claims or buys, and checks what that gave. */
  play(): Promise<void>;
}

/** Opens an activity by the console command, and shows its tab. */
export async function showActivity(activityId: number): Promise<void> {
  if (!command(game.me(), `@activity ${activityId}`)) throw new Error('the console is off');
  await game.until(() => ActivityData.getActivityData(activityId) !== null);
  ActivityCtrl.openActViewByActId(activityId);
  await game.see('ActivityMainView');
  await game.pass(600);
}
