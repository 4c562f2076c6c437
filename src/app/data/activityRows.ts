import { ActivityDefinition, type KindRow } from '#app/manager/activity/ActivityDefinition';
import { MoneyMgr } from '#app/manager/MoneyMgr';
import { rowsOf, type Table } from '#core/config/C';
import { type EActivityType, EActValueType } from '#enums/activity';
import { EActTaskStatus } from '#enums/activityGames';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import type { FishRiskTask } from '#formats/messages/activityGames';
import type { GItem } from '#formats/records';
import { ActivityData } from './ActivityData';
import { ActivityRedPoint } from './ActivityRedPoint';

/** Tells a pop-up its activity and period. The period is 1 when it is left out. */
export interface ActivityRef {
  actId: number;
  actNum?: number;
}

/** The rows of an activity and period in its kind's main table, or those that the server sent for a template. */
export const kindRows = <Row extends KindRow>(activityId: number, num = 1): Row[] =>
  ActivityData.getActConfigList<Row>(activityId, num) ?? [];

/** The same in one of a kind's further tables, which templates cannot replace. */
export const periodRows = <Row extends KindRow>(table: Table<Row>, activityId: number, num = 1): Row[] =>
  rowsOf(table).filter(row => row.busActId === activityId && row.num === num);

/** A row of the activity of a kind that is shown. The rows of a template are in no table. */
export function shownRow<Row extends KindRow>(kind: EActivityType, id: number): Row | undefined {
  const activityId = ActivityRedPoint.knownOf(kind);
  return activityId ? ActivityDefinition.getActCfgTableById<Row>(activityId)?.[id] : undefined;
}

/** A named setting of an activity; `fallback` when it is absent or 0. */
export function settingOf(activityId: number, key: EActValueType, fallback = 0): number {
  const value = ActivityData.getActCfgValue(activityId, key);
  return value > 0 ? value : fallback;
}

/** The price of a throw or a flip: one of the prop that the activity names. */
export const turnCost = (activityId: number, defaultProp: number): GItem => ({
  attr: RoleAttrEnum.Prop,
  id: settingOf(activityId, EActValueType.Param, defaultProp),
  num: 1,
});

export const canPayTurn = (activityId: number, defaultProp: number): boolean =>
  MoneyMgr.checkMoneyJSON(turnCost(activityId, defaultProp));

export const hasDoneTask = (tasks?: readonly FishRiskTask[]): boolean =>
  tasks?.some(({ rewardStatus }) => rewardStatus === EActTaskStatus.Done) ?? false;
