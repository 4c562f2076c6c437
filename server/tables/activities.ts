import { EActTimeType } from '#enums/activity';
import { EEvent } from '#enums/event/EEvent';
import { DAY, HOUR } from '#enums/time';
import { diamonds, prop } from './give';
import { Item } from './items';
import { QUESTION_COUNT, quizPrize } from './luckyQuiz';
import type { Seed, Seeds } from './seeds';
import { BOSS_RHYTHM } from './worldBoss';

/** In hours after midnight. */
const BOSS_OPENINGS = Array.from({ length: DAY / BOSS_RHYTHM.every }, (_, i) => (i * BOSS_RHYTHM.every) / HOUR);

/** An event of every day. Its times are in seconds after midnight, and it is announced an hour ahead. */
function daily(
  id: number,
  { hours: [start, end], ...row }: Seed<'RegularActCfg'> & { name: string; hours: [number, number] },
): Seed<'RegularActCfg'> {
  return {
    id,
    namedesc: row.name,
    readytime: (start - 1) * HOUR,
    starttime: start * HOUR,
    endtime: end * HOUR,
    ...row,
  };
}

export default {
  BusActCfg: [
    // The client shows coupon cards only while the list holds an activity. This one has no kind and no button.
    {
      id: 6_999_999,
      name: '常驻活动',
      time: { type: EActTimeType.Repeating, days: 365 },
      value: [],
    },
  ],
  RegularActCfg: [
    daily(1, {
      name: '幸运问答',
      icon: 'wheel.png',
      hours: [12, 12.1],
      getPath: Number(EEvent.LuckyQueOpen),
      desc: '每天中午开始答题，猜中越多，奖励越丰厚。',
      // The row has room for two.
      reward: quizPrize(QUESTION_COUNT).slice(0, 2),
    }),
    ...BOSS_OPENINGS.map((start, i) =>
      daily(2 + i, {
        name: '世界首领',
        icon: 'swords.png',
        hours: [start, start + BOSS_RHYTHM.open / HOUR],
        getPath: Number(EEvent.WBossMain),
        desc: '与全服玩家一起讨伐首领，按伤害排名发放奖励。',
        reward: [diamonds(200), prop(Item.BreakStone, 200)],
      }),
    ),
  ],
} satisfies Seeds;
