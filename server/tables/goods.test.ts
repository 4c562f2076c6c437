import { expect, test } from 'vitest';
import { EFuncType as F } from '#enums/EFuncType';
import { PoolType } from '#enums/fountain';
import { PropType } from '#enums/ItemEnums';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import { ShopLimit } from '#enums/shop';
import type { GItem, TableName } from '#formats/records';
import { tables, texts } from '.';
import { Item } from './items';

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
  [F.Charge]: [Item.Diamond, Item.VipExp],
};

type Thing = Pick<GItem, 'attr' | 'id'>;

/** A thing's key, that of the prop which stands for its kind, and that of the artifact which its pieces make. */
function keysOf({ attr, id }: Thing): string[] {
  const standIn = attr !== RoleAttrEnum.Prop && tables.RoleAttributeCfg.get(attr)?.getPath;
  const whole = attr === RoleAttrEnum.Prop && tables.PropCfg.get(id)?.value[0]?.churingaId;
  return [
    `${attr}:${id}`,
    ...(standIn ? [`${RoleAttrEnum.Prop}:${standIn}`] : []),
    ...(whole ? [`${RoleAttrEnum.Shenqi}:${whole}`] : []),
  ];
}
const propKey = (id: number): string => `${RoleAttrEnum.Prop}:${id}`;

type Rows = ReadonlyMap<unknown, object>;

/** What a table's rows give, also by drops. */
function givenBy(rows: Rows): string[] {
  const cells = [...rows.values()].flatMap(row => Object.entries(row).filter(([column]) => !TAKES.test(column)));
  const drops = cells
    .filter(([column]) => /drop|boxId|produce/i.test(column))
    .flatMap(([, ids]) => ids as number | number[]);
  return [...goodsIn([cells, drops.map(id => tables.DropCfg.get(id))])].flatMap(keysOf);
}

test('every item that a row needs, and every skin, frame and gear piece, can be obtained', () => {
  const given = new Set(Object.values<Rows>(tables).flatMap(givenBy));
  for (const id of Object.values(EARNED).flat()) given.add(propKey(id));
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
  const missing = [...wanted].filter(id => !given.has(propKey(id)));
  expect(missing.map(id => texts.get(tables.PropCfg.get(id)!.name))).toEqual([]);
});

/** The tables by which a function pays. */
const PAYS: Partial<Record<F, Rows[]>> = {
  [F.Achievement]: [tables.AchieveCfg],
  [F.CommonFountain]: [new Map([...tables.WishingWellCfg].filter(([, { type }]) => type === PoolType.Common))],
  [F.CrazyMoon]: [tables.BusActMonthTaskCfg],
  [F.Daily]: [tables.DailyCfg],
  [F.DailyTasks]: [tables.ActiveTaskCfg],
  [F.EMengDiGong]: [tables.TeamCfg],
  [F.EternityTower]: [tables.TowSeniorInfCfg],
  [F.FastExp]: [tables.MainLineCfg],
  [F.FZ_FenJie]: [tables.HeroDescCfg],
  [F.GuildDonate]: [tables.SociatyDonateCfg],
  [F.GuildExplore]: [tables.SociatyTreasureCfg],
  [F.GuildRisk]: [tables.SociatyRiskCfg],
  [F.JJC]: [tables.PvpRewardCfg],
  [F.MidaTouch]: [tables.MidaTouchCfg],
  [F.ShengqiTask]: [tables.HalidomChallengeCfg],
  [F.Sign]: [tables.SignInCfg],
  [F.SingleMine]: [tables.MineCfg],
  [F.SuperTask]: [tables.TrialOneCfg, tables.TrialTwoCfg],
  [F.ThresHold]: [tables.MainLineCfg],
  [F.Tower]: [tables.TowInfCfg, tables.TowInfAchCfg],
  [F.WarSPiritPray]: [tables.WarSpiritBlessCfg],
  [F.WarSpiritRisk]: [tables.WarSpiritTryCfg, tables.WarSpiritTryStarRewardCfg],
  [F.WarSpiritShop]: [tables.WarSpiritExchangeCfg],
  [F.WorldBoss]: [tables.BossRewardCfg],
  [F.YuanZheng]: [tables.ExploreCfg],
};

/** What the smithies make. */
const MAKES: Partial<Record<F, Thing[]>> = {
  [F.EquipCompose]: [...tables.EquipSmeltCfg.keys()].map(id => ({ attr: RoleAttrEnum.Equip, id: Number(id) })),
  [F.WarSpiritCompose]: [...tables.WarSpiritComposeCfg.keys()].map(id => ({
    attr: RoleAttrEnum.WarSpirit,
    id: Number(id),
  })),
  [F.MingCompose]: [...tables.MingCfg.values()]
    .filter(({ quality }) => [...tables.MingComCfg.values()].some(recipe => recipe.quality + 1 === quality))
    .map(({ mingId: id }) => ({ attr: RoleAttrEnum.Ming, id })),
};

