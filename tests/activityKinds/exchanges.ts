import { expect } from 'vitest';
import type { NumSelector } from '#app/components/base/NumSelector';
import type { HCSelectMaterialItem } from '#app/view/heroCompose/HCSelectMaterialItem';
import { R } from '#core/R';
import { EEvent } from '#enums/event/EEvent';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import { heroesOf, removeHeroes } from '../../server/game/features/heroes';
import { actionTotal, PlayerAction } from '../../server/game/playerActions';
import { ActProp } from '../../server/tables/activityProps';
import { equipId } from '../../server/tables/gearIds';
import { diamonds, give, hero, prop } from '../../server/tables/give';
import { Item } from '../../server/tables/items';
import * as game from '../quietGame';
import type { KindCase } from './kindCase';

export const confirm = () => game.tap('确定', 'InfoDialog');

const gearSet = (quality: number, variant = 0) =>
  [1, 2, 3, 4].map(part => give(RoleAttrEnum.Equip, 1, equipId(part, quality) + variant));

export default [
  {
    activityId: 6011001,
    page: 'ActivityShopView',
    async play() {
      await game.setGoods(diamonds(200), prop(Item.HighTicket, 0));
      await game.tap('btn_buy');
      await game.tap('m_BtnBuy');
      await confirm();
      await game.see('限购：9');
      expect([game.owned(diamonds(0)), game.owned(prop(Item.HighTicket))]).toEqual([50, 1]);
      await game.tap('确定', 'AwardTips');
      await game.setGoods(diamonds(9999));
      await game.tap('btn_buy');
      const selector = (await game.see('m_Selector')) as NumSelector;
      selector.value = 11;
      expect(selector.value).toBe(10);
      await game.tap('m_BtnBuy');
      expect([game.toasts.at(-1), game.sees('InfoDialog')]).toEqual(['限购次数不足', false]);
    },
  },
  {
    activityId: 6011002,
    page: 'ActivityView6011_2',
    async play() {
      await game.setGoods(diamonds(6000));
      await game.tap('btn_buy');
      await confirm();
      await game.see('AwardTips');
      await game.tap('确定', 'AwardTips');
      await game.tap('btn_buy');
      expect([game.toasts.at(-1), game.owned(diamonds(0))]).toEqual(['购买次数已用完', 3200]);
    },
  },
  {
    activityId: 6010001,
    page: 'ExchangeActivityView',
    async play() {
      await game.setGoods(prop(ActProp.Lantern, 119));
      await game.tap('btn_exchange');
      expect(game.toasts).toEqual(['兑换材料不足']);
      await game.setGoods(prop(ActProp.Lantern, 300), prop(ActProp.Mooncake, 100));
      await game.tap('btn_exchange');
      await game.tap('兑换', 'ComBuyTips');
      await game.see(/120个节日花灯,50个蜜糖月饼/);
      await confirm();
      await game.see('AwardTips');
      expect([game.sees('ComBuyTips'), game.owned(prop(ActProp.Lantern))]).toEqual([false, 180]);
      await game.tap('确定', 'AwardTips');
      await game.tap(game.findAll('btn_exchange')[1]);
      await game.tap('兑换', 'ComBuyTips');
      await game.see('确定用20个节日花灯,8个蜜糖月饼兑换2个高级召唤券吗？');
    },
  },
  {
    activityId: 6018001,
    page: 'Act6018',
    afterEnd: async () => expect(game.textOf('lbl_time', 'Act6018')).toBe('掉落剩余时间：00:00:00'),
    async play() {
      await game.setGoods(prop(ActProp.Acorn, 230));
      await game.tap('btn_shop');
      await game.tap('lbl_limit');
      await game.tap('购买', 'ComBuyTips');
      await confirm();
      await game.tap('确定', 'AwardTips');
      await game.see('限购：1/2');
      expect(game.textOf('lbl_owned', 'ActShop6018')).toBe('30');
      // The server refuses what is sold out.
      await game.setGoods(prop(ActProp.Acorn, 400));
      await game.tap('lbl_limit');
      await game.tap('购买', 'ComBuyTips');
      await confirm();
      await game.tap('确定', 'AwardTips');
      await game.tap(game.findAll('icon', 'ActShop6018')[0]);
      await game.tap('btn_buy');
      await game.tap('购买', 'ComBuyTips');
      await confirm();
      await game.until(() => game.toasts.at(-1) === '商品已售罄');
      const purchases = actionTotal(game.me(), PlayerAction.Purchase);
      expect([game.owned(prop(ActProp.Acorn)), purchases]).toEqual([200, 2]);
    },
  },
  {
    activityId: 6202001,
    page: 'GrayDwarfView',
    async play() {
      const mageSuit = gearSet(7, 4);
      await game.setGoods(...gearSet(6), ...mageSuit.map(piece => ({ ...piece, num: 0 })));
      await game.drag('list', 0, -400);
      await game.pass(1500);
      const forge = () => game.doubleTap(game.findAll('btn_forge').at(-1)!);
      await forge();
      expect(game.toasts.at(-1)).toBe('请选择职业套装');
      await game.tap('box_select');
      await game.see('法师套装');
      await game.pass(500);
      await game.tap(game.findAll('box_check')[0]);
      await game.tap(game.findAll('box_check')[3]);
      await game.tap('btn_ok');
      await game.pass(500);
      await forge();
      await game.see('AwardTips');
      expect(mageSuit.map(game.owned)).toEqual([1, 1, 1, 1]);
    },
  },
  {
    activityId: 6012001,
    page: 'SanctuaryMainView',
    async play() {
      const before = heroesOf(game.me()).length;
      await game.tap('btn_exchange');
      await game.tap('btn_exchange', 'SanctuaryExchange');
      expect(game.toasts).toEqual(['请先选择祭献的英雄']);
      await game.tap('box_hero');
      await game.pass(600);
      for (const cell of game.findAll('HCSelectMaterialItem').slice(0, 3)) await game.tap(cell);
      expect(game.toasts.at(-1)).toBe('已经选满了');
      const [{ itemData }] = game.findAll('HCSelectMaterialItem') as HCSelectMaterialItem[];
      const { id, cardId } = itemData!.heroData;
      await game.tap('btn_ok');
      // Under another window, one of them is given away, and another one of that name comes.
      R.notifyView(EEvent.Tips, {});
      removeHeroes(game.me(), [heroesOf(game.me()).find(one => one.id === id)!]);
      await game.giveGoods(hero(cardId));
      await confirm();
      await game.see('1 / 2');
      await game.tap('box_hero');
      await game.pass(600);
      await game.tap(game.findAll('HCSelectMaterialItem')[1]);
      await game.tap('btn_ok');
      await game.tap('btn_exchange', 'SanctuaryExchange');
      await confirm();
      await game.see('img_done');
      expect([heroesOf(game.me()).length, heroesOf(game.me()).at(-1)!.cardId]).toEqual([before - 1, 4160105]);
      // The next one wants a hero of one job.
      await game.tap('确定', 'AwardTips');
      await game.tap('btn_exchange');
      await game.tap('box_hero');
      await game.pass(600);
      await game.tap('HCSelectMaterialItem');
      expect(game.sees('img_mark', 'SanctuarySelectHero')).toBe(true);
    },
  },
] satisfies KindCase[];
