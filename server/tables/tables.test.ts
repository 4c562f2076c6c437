import { strFromU8, unzipSync } from 'fflate';
import { expect, test } from 'vitest';
import { EFuncType as F } from '#enums/EFuncType';
import { PropType } from '#enums/ItemEnums';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import { ShopLimit } from '#enums/shop';
import type { GItem, TableName } from '#formats/records';
import { makeLanguageArchive, makeTableArchive, tables, texts } from '.';
import { Item } from './items';

test('every function has a row, below one that came before it', () => {
  const known = new Set([F.Root]);
  for (const { functionId, parentFunId } of tables.FunctionOpenCfg.values()) {
    expect(known, F[functionId]).toContain(parentFunId);
    known.add(functionId);
  }
  const missing = Object.values(F).filter(id => typeof id === 'number' && !known.has(id));
  expect(missing.map(id => F[id as number])).toEqual([]);
});

/** The table that describes each kind of goods. */
const HOMES: Partial<Record<RoleAttrEnum, TableName>> = {
  [RoleAttrEnum.Hero]: 'HeroCfg',
  [RoleAttrEnum.Prop]: 'PropCfg',
  [RoleAttrEnum.Equip]: 'EquipCfg',
  [RoleAttrEnum.Shenqi]: 'ChuringaCfg',
  [RoleAttrEnum.Crystal]: 'CrisCfg',
  [RoleAttrEnum.Skin]: 'HeroSkinCfg',
  [RoleAttrEnum.Ming]: 'MingCfg',
  [RoleAttrEnum.WarSpirit]: 'WarSpiritEquipCfg',
};

function* goodsIn(cell: unknown): Generator<GItem> {
  if (typeof cell !== 'object' || !cell) return;
  const { attr, id } = cell as GItem;
  if (attr && id !== undefined && !('type' in cell)) yield cell as GItem;
  for (const inner of Object.values(cell)) yield* goodsIn(inner);
}

test('every item that a row names exists', () => {
  const unknown: string[] = [];
  for (const [name, table] of Object.entries(tables))
    for (const [key, row] of table)
      for (const { attr, id } of Object.values(row).flatMap(cell => [...goodsIn(cell)])) {
        const home = HOMES[attr as RoleAttrEnum];
        if (home && !tables[home].has(id)) unknown.push(`${name} ${key}: ${home} ${id}`);
      }
  expect(unknown).toEqual([]);
});

/** Columns that take goods, or only show them. */
const TAKES = /cost|price|spend|capital|money|^buy$|^need|^otherCon$|^gold$|^dia$|^res|^show|show$/i;
/** Earned by actions, or sold for money: no row gives these. */
const EARNED: Partial<Record<F, Item[]>> = {
  [F.FZ_ZhaoHuan]: [Item.SummonPoint],
  [F.CommonFountain]: [Item.LuckPoint],
  [F.Friend_Parent]: [Item.Heart],
  [F.DailyTasks]: [Item.ActivityScore],
  [F.GuildDonate]: [Item.GuildExp],
  [F.MoonCard]: [Item.SilverCard, Item.GoldCard],
};

/** A prop that stands for a kind of goods is given as that kind. */
const keyOf = ({ attr, id }: Pick<GItem, 'attr' | 'id'>): string =>
  `${RoleAttrEnum.Prop}:${(attr !== RoleAttrEnum.Prop && tables.RoleAttributeCfg.get(attr)?.getPath) || id}`;

/** What a table's rows give, also by drops. */
function givenBy(name: TableName): string[] {
  const cells = [...tables[name].values()].flatMap(row =>
    Object.entries(row).filter(([column]) => !TAKES.test(column)),
  );
  const drops = cells
    .filter(([column]) => /drop|boxId|produce/i.test(column))
    .flatMap(([, ids]) => ids as number | number[]);
  return [...goodsIn([cells, drops.map(id => tables.DropCfg.get(id))])].map(keyOf);
}

test('every item that a row needs, and every skin, frame and gear piece, can be obtained', () => {
  const given = new Set((Object.keys(tables) as TableName[]).flatMap(givenBy));
  for (const id of Object.values(EARNED).flat()) given.add(keyOf({ attr: RoleAttrEnum.Prop, id }));
  const rows = Object.values(tables).flatMap(table => [...table.values()] as object[]);
  const asked = rows.flatMap(row => Object.entries(row).filter(([column]) => TAKES.test(column)));
  const collected = [
    PropType.SpIconItem,
    PropType.HeadFrame,
    PropType.SkinPiece,
    PropType.HeroPiece,
    PropType.ShenqiPiece,
  ];
  const wanted = new Set([
    ...[...goodsIn(asked)].filter(({ attr }) => attr === RoleAttrEnum.Prop).map(({ id }) => id),
    ...[...tables.PropCfg.values()].filter(({ type }) => collected.includes(type)).map(({ id }) => id),
  ]);
  const missing = [...wanted].filter(id => !given.has(keyOf({ attr: RoleAttrEnum.Prop, id })));
  expect(missing.map(id => texts.get(tables.PropCfg.get(id)!.name))).toEqual([]);
});

