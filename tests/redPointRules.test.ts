import { expect, test } from 'vitest';
import { RedPointData } from '#app/data/RedPointData';
import { EFuncType } from '#enums/EFuncType';
import * as game from './quietGame';

game.useGame();

/** Where something waits for the sample player. */
const MARKED =
  'Achievement Tower EternityTower Mail SystemMail Vip VipTask FZ_ZhaoHuan NormalMatrix ClassMatrix Sum_Shop Totem XuanShang Shop Sign Friend Friend_add OuQi Friend_Parent Daily ThresHold YuanZheng MidaTouch FastExp jobTask TeamTask ShengqiTask SuperTask JJC DailyTasks DailyTasks_tab EMengDiGong ChangeHead HeadBorder FirstCharge PrivilegeMall InvateShare CrazyMoon CrazyMoonTab1 CrazyMoonTab2 CrazyMoonTab3 DarkWalk BootCamp HistoryRank Rank HeroFetter FZ_HeCheng GoldMoon QiriTarget More Fund';

test('the red point of each function shows what waits for the player', async () => {
  await game.pass(3000);
  const names = MARKED.split(' ') as (keyof typeof EFuncType)[];
  expect(names.filter(name => !RedPointData.check(EFuncType[name]))).toEqual([]);
});
