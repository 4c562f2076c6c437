import { expect } from 'vitest';
import { ProtoDef } from '#enums/ProtoDef';
import { ActProp } from '../../server/tables/activityProps';
import { prop } from '../../server/tables/give';
import { Item } from '../../server/tables/items';
import * as game from '../quietGame';
import { confirm } from './exchanges';
import type { KindCase } from './kindCase';

const saysItIsOver = async () => expect(game.sees('活动已结束')).toBe(true);
const closeReward = () => game.tap('确定', 'AwardTips');

export default [
  {
    activityId: 6210001,
    page: 'ActView6210',
    async play() {
      await game.tap('btn_add');
      await confirm();
      await game.see('4/4');
      await game.tap('btn_fight');
      await game.tap('挑战', 'BattleSetView');
      await game.skipBattle();
      await game.see(/本轮总伤害：[1-9]/);
      expect(game.owned(prop(ActProp.Horn))).toBeGreaterThanOrEqual(10);
      await game.tap('btn_sure', 'BattleResult');
      await game.pass(1500);
      // A victory shows its rewards on the result screen; the sample player wins now and then.
      if (game.sees('AwardTips')) await closeReward();
      await game.see('3/4');
      await game.tap('btn_reward');
      await game.doubleTap('领奖');
      await game.see('AwardTips');
      expect(game.sent(ProtoDef.onPointsAwardReq_1213003)).toHaveLength(1);
      await closeReward();
      expect(game.sees('btn_fight')).toBe(false);
      const state = { activityId: 6210001, times: 2, points: 0, pointsAward: [], goods: [], hasBuyTimes: 0 };
      game.me().push(ProtoDef.onBossChallengeInfoReq_1213001, state);
      await game.see('btn_fight');
    },
  },
  {
    activityId: 6222001,
    page: 'Act6222',
    afterEnd: saysItIsOver,
    async play() {
      await game.setGoods(prop(ActProp.Dice, 0));
      await game.tap('box_dice');
      await game.tap('领取', 'ActMission6222');
      await closeReward();
      await game.see('剩余次数:6');
      game.tapAt({ x: 5, y: 5 });
      await game.tap('box_dice');
      await game.pass(300);
      await game.tap('box_dice');
      expect([game.sees('AwardTips'), game.owned(prop(ActProp.Dice))]).toEqual([false, 2]);
      await game.see('AwardTips');
    },
  },
  {
    activityId: 6223001,
    page: 'Act6223',
    afterEnd: saysItIsOver,
    async play() {
      await game.setGoods(prop(ActProp.Key, 0));
      await game.tap('img_have');
      await game.tap('ActSelectListItem6223');
      await game.tap('btn_ok');
      await game.miss('ActSelect6223');
      await game.tap('img_have');
      await game.until(() => game.toasts.includes('幸运钥匙不足，完成任务可以获得'));
      await game.giveGoods(prop(ActProp.Key, 30));
      // While a card is being turned, which may hold the big prize, no other one can be chosen.
      game.delay(ProtoDef.onLuckTreasureDrawReq_1361005, 1000);
      await game.tap('img_have');
      await game.tap('box_reward');
      expect(game.sees('ActSelect6223')).toBe(false);
      await closeReward();
      game.delay(ProtoDef.onLuckTreasureDrawReq_1361005, 0);
      while (!game.sees('btn_next')) {
        await game.tap('img_have');
        await closeReward();
      }
      await game.see('恭喜获得大奖，是否切换到下一轮?');
      await confirm();
      await game.tap('ActSelectListItem6223');
      await game.tap('btn_ok');
      await game.see('第2轮');
      expect(game.findAll('img_have')).toHaveLength(30);
    },
  },
  {
    activityId: 6209001,
    page: 'LotteryView',
    async play() {
      await game.setGoods(prop(Item.LotteryTicket, 25));
      await game.tap('btn_callAll');
      expect(game.sent(ProtoDef.LotteryDraw)).toEqual([]);
      await game.see('获得100点幸运积分');
      expect([game.textOf(/\/1000$/), game.owned(prop(Item.LotteryTicket))]).toEqual(['100/1000', 15]);
    },
  },
] satisfies KindCase[];