/** The tables by which activities pay in things that have sources. */
const ACTIVITY_PRIZES = [tables.FishRiskTaskCfg, tables.LuckTreasureTaskCfg, tables.BusActBossDamageCfg];

/** A function, one page of its shop, or one activity. */
const pageOf = (func: F, page = 0): string => `${F[func]} ${page}`;

/** By page, what it gives, makes and sells. */
const goodsOfPages = new Map<string, Set<string>>();
function addGoods(page: string, keys: readonly string[]): void {
  goodsOfPages.set(page, new Set([...(goodsOfPages.get(page) ?? []), ...keys]));
}
for (const [func, rows] of Object.entries(PAYS)) addGoods(pageOf(Number(func)), rows.flatMap(givenBy));
for (const row of ACTIVITY_PRIZES.flatMap(rows => [...rows.values()]))
  addGoods(pageOf(F.Activity, row.busActId), givenBy(new Map([[row.id, row]])));
for (const [func, ids] of Object.entries(EARNED)) addGoods(pageOf(Number(func)), ids.map(propKey));
for (const [func, things] of Object.entries(MAKES)) addGoods(pageOf(Number(func)), things.flatMap(keysOf));
for (const { typeId, funId } of tables.ShopTypeCfg.values()) {
  const goods = [...tables.ShopGoodsCfg.values()].filter(({ type }) => type === typeId);
  // The market opens on the stock of its level, which the player can't choose.
  const page = funId === F.SuperShop ? pageOf(F.Shop) : pageOf(funId, shopPages(funId).indexOf(typeId));
  addGoods(
    page,
    goods.flatMap(({ content }) => keysOf(content)),
  );
}

function shopPages(funId: F): number[] {
  return [...tables.ShopTypeCfg.values()].filter(shop => shop.funId === funId).map(({ typeId }) => typeId);
}

/** A row whose detail card lists sources. Of an artifact's stars and an inscription's levels only the first is given. */
interface Sourced {
  getPath?: string;
  name?: number;
  equipName?: number;
  mingName?: number;
  churName?: number;
  starLv?: number;
  lv?: number;
}

const jumpsOf = ({ getPath }: Sourced) =>
  (getPath || '').split(';').flatMap(id => tables.InterfaceIdCfg.get(Number(id)) ?? []);

test('each source that a detail card lists gives the thing', () => {
  const wrong = new Set<string>();
  for (const [kind, table] of Object.entries(HOMES))
    for (const [id, row] of tables[table] as ReadonlyMap<number, Sourced>)
      for (const { functionId, parameter, activeId } of jumpsOf(row)) {
        const { name, equipName, mingName, churName, starLv, lv = starLv } = row;
        const page = pageOf(functionId, activeId[0] ?? (parameter as { tabIndex?: number } | null)?.tabIndex);
        const isGiven = goodsOfPages.get(page)?.has(`${kind}:${id - (lv ?? 1) + 1}`);
        if (!isGiven) wrong.add(`${texts.get((name ?? equipName ?? mingName ?? churName)!)}: ${page}`);
      }
  expect([...wrong], 'does its mode stand in PAYS?').toEqual([]);
});

test('each coin in the bar of a function has an open source as soon as the function opens', () => {
  const levelOf = (func: F): number => tables.FunctionOpenCfg.get(func)!.con[0]?.lv ?? 1;
  const early = [...tables.FunctionOpenCfg.values()].flatMap(({ functionId, resBar }) =>
    resBar!
      .filter(({ attr }) => attr === RoleAttrEnum.Prop)
      .map(({ id }) => tables.PropCfg.get(id)!)
      .filter(({ buyPrice }) => !buyPrice.num)
      .filter(prop => !jumpsOf(prop).some(jump => levelOf(jump.functionId) <= levelOf(functionId)))
      .map(({ name }) => `${texts.get(name)}: ${F[functionId]}`),
  );
  expect(early).toEqual([]);
});

test('a frame that lasts for ever is won or sold only once', () => {
  const lasting = [...tables.HeadBoxCfg.values()].filter(({ time }) => time < 0).map(({ propId }) => propId);
  const isOnce = (table: string, row: object) =>
    table === 'AchieveCfg' || ('limit' in row && row.limit === ShopLimit.Ever);
  const again = Object.entries(tables).flatMap(([table, rows]) =>
    [...rows.values()]
      .filter(row => !isOnce(table, row))
      .flatMap(row => [...goodsIn(row)])
      .filter(({ attr, id }) => attr === RoleAttrEnum.Prop && lasting.includes(id))
      .map(({ id }) => `${texts.get(tables.PropCfg.get(id)!.name)}: ${table}`),
  );
  expect(again).toEqual([]);
});
