import { expect } from 'vitest';
import { ViewMgr } from '#core/view/ViewMgr';
import { BattleType } from '#enums/battle';
import { EFuncType } from '#enums/EFuncType';
import { mailboxOf } from '../../server/game/mail';
import { PlayerAction, recordAction, recordFight } from '../../server/game/playerActions';
import { RANK_MAIL } from '../../server/tables/activityGoals';
import { arenaTickets, fiveStar, fiveStarCard, tickets } from '../../server/tables/activityGoods';
import { hero } from '../../server/tables/give';
import { roster } from '../../server/tables/heroes';
import * as game from '../quietGame';
import { expectClaim, type KindCase, mailedBy, showActivity } from './kindCase';

interface Counted {
  activityId: number;
  page: string;
  name: string;
  act(): unknown;
  /** How many rewards that brings, and what the page then shows, in this order. */
  mails: number;
  shows: string[];
}

const did = (action: PlayerAction, facts: Parameters<typeof recordAction>[2]) => recordAction(game.me(), action, facts);

function emberCard(star: number): number {
  return roster.find(({ camp, rarity }) => camp === 1 && rarity === Math.min(star, 5))!.id * 100 + star;
}

async function summonTen(): Promise<void> {
  await game.giveGoods(tickets(10));
  await game.closeViews();
  await game.openFunction(EFuncType.FZ_ZhaoHuan);
  await game.tap('btn_ten');
  await game.pass(8000);
}

const COUNTED: Counted[] = [
  {
    activityId: 6007001,
    page: 'HeroMiracleView',
    name: '营地集结',
    act: () =>
      game.giveGoods(
        hero(emberCard(3), 5),
        hero(emberCard(4), 3),
        hero(emberCard(5), 2),
        hero(emberCard(6)),
        fiveStar('月镰'),
      ),
    mails: 5,
    shows: ['轮次进度：1 / 3', '0 / 4', '获得5名暮影3星英雄', '1 / 2'],
  },
  {
    activityId: 6004001,
    page: 'SeniorSummonView',
    name: '召唤盛典',
    act: summonTen,
    mails: 1,
    shows: ['轮次进度：1 / 3', '高级召唤30次', '10/30'],
  },
  {
    activityId: 6006001,
    page: 'VoidSummonView',
    name: '虚空回响',
    act: () => did(PlayerAction.Summon, { amount: 44, detail: EFuncType.FZ_XKSummon }),
    mails: 6,
    shows: ['轮次进度：2 / 3', '虚空召唤8次', '4 / 8'],
  },
  {
    activityId: 6005001,
    page: 'HeroSummonView',
    name: '命定之约',
    act: () => game.giveGoods(hero(fiveStarCard('烬羽'), 3), fiveStar('月镰')),
    mails: 2,
    shows: ['每获得一名烬羽、潮音、石楠或晴翼，都有额外奖励。', '已获得：2/2', '已获得：0/2'],
  },
  {
    activityId: 6204001,
    page: 'ComposeHeroView',
    name: '英雄熔炼',
    act: () => [6, 7, 7].map(star => did(PlayerAction.HeroStarUp, { detail: star, id: emberCard(star) })),
    mails: 2,
    shows: ['已完成：0/3', '已完成：1/3', '将英雄觉醒至7星', '已完成：1/1'],
  },
  {
    activityId: 6009001,
    page: 'RotaryActivityView',
    name: '许愿狂欢',
    act: () => did(PlayerAction.Wish, { amount: 25 }),
    mails: 2,
    shows: ['轮次进度：1/3', '25/50', '25/100', '25/10'],
  },
  {
    activityId: 6203001,
    page: 'RewardOfferView',
    name: '悬赏达人',
    act: () => [5, 5, 5, 3].map(detail => did(PlayerAction.Bounty, { detail })),
    mails: 1,
    shows: ['完成所有任务', '1 / 4', '完成3星悬赏任务6次', '1 / 6', '2 / 2'],
  },
  {
    activityId: 6208001,
    page: 'ExpeditionView',
    name: '远征先锋',
    act: () => [1, 2].map(detail => did(PlayerAction.ExpeditionStage, { detail, id: 5 })),
    mails: 2,
    shows: ['2 / 5', '简单难度第15层通关1次', '0 / 1'],
  },
  {
    activityId: 6201001,
    page: 'IntegralActivityView',
    name: '勇者积分',
    act: () => recordFight(game.me(), BattleType.ARENA_DEFENCE1, true, 6),
    mails: 1,
    shows: ['1 / 7', '天梯赛积分30', '12 / 30'],
  },
];

function counted({ activityId, page, name, act, mails, shows }: Counted): KindCase {
  return {
    activityId,
    page,
    async play() {
      await act();
      await game.closeViews();
      await showActivity(activityId);
      const texts = game.texts(page);
      expect(mailedBy(name)).toHaveLength(mails);
      expect([...new Set(texts.filter(text => shows.includes(text)))], texts.join('|')).toEqual(shows);
    },
  };
}

export default [
  ...COUNTED.map(counted),
  {
    activityId: 6220001,
    page: 'HeroUpActView',
    async play() {
      did(PlayerAction.HeroStarUp, { detail: 6, id: emberCard(6) });
      await expectClaim('领取', tickets(2));
      await expectClaim('领取', tickets(4));
      expect(game.sees('领取')).toBe(false);
    },
  },
  {
    activityId: 6017001,
    page: 'LuckyActivityView',
    async play() {
      expect(game.findAll('HeroIcon', 'heroList')).toHaveLength(4);
      const chat = await game.see('chatBtn');
      const besideHeader = chat.x;
      await game.tap('前往召唤');
      await game.see('levelUp', 'MatrixView');
      // Left there, it would cover the summon's buttons.
      expect(chat.x).toBeGreaterThan(besideHeader);
      await game.tap('btn_odds');
      await game.see(/幸运英雄.*50%/);
      for (const below of ['MatrixView', 'ActivityMainView']) {
        await game.pass(1000);
        ViewMgr.history();
        await game.until(() => game.topView() === below);
      }
      expect(chat.x).toBe(besideHeader);
    },
  },
  {
    activityId: 6230001,
    page: 'ActView6230',
    async play() {
      expect(game.sees('前往')).toBe(true);
      recordFight(game.me(), BattleType.ARENA_DEFENCE1, false, 60);
      await expectClaim('领取', arenaTickets(1));
      await game.tap('详细排行');
      await game.see('60', 'ownRow');
      expect(game.textOf('lbl_name1')).toBe(game.textOf('lbl_name', 'ownRow'));
      game.tapAt({ x: 4, y: 4 });
      await game.tap('img_rew');
      await game.see('1', 'lbl_myRank');
    },
    async afterEnd() {
      const mails = mailboxOf(game.me()).mails.filter(({ tid }) => tid === RANK_MAIL);
      expect([game.sees('ActView6230'), mails.map(({ fiters }) => fiters)]).toEqual([false, [['竞技之星', '1']]]);
    },
  },
] satisfies KindCase[];
