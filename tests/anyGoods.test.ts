import { afterEach, expect, test } from 'vitest';
import { getHeroIconPath, getNameByCardId } from '#app/data/hero/cards';
import { ItemData } from '#app/data/ItemData';
import { C, rowsOf } from '#core/config/C';
import { R } from '#core/R';
import { type RichText, stage } from '#engine';
import { EEvent } from '#enums/event/EEvent';
import { RoleAttrEnum as Kind } from '#enums/RoleAttrEnum';
import type { GItem, TableName } from '#formats/records';
import { CHOICE } from '../server/tables/chests';
import { prop } from '../server/tables/give';
import { openNamed } from './lostAnswers/entrances';
import * as game from './quietGame';
import { changeRows } from './rows';

game.useGame({ isShared: true });
// With the tables as they were.
afterEach(() => game.enterAs());

const HERO: GItem = { attr: Kind.Hero, id: 1460106, num: 1 };
const SKIN: GItem = { attr: Kind.Skin, id: 1, num: 1 };

test.each<[screen: string, table: TableName, column: string, goods: GItem | GItem[]]>([
  ['ShopBuyTips', 'ShopGoodsCfg', 'content', HERO],
  ['DungeonSingleShopView', 'TempleShopCfg', 'content', HERO],
  ['DungeonShopView', 'TempleShopCfg', 'content', HERO],
  ['MineRevengeView', 'DropCfg', 'dropItems', [HERO]],
])('%s names a hero whom an operator sells or gives there', async (screen, table, column, goods) => {
  changeRows(table, { [column]: goods });
  await openNamed(screen);
  expect(game.texts(stage).join(' ')).toContain(getNameByCardId(HERO.id));
});

test('heroes are named in a preview of rewards, and in the line that a gain shows', async () => {
  const name = getNameByCardId(HERO.id);
  R.notifyView(EEvent.RewardPreviewOpen, Array<GItem>(4).fill(HERO));
  await game.see(name, 'SevenLoginRewardTips');
  R.notifyView(EEvent.AwardMsgTips, { rewData: [{ item: HERO }] });
  await game.see(`${name} X1`);
});

test('a choice box tells how many the player has of any goods', async () => {
  const warSpirit = { attr: Kind.WarSpirit, id: rowsOf(C.WarSpiritEquipCfg)[0].equipId, num: 1 };
  const goods = [HERO, SKIN, warSpirit, { attr: Kind.Vip, id: 0, num: 1 }];
  changeRows('GiftCfg', { item: goods.map(item => ({ ...item, weight: 1 })) });
  const counts = async () => {
    R.notifyView(EEvent.SelectGiftView, prop(CHOICE));
    await game.see('lbl_owned');
    const found = game.findAll('lbl_owned').map(label => Number(game.textOf(label).replace('拥有:', '')));
    await game.closeViews();
    return found;
  };
  const before = await counts();
  await game.giveGoods(...goods, ...goods);
  expect(await counts()).toEqual(before.map(count => count + 2));
});

test('a chest that holds a skin and a hero names both', async () => {
  const goods = [SKIN, HERO];
  R.notifyView(EEvent.RewCompose, { awards: goods.map(item => ({ item, content: '', order: 0 })) });
  for (const item of goods) await game.see(ItemData.getItemNameByJson(item), 'ComposeReward');
});

test('the figure of the seven days leads to what is given, also where that is no hero', async () => {
  changeRows('SevenDaysLoadingCfg', { reward: [{ attr: Kind.Shenqi, id: rowsOf(C.ChuringaCfg)[0].churId, num: 1 }] });
  await openNamed('SevenLogin');
  await game.tap('btn_hero');
  await game.see('ShenqiTips');
});

test('a fund shows the picture of what its buyers get at once', async () => {
  changeRows('LimitedRechargeCfg', { reward: [HERO] });
  await openNamed('Fund');
  const { content } = await game.see<RichText>('lbl_purchase');
  expect(content).toContain(getHeroIconPath(C.HeroCfg[HERO.id]));
});
