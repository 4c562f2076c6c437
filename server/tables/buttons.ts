import { EAcButtonPos as Slot } from '#enums/activity';
import { EFuncType as F } from '#enums/EFuncType';
import { levelOfFunction } from './functions';
import type { Seed, Seeds } from './seeds';

/** The buttons that open the activity window for running activities. */
export enum ActivityButton {
  Goals = 801,
  Gifts = 802,
  Games = 803,
}

/** The client looks for the pass's activity under the id of its function. */
export const CARNIVAL_BUTTON: number = F.CrazyMoon;

/** They have no function that would give them a level. */
const ACTIVITY_LEVELS: Record<number, number | undefined> = {
  [ActivityButton.Goals]: 5,
  [ActivityButton.Gifts]: 10,
  [ActivityButton.Games]: 20,
};

type Button = [id: number, name: string, icon: string, ...functions: F[]];

/**
 * The buttons, each list in the order in which it is seen. One with several functions opens them as tabs.
 * Ids 6, 7, 13 and 14 are known to code.
 */
const LISTS: [Slot, Button[]][] = [
  [
    Slot.Left,
    [
      [601, '邀请', 'chat', F.InvateShare],
      [201, '排行', 'cup', F.Rank],
      [202, '录像馆', 'book', F.VideoStudio],
      [203, '攻略', 'potion', F.Stronger],
      [204, '成就', 'crown', F.Achievement],
      [205, '好友', 'friends', F.Friend_Parent],
      [206, '邮件', 'mail', F.Mail],
      [207, '任务', 'quest', F.DailyTasks],
      [13, '更多', 'bag', F.More],
    ],
  ],
  [
    Slot.Right,
    [
      [301, '七日礼', 'chest', F.SevenLogin],
      [302, '训练营', 'banner', F.BootCamp],
      // Third, so that the flag beside it stands below the rows at the top: the second opens after the camp.
      [6, '首充礼', 'gift', F.FirstCharge],
      [ActivityButton.Games, '奇遇', 'shard'],
    ],
  ],
  [Slot.Top, [[401, '活动预告', 'scroll', F.ActivityNotice]]],
  [
    Slot.Top2,
    [
      [ActivityButton.Goals, '精彩活动', 'helm'],
      [7, '充值', 'gem', F.Charge, F.Vip, F.VipTask, F.PrivilegeMall],
      [503, '福利', 'egg', F.MoonCard, F.GoldMoon, F.GroupGift],
      [501, '幸运问答', 'wheel', F.LuckyQue],
      [502, '签到', 'calendar', F.Sign],
    ],
  ],
  [
    Slot.Top2Two,
    [
      [712, '七日目标', 'target', F.QiriTarget],
      [ActivityButton.Gifts, '超值礼包', 'shop'],
      [713, '暗影行者', 'hood', F.DarkWalk],
      [CARNIVAL_BUTTON, '狂欢月', 'carnival', F.CrazyMoon],
      [602, '惊喜礼包', 'spark', F.TriggerGift],
      [701, '基金', 'coin', F.Fund],
    ],
  ],
  [Slot.BattleTop, [[603, 'VIP礼', 'key', F.Vip_Act]]],
  [
    Slot.BattleRight,
    [
      [604, '成就', 'crown', F.Achievement],
      [605, '排行', 'cup', F.Rank],
    ],
  ],
];

/** In these lists the highest order comes first. */
const DESCENDING = [Slot.Left, Slot.Top2, Slot.Top2Two, Slot.Top2Three, Slot.BattleTop];

/** Where nobody can pay, this button leads to the VIP tabs only, and shows its second face. */
const CHARGE = 7;

const rows = LISTS.flatMap(([pos, buttons]) =>
  buttons.map(([id, name, icon, ...funId], i): Seed<'MainUiBtnTempalte'> => {
    const order = DESCENDING.includes(pos) ? buttons.length - i : i + 1;
    return {
      id,
      pos,
      name,
      btn: `${icon}.png`,
      name1: id === CHARGE ? 'VIP' : name,
      btn2: id === CHARGE ? 'crown.png' : `${icon}.png`,
      order,
      // The sign-in exists only as a tab.
      solo: Number(funId.length !== 1 || funId.includes(F.Sign)),
      funId,
      showLv: ACTIVITY_LEVELS[id] ?? Math.min(...funId.map(levelOfFunction)),
    };
  }),
);

const buttons: Seeds = { MainUiBtnTempalte: rows };

export default buttons;