test('only where the player can refresh a shop do its goods count purchases by round', () => {
  const goods = [...tables.ShopGoodsCfg.values()].filter(({ limit }) => limit === ShopLimit.Round);
  const fixed = goods.filter(
    ({ type }) => !tables.ShopTypeCfg.get(type)!.ref && !tables.ShopTypeCfg.get(type)!.freeRef,
  );
  expect([goods.length > 0, fixed.map(({ id }) => id)]).toEqual([true, []]);
});

/** The tables by which a function pays. */
const PAYS: Partial<Record<F, TableName[]>> = {
  [F.Achievement]: ['AchieveCfg'],
  [F.CommonFountain]: ['WishingWellCfg'],
  [F.CrazyMoon]: ['BusActMonthTaskCfg'],
  [F.Daily]: ['DailyCfg'],
  [F.DailyTasks]: ['ActiveTaskCfg'],
  [F.EMengDiGong]: ['TeamCfg'],
  [F.EternityTower]: ['TowSeniorInfCfg'],
  [F.FastExp]: ['MainLineCfg'],
  [F.FZ_FenJie]: ['HeroDescCfg'],
  [F.GuildDonate]: ['SociatyDonateCfg'],
  [F.GuildExplore]: ['SociatyTreasureCfg'],
  [F.GuildRisk]: ['SociatyRiskCfg'],
  [F.JJC]: ['PvpRewardCfg', 'TimeArenaBoxCfg'],
  [F.MidaTouch]: ['MidaTouchCfg'],
  [F.ShengqiTask]: ['HalidomChallengeCfg'],
  [F.Sign]: ['SignInCfg'],
  [F.SingleMine]: ['MineCfg'],
  [F.SuperTask]: ['TrialOneCfg', 'TrialTwoCfg'],
  [F.ThresHold]: ['MainLineCfg'],
  [F.Tower]: ['TowInfCfg', 'TowInfAchCfg'],
  [F.WarSPiritPray]: ['WarSpiritBlessCfg'],
  [F.WarSpiritRisk]: ['WarSpiritTryCfg', 'WarSpiritTryStarRewardCfg'],
  [F.WarSpiritShop]: ['WarSpiritExchangeCfg'],
  [F.WorldBoss]: ['BossRewardCfg'],
  [F.YuanZheng]: ['ExploreCfg'],
};

test('each listed source of a prop opens a function that gives it', () => {
  const givers = new Map(Object.entries(PAYS).map(([func, names]) => [Number(func), new Set(names.flatMap(givenBy))]));
  for (const [func, ids] of Object.entries(EARNED)) {
    const given = givers.get(Number(func)) ?? new Set();
    for (const id of ids) given.add(keyOf({ attr: RoleAttrEnum.Prop, id }));
    givers.set(Number(func), given);
  }
  for (const { type, content } of tables.ShopGoodsCfg.values()) {
    const { funId } = tables.ShopTypeCfg.get(type)!;
    const shop = funId === F.SuperShop ? F.Shop : funId;
    givers.set(shop, (givers.get(shop) ?? new Set()).add(keyOf(content)));
  }
  const wrong = [...tables.PropCfg.values()].flatMap(({ id, name, getPath }) =>
    (getPath ? getPath.split(';') : []).flatMap(jump => {
      const { functionId } = tables.InterfaceIdCfg.get(Number(jump))!;
      const given = givers.get(functionId);
      return !given || given.has(keyOf({ attr: RoleAttrEnum.Prop, id })) ? [] : `${texts.get(name)}: ${F[functionId]}`;
    }),
  );
  expect(wrong).toEqual([]);
});

test('every jump leads to a function that exists', () => {
  const lost = [...tables.InterfaceIdCfg.values()].filter(jump => !tables.FunctionOpenCfg.has(jump.functionId));
  expect(lost).toEqual([]);
});

test('the archives carry rows and texts as lists of cells', () => {
  const read = (archive: Uint8Array, name: string) => JSON.parse(strFromU8(unzipSync(archive)[`${name}.json`]));
  const { name, data } = read(makeTableArchive(), 'FunctionOpenCfg');
  const tower = data.find(([id]: number[]) => id === F.Tower);
  expect(name).toBe('FunctionOpenCfg');
  expect(read(makeLanguageArchive(), 'LanguageCfg').data).toContainEqual([tower[1], '无尽之塔']);
  expect(texts.get(tower[1])).toBe('无尽之塔');
});
