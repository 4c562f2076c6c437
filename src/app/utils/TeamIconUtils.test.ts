import { expect, test } from 'vitest';
import { ChatData } from '#app/data/ChatData';
import { TeamCopyData } from '#app/data/TeamCopyData';
import type { AView } from '#core/base/AView';
import { R } from '#core/R';
import { ViewMgr } from '#core/view/ViewMgr';
import { clock, type Image, type Label, middleOf } from '#engine';
import { ETeamIconState } from '#enums/common';
import { EFuncType } from '#enums/EFuncType';
import { touch } from '../../../tests/stage';
import { TeamIconUtils } from './TeamIconUtils';

const { EMengDiGong, TeamMine } = EFuncType;
const memberInfos = [1, 2];
TeamCopyData.teamInfo = { leaderRid: 1, teamInfo: { copyId: 1, teamId: 1, memberInfos: memberInfos as never } };

test('each team mode has its own icon, which swings when the team is full', () => {
  const mine = TeamIconUtils.getTeamIcon(TeamMine);
  const dungeon = TeamIconUtils.getTeamIcon(EMengDiGong);
  expect(TeamIconUtils.getTeamIcon(EMengDiGong)).toBe(dungeon);
  expect([dungeon.y, mine.y]).toEqual([1334 - 605, 1334 - 605 - mine.width]);

  const picture = dungeon.childAt(0) as Image;
  const swings = () => {
    TeamIconUtils.updateIconState(EMengDiGong);
    clock.tick(120);
    return picture.rotation !== 0;
  };
  expect([TeamIconUtils.getIconState(EMengDiGong), swings()]).toEqual([ETeamIconState.InTeam, false]);
  memberInfos.push(3);
  expect(swings()).toBe(true);
  const caption = dungeon.childAt(1) as Label;
  // It is centred on the icon, which stands beside the stage's edge.
  expect(caption.width / 2).toBeLessThanOrEqual(R.app.stage.width - dungeon.x);
  memberInfos.pop();
  expect(swings()).toBe(false);
});

test('a team icon can be dragged, and the chat button still makes room for windows', () => {
  const icon = TeamIconUtils.getTeamIcon(EMengDiGong);
  clock.tick(1000);
  const { x, y } = middleOf(icon);
  touch.down(x, y);
  touch.move(100, 400);
  touch.up(100, 400);
  expect([icon.x, icon.y, ChatData.isIconMoved]).toEqual([44, 400, false]);
});

test("the team icon is hidden on the team's own screen and without a team", () => {
  expect([EMengDiGong, TeamMine].map(TeamIconUtils.getIconIsShow)).toEqual([true, false]);
  ViewMgr.view = { name: 'teamCopyView' } as AView;
  expect(TeamIconUtils.getIconIsShow(EMengDiGong)).toBe(false);
});
