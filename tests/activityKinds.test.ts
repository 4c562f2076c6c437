import { expect, test } from 'vitest';
import { ActivityData } from '#app/data/ActivityData';
import { TimeUtils } from '#core/utils/TimeUtils';
import { tables } from '../server/tables';
import { type KindCase, showActivity } from './activityKinds/kindCase';
import * as game from './quietGame';

game.useGame();

const files = import.meta.glob('./activityKinds/*.ts', { eager: true }) as Record<string, { default?: KindCase[] }>;
const cases = Object.values(files).flatMap(file => file.default ?? []);

for (const { activityId, page, play, afterEnd } of cases)
  test(`${activityId} ${page} opens, pays, and ends on time`, async () => {
    await showActivity(activityId);
    await game.see(page);
    await play();

    await game.closeViews();
    await showActivity(activityId);
    const { endTime } = ActivityData.getActivityData(activityId)!;
    await game.skipTime(endTime - TimeUtils.getServerTime() - 3);
    await game.see(page);
    await game.pass(6000);
    // Nothing requests the data of an ended activity at midnight.
    expect(game.toasts).not.toContain('活动已结束');
    expect(ActivityData.getActivityData(activityId)?.endTime).not.toBe(endTime);
    // One that begins again at once may keep its page.
    if (afterEnd) await afterEnd();
    else if (!ActivityData.getActivityData(activityId)) expect(game.sees(page)).toBe(false);
  });

test('every activity with a tab has a row here', () => {
  const withTab = [...tables.BusActShowTypeCfg.values()].filter(({ btn }) => btn.startsWith('act_tabIcon_'));
  expect(withTab.map(({ id }) => id).sort()).toEqual(cases.map(({ activityId }) => activityId).sort());
});
