import { expect, test, vi } from 'vitest';
import { RoleData } from '#app/data/RoleData';
import { ReportType, SDKUtils } from '#client/native/SDKUtils';
import { setLevel } from '../server/game/features/purse';
import { roleOf } from '../server/game/role';
import * as game from './quietGame';

game.useGame();

test('the top bar shows what changed while the connection was down, and only a login is reported as one', async () => {
  const report = vi.spyOn(SDKUtils, 'sendReportInfo');
  const logins = () => report.mock.calls.filter(([type]) => type === ReportType.Login).length;
  const player = game.me();
  player.connection!.drop();
  setLevel(player, 104);
  roleOf(player).nick = '归来的人';
  await game.until(() => RoleData.level === 104);
  await game.closeViews();
  expect([game.sees('归来的人'), game.sees('104'), logins()]).toEqual([true, true, 0]);
  await game.enterAs(player.record.openId);
  expect(logins()).toBe(1);
});
