import { getHeroCfgByGroupId } from '#app/data/hero/cards';
import { C } from '#core/config/C';
import { L } from '#core/config/L';
import { TimeUtils } from '#core/utils/TimeUtils';
import type { Cfg } from '#formats/records';

const TEXT_ENDED = 1190009;
const TEXT_TIME_LEFT = 1190010;

/** The text of the countdown to the end of a period. */
export const formatTimeLeft = (seconds: number): string =>
  seconds > 0 ? L.getLanFM(TEXT_TIME_LEFT, TimeUtils.format(seconds)) : L.getLan(TEXT_ENDED);

/** The hero card that gives a boss its look and its skills: that of the first monster of its group. */
export const bossCardOf = (bossId: number): Cfg<'HeroCfg'> | undefined =>
  getHeroCfgByGroupId(C.BossCfg[bossId]?.bossId ?? 0, -1);
