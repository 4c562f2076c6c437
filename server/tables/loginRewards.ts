import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { DARK_WALK_FINAL, DARK_WALKER, DarkWalkMission, SIGN_ROUND_DAYS } from '#enums/tasks';
import type { GItem } from '#formats/records';
import { stageName } from '#formats/stage';
import achievements from './achievements';
import { campaign } from './campaign';
import { diamonds, gold, hero, prop } from './give';
import { afterStage, bright, finishing, guideRows, point, talk } from './guideRows';
import { FRAME_ITEMS, HEAD_ITEMS } from './heads';
import { roster } from './heroes';
import { Item } from './items';
import { HONOURS } from './rules';
import type { Seed, Seeds } from './seeds';

// --- The sign-in ---------------------------------------------------------------------------------

/** The rewards of a row of five days; `n` counts the rows from 1. */
const signRow = (n: number): GItem[] => [
  diamonds(30 + 10 * n),
  gold(30_000 * n),
  prop(Item.Spirit, 5000 * n),
  n % 2 ? prop(Item.BreakStone, 50 * n) : prop(Item.LuckCoin, n),
  prop(Item.HighTicket, Math.ceil(n / 2)),
];

const SIGN_PRIZES: Record<number, GItem | undefined> = {
  [HONOURS.signInFrameDay]: prop(FRAME_ITEMS.signIn),
  [HONOURS.signInHeadDay]: prop(HEAD_ITEMS.signIn),
  30: prop(Item.VoidCrystal, 2),
};

const signIn: Seeds = {
  SignInCfg: Array.from({ length: SIGN_ROUND_DAYS }, (_, i) => ({
    id: i + 1,
    round: 1,
    rewards: [SIGN_PRIZES[i + 1] ?? signRow(Math.floor(i / 5) + 1)[i % 5]],
  })),
};

const signGuide = guideRows('Sign', { sort: 203, ...afterStage(2, 3), end: 20, funType: EFuncType.Sign }, [
  talk(0, '旅店老板给常客备了礼物，每天来签个到就能领。'),
  point(5),
  finishing(point(10, '点一下，领取今天的礼物。')),
  bright(point(15)),
  point(25, '明天记得再来！想继续前进，就去“战役”。'),
]);

// --- The seven-day login -------------------------------------------------------------------------

function heroDay(name: string): Seed<'SevenDaysLoadingCfg'> {
  const { id, place } = roster.find(each => each.name === name)!;
  return { name: `五星${name}`, reward: [hero(id * 100 + 5)], showModel: 1, modelId: place };
}

const LOGIN_DAYS: Seed<'SevenDaysLoadingCfg'>[] = [
  { name: '钻石', reward: [diamonds(200), gold(50_000)] },
  heroDay('月镰'),
  {
    name: '养成礼包',
    reward: [prop(Item.Spirit, 30_000), prop(Item.BreakStone, 200), gold(200_000), prop(Item.CommonTicket, 10)],
  },
  { name: '召唤券', reward: [prop(Item.HighTicket, 10)] },
  { name: '幸运币', reward: [prop(Item.LuckCoin, 10), gold(300_000)] },
  { name: '钻石宝箱', reward: [diamonds(600), prop(Item.BreakStone, 300)] },
  heroDay('昼王'),
];

const sevenLogin: Seeds = { SevenDaysLoadingCfg: LOGIN_DAYS.map((row, i) => ({ id: i + 1, days: i + 1, ...row })) };

// --- The dark walker -----------------------------------------------------------------------------

const { stage, loginDay, achievement } = DarkWalkMission;
const { desc, reward } = achievements.AchieveCfg.find(({ id }) => id === achievement)!;

/** Each mission shows the reward of the feature that it leads to. */
const MISSIONS: [desc: string, show: Seed<'DarkActCfg'>['show'], ...jumps: EEvent[]][] = [
  [
    `通关战役${stageName(stage)}`,
    campaign.CustomrRewardCfg!.find(row => row.id === stage)!.reward,
    EEvent.HangUpView,
    EEvent.HangUpReward,
  ],
  [`累计登录${loginDay}天`, LOGIN_DAYS[loginDay - 1].reward, EEvent.SevenLoginViewOpen],
  [`成就：${desc}`, reward, EEvent.HangUpView, EEvent.AchievementView],
];

const darkWalker: Seeds = {
  DarkActCfg: [
    ...MISSIONS.map(([desc, show, ...jumps], i) => ({
      id: i + 1,
      type: i + 1,
      desc,
      show,
      getPath: jumps.map(Number),
    })),
    { id: DARK_WALK_FINAL, type: DARK_WALK_FINAL, desc: '完成全部委托', show: [hero(DARK_WALKER)] },
  ],
};

export default [signIn, signGuide, sevenLogin, darkWalker];
