import { type EActivityType, EActRedType, EActTimeType, EActValueType } from '#enums/activity';
import type { Cfg, GItem, TableName } from '#formats/records';
import { ActivityButton } from './buttons';
import { diamonds, gold } from './give';
import type { Seed, Seeds } from './seeds';
import { textId } from './textIds';

/** The tables whose rows belong to an activity and a period. */
export type KindTable = { [T in TableName]: Cfg<T> extends { busActId: number; num: number } ? T : never }[TableName];

/** One week of every four, counted from the role's creation. */
const inWeek = (week: number) => ({ type: EActTimeType.Repeating, days: 7, firstDay: 7 * (week - 1), every: 28 });
const everyDays = (days: number) => ({ type: EActTimeType.Repeating, days });
const firstDays = (days: number) => ({ type: EActTimeType.FromCreation, days });

type Entry = [id: number, name: string, time: object];

/**
 * When each activity runs, under its button and in the order of the tabs. An id is its kind, then three digits. Lower ids
 * are those of templates.
 */
const CALENDAR: Record<ActivityButton, Entry[]> = {
  [ActivityButton.Goals]: [
    [6002001, '冲级有礼', firstDays(60)],
    [6001001, '登录有礼', everyDays(14)],
    [6007001, '营地集结', inWeek(1)],
    [6205001, '累计登录', inWeek(1)],
    [6220001, '升星有礼', inWeek(1)],
    [6004001, '召唤盛典', inWeek(1)],
    [6017001, '幸运英雄', inWeek(2)],
    [6005001, '命定之约', inWeek(2)],
    [6009001, '许愿狂欢', inWeek(2)],
    [6203001, '悬赏达人', inWeek(2)],
    [6006001, '虚空回响', inWeek(3)],
    [6204001, '英雄熔炼', inWeek(3)],
    [6208001, '远征先锋', inWeek(3)],
    [6201001, '勇者积分', inWeek(4)],
    [6230001, '竞技之星', inWeek(4)],
    [501, '归营有礼', inWeek(4)],
  ],
  [ActivityButton.Gifts]: [
    [6207001, '每日礼包', everyDays(28)],
    [6101001, '每周礼包', everyDays(7)],
    [6014001, '累充好礼', inWeek(1)],
    [6003001, '限时礼包', inWeek(1)],
    [6101002, '召唤礼包', inWeek(2)],
    [6013001, '每日累充', inWeek(2)],
    [6254001, '私人定制', inWeek(3)],
    [6254002, '养成定制', inWeek(3)],
    [6105001, '天天豪礼', inWeek(3)],
    [6240001, '沼地钱庄', inWeek(4)],
    [6003002, '月光宝匣', inWeek(4)],
  ],
  [ActivityButton.Games]: [
    [6222001, '深海寻宝', inWeek(1)],
    [6018001, '掉落兑换', inWeek(1)],
    [6011001, '活动商店', inWeek(1)],
    [6210001, '魔王来袭', inWeek(2)],
    [6202001, '矮人锻炉', inWeek(2)],
    [6223001, '幸运寻宝', inWeek(3)],
    [6010001, '节日兑换', inWeek(3)],
    [6011002, '神秘商人', inWeek(3)],
    [6209001, '幸运抽奖', inWeek(4)],
    [6012001, '圣殿祭献', inWeek(4)],
  ],
};

export const kindOf = (activityId: number): number => Math.floor(activityId / 1000);

interface Details {
  /** The description in its header. */
  text: string;
  /** Further named settings. A text stands for its id. */
  values?: Record<string, number | string>;
  red?: EActRedType;
  /** The coin bar. */
  coins?: GItem[];
  /** The `UIType` that chooses among the kind's screens. */
  layout?: number;
  /** The file of its header, where that has another name. */
  header?: string;
  /** It exists only where players can pay. */
  needsPayments?: boolean;
  /** For a template: its kind and serial, which its id does not tell. */
  template?: { type: EActivityType; showType: number };
}

/** Rows of an activity's only period. Unless they bring their own, they get the ids 101, 102… (201… for a kind's second). */
export function periodRows<T extends KindTable>(activityId: number, table: T, rows: readonly Seed<T>[]): Seeds {
  const first = (activityId % 1000) * 100 + 1;
  return { [table]: rows.map((row, i) => ({ id: first + i, busActId: activityId, num: 1, ...row })) };
}

/**
 * An activity of the calendar, with its rows in its kind's table. Its header is `act_bg_<kind>_<serial>.jpg`, and its
 * tab icon `act_tabIcon_<id>.png`.
 */
export function activity<T extends KindTable>(id: number, details: Details, table: T, rows: readonly Seed<T>[]): Seeds {
  const { text, values, red = EActRedType.Logic, coins = [gold(0), diamonds(0)], layout = 0, needsPayments } = details;
  const place = Object.entries(CALENDAR).find(([, entries]) => entries.some(([each]) => each === id));
  if (!place) throw new Error(`activity ${id} is not in the calendar`);
  const [button, entries] = place;
  const order = entries.findIndex(([each]) => each === id);
  const [, name, time] = entries[order];
  const { type, showType } = details.template ?? { type: kindOf(id), showType: id % 1000 };
  const value = Object.entries({ [EActValueType.LangId]: text, ...values }).map(([key, setting]) => ({
    [key]: typeof setting === 'string' ? textId(setting) : setting,
  }));
  const isPurAct = needsPayments ? 1 : 0;
  return {
    BusActCfg: [
      { id, name, type, red, time, value, showType, funType: Number(button), order, isPurAct, resBar: coins },
    ],
    BusActShowTypeCfg: [
      {
        id,
        type,
        showType,
        UIType: layout,
        bg: details.header ?? `act_bg_${type}_${showType}.jpg`,
        btn: `act_tabIcon_${id}.png`,
      },
    ],
    ...periodRows(id, table, rows),
  };
}
