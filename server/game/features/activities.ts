import { ProtoDef } from '#enums/ProtoDef';
import type { BusinessActivity, MsgActivityNotice } from '#formats/messages/activities';
import { makeTemplates, tables } from '../../tables';
import { Refusal } from '../../tables/errors';
import { endActivities } from '../activityKind';
import { listedPeriods, openActivity } from '../activityPeriods';
import { withNumbers } from '../commands';
import type { Feature } from '../feature';
import type { Player } from '../Player';
import { refuse } from '../refuse';
import { startOfDay } from '../time/calendar';

/** The list that each player's client holds, from its request on. */
const sentLists = new WeakMap<Player, BusinessActivity[]>();

const kindKey = (activityId: number): string => String(tables.BusActCfg.get(activityId)!.type);

function listOf(player: Player): BusinessActivity[] {
  return listedPeriods(player).map(period => {
    const isRed = player.game.activityFlags.get(kindKey(period.activityId));
    return { ...period, hasRedPoint: period.startTime <= player.game.now && (isRed?.(player, period) ?? false) };
  });
}

function pushChanges(player: Player): void {
  const sent = sentLists.get(player);
  if (!sent || !player.connection) return;
  const list = listOf(player);
  sentLists.set(player, list);
  for (const { activityId } of sent)
    if (!list.some(each => each.activityId === activityId)) player.push(ProtoDef.CloseActivityResp, { activityId });
  for (const activity of list) {
    const { activityId, endTime, hasRedPoint } = activity;
    const before = sent.find(each => each.activityId === activityId);
    const isNew = before?.endTime !== endTime;
    if (isNew) player.push(ProtoDef.OpenActivityResp, { activity });
    else if (before.hasRedPoint !== hasRedPoint)
      player.push(ProtoDef.RedPointResp, { activityId, num: Number(hasRedPoint) });
  }
}

/** Today's regular events. Their rows give the times in seconds after midnight. */
function calendarOf({ game }: Player): MsgActivityNotice[] {
  const midnight = startOfDay(game.now);
  return [...tables.RegularActCfg.values()].map(({ id, readytime, starttime, endtime }) => ({
    id,
    readytime: midnight + readytime,
    starttime: midnight + starttime,
    endtime: midnight + endtime,
  }));
}

/** Opens one activity, all of a kind, or without a number all. */
function openByCommand(player: Player, wanted = 0): void {
  const rows = [...tables.BusActCfg.values()].filter(({ id, type }) => !wanted || [id, type].includes(wanted));
  if (!rows.length) refuse(Refusal.BadRequest);
  for (const { id } of rows) openActivity(player, id);
  pushChanges(player);
}

export default {
  commands: { activity: withNumbers(openByCommand) },
  answers: {
    [ProtoDef.LoadOpenActivitiesReq]: player => {
      const activities = listOf(player);
      sentLists.set(player, activities);
      return { activities };
    },
    [ProtoDef.ActivityTemplateReq]: () => ({ data: makeTemplates() }),
    [ProtoDef.ActivityNoticeDataResp]: player => ({ msgActivityNotice: calendarOf(player) }),
  },
  tick(game) {
    for (const player of game.everybody()) {
      if (player.isComputer) continue;
      endActivities(player);
      pushChanges(player);
    }
  },
} satisfies Feature;
