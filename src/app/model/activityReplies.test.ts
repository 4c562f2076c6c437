import { expect, test, vi } from 'vitest';
import { completeResponse } from '#core/net/parse/Reader';
import { ServiceBuilder } from '#core/net/ServiceBuilder';
import { R } from '#core/R';
import { ActBossModel } from './ActBossModel';
import { ActCardsModel } from './ActCardsModel';
import { ActDiceModel } from './ActDiceModel';
import { ActExchangeModel } from './ActExchangeModel';
import { ActGiftModel } from './ActGiftModel';

const BOSS = [1213001, 1213002, 1213003, 1213004, 1213005];
const DICE = [1360001, 1360002, 1360003, 1360004];
const CARDS = [1361001, 1361002, 1361003, 1361004, 1361005];
const DROPS = [1358001, 1358002];
const GIFTS = [1324000, 1331000, 1331001, 1331050];

test('every reply is passed on with its body, under its number', () => {
  for (const model of [ActBossModel, ActDiceModel, ActCardsModel, ActExchangeModel, ActGiftModel]) model.register();
  const post = vi.spyOn(R, 'notifyView');
  for (const id of [...BOSS, ...DICE, ...CARDS, ...DROPS, ...GIFTS]) {
    const reply = completeResponse(id, { activityId: id, aid: id });
    ServiceBuilder.notifyModel(id, reply);
    expect(post).toHaveBeenCalledWith(`Activity_${id}`, reply);
  }
});
