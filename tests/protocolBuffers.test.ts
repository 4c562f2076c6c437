import { afterAll, expect, test, vi } from 'vitest';
import { HeroData } from '#app/data/HeroData';
import { RoleData } from '#app/data/RoleData';
import { BattleModel } from '#app/model/BattleModel';
import { FrameAct, RoleSetModel } from '#app/model/RoleSetModel';
import { GameConst } from '#client/GameConst';
import { LoadCtrl } from '#client/LoadCtrl';
import { ProtoDef } from '#enums/ProtoDef';
import { SCHEMA_ADDRESS } from '#formats/schema';
import { protocolBuffers } from '../server/game/encodings';
import { heroesOf } from '../server/game/features/heroes';
import { tables } from '../server/tables';
import { prop } from '../server/tables/give';
import { TEXT_FILES } from './quiet/network';
import * as game from './quietGame';

afterAll(game.stopGame);

test('without its schema the game offers to try again, and then enters with protocol buffers', async () => {
  const schema = TEXT_FILES[SCHEMA_ADDRESS];
  const decode = vi.spyOn(protocolBuffers, 'decode');
  const tips = vi.spyOn(LoadCtrl, 'showTips').mockImplementation((_, caller, tryAgain) => {
    TEXT_FILES[SCHEMA_ADDRESS] = schema;
    tryAgain?.call(caller);
  });
  TEXT_FILES[SCHEMA_ADDRESS] = undefined;
  GameConst.isProto = true;
  await game.startGame();
  expect(tips.mock.calls.map(([text]) => text)).toEqual([expect.stringContaining('重试')]);
  game.expectError(/schema did not load|game\.proto/);
  expect(decode.mock.calls[0][0]).toBe(ProtoDef.onLogin);
  expect(decode.mock.results[0].value).toMatchObject({ openId: 'ann', login_type: GameConst.login_type });
  expect(Object.keys(HeroData.heroData).map(Number).sort()).toEqual(
    heroesOf(game.me())
      .map(({ id }) => id)
      .sort(),
  );
});

test('an absent field differs from 0: activating a frame does not take off the worn one', async () => {
  const [first, second] = [...tables.HeadBoxCfg.values()].filter(({ propId }) => propId);
  await game.giveGoods(prop(first.propId), prop(second.propId));
  const shownAfter = async (act: FrameAct, id: number) => {
    RoleSetModel.FitFrameReq(act, id);
    await game.pass(100);
    return RoleData.showFrame;
  };
  await shownAfter(FrameAct.Activate, first.id);
  expect(await shownAfter(FrameAct.Wear, first.id)).toBe(first.id);
  expect(await shownAfter(FrameAct.Activate, second.id)).toBe(first.id);
  expect(await shownAfter(FrameAct.Wear, 0)).toBe(0);
});

test('a battle is played from its report', async () => {
  BattleModel.testBattle();
  await game.skipBattle();
  expect(game.topView()).toBe('BattleResult');
});
