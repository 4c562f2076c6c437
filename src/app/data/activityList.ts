import { C } from '#core/config/C';
import { ConfigUtils } from '#core/config/ConfigUtils';
import type { BusinessActivity } from '#formats/messages/activities';
import type { Cfg } from '#formats/records';
import { ActOperationData } from './ActOperationData';

// What `ActivityData` holds, for code on which it depends itself.

/** The activities that the server has listed, by id. The next login's list replaces them. */
export const listedActivities = new Map<number, BusinessActivity>();

/** An activity's row in the tables, or that of its template. */
export function activityRow(activityId: number): Cfg<'BusActCfg'> | null {
  if (ActOperationData.getIsOperaAct(activityId)) return ActOperationData.getTemplateCfg(activityId);
  return C.BusActCfg[activityId] ?? null;
}

/** How an activity's tab looks. */
export function showTypeRow(activityId: number): Cfg<'BusActShowTypeCfg'> | null {
  const row = activityRow(activityId);
  return (row && ConfigUtils.getActShowTypeCfg(row.type, row.showType)) ?? null;
}
