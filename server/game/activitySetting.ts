import type { EActValueType } from '#enums/activity';
import { tables } from '../tables';

/** A named setting of an activity, or 0. */
export function activitySetting(activityId: number, key: EActValueType): number {
  const settings = tables.BusActCfg.get(activityId)?.value ?? [];
  return settings.find(setting => key in setting)?.[key] ?? 0;
}
