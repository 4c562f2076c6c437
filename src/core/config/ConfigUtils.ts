import type { GCFGType } from '#enums/common';
import { EFuncType } from '#enums/EFuncType';
import { type Cfg, columns, type TableName } from '#formats/records';
import { C, rowsOf, type Table } from './C';
import { Derived } from './Derived';
import { followers } from './followers';
import { arrayToMap, groupBy, groupInto } from './grouping';

type Id = string | number;
type Setting = Cfg<'GlobalCfg'>;

/** Tables whose keys can be listed by a second column. */
const SECOND = {
  MainLineCfg: 'chap',
  SignInCfg: 'round',
  TrialOneCfg: 'type',
  BusActMonthRewardCfg: 'num',
  StrengthzytjCfg: 'type',
  PlayerNameCfg: 'type',
  TrialTwoCfg: 'type',
  HeroCfg: 'heroId',
  CharIconCfg: 'type',
} as const;

const keyLists = new Map<string, Derived<TableName, Table<Id[]>>>();
for (const [table, column] of Object.entries(SECOND) as [TableName, string][]) {
  const [key] = columns(table);
  const list = (rows: unknown[]) =>
    groupInto(rows as Record<string, Id>[], column, group => group.map(row => row[key]));
  keyLists.set(table, new Derived(table, list));
}

const isShown = ({ isShow }: { isShow: number }): boolean => Boolean(isShow);

const heroes = new Derived('HeroCfg', rows => groupInto(rows, 'heroId', cards => arrayToMap(cards, 'star')));
const stages = new Derived('MainLineCfg', rows => groupInto(rows, 'map', map => groupBy(map, 'chap')));
const composes = new Derived('HeroComCfg', rows => arrayToMap(rows, 'baseCardId'));
const dailies = new Derived('DailyCfg', rows => groupInto(rows, 'type', levels => arrayToMap(levels, 'level')));
const floors = new Derived('ExploreCfg', rows => groupInto(rows, 'degree', run => arrayToMap(run, 'floor')));
const guildSkills = new Derived('SociatySkillCfg', rows =>
  groupInto(rows, 'skillType', job => arrayToMap(job, 'skillSort')),
);
const actShows = new Derived('BusActShowTypeCfg', rows =>
  groupInto(rows, 'type', kind => arrayToMap(kind, 'showType')),
);
const inscriptions = new Derived('MingCfg', rows => arrayToMap(rows.filter(isShown), 'mingId'));
const fetters = new Derived('HeroFetterCfg', rows => groupBy(rows, 'type'));
const spirits = new Derived('EquipSpiritCfg', rows => groupInto(rows, 'type', part => arrayToMap(part, 'level')));
const suits = new Derived('WarSpiritSuitCfg', rows => groupInto(rows, 'suitId', suit => arrayToMap(suit, 'star')));

/** Table lookups by other columns than the key. */
export class ConfigUtils {
  // --- Settings ----------------------------------------------------------------------------

  static getGlobalCfg<K extends GCFGType>(id: Id, column: K): Setting[`${K}`] | null {
    return C.GlobalCfg[id]?.[column] ?? null;
  }

  static getGlobalInt(id: Id): number | null {
    return C.GlobalCfg[id]?.intValue ?? null;
  }

  // --- Records by other columns ------------------------------------------------------------

  /** The keys of the rows that share a value in the table's second column. Do not modify the list. */
  static getPkeyList(table: TableName, value: Id): readonly Id[] {
    return keyLists.get(table)?.value[value] ?? [];
  }

  /** The cards of a hero by star. */
  static getHeroByHId(heroId: Id): Table<Cfg<'HeroCfg'>> | undefined {
    return heroes.value[heroId];
  }
  static getHeroByHIdStar(heroId: Id, star: Id): Cfg<'HeroCfg'> | undefined {
    return heroes.value[heroId]?.[star];
  }

  /** The stages of the campaign: map, then chapter, then their list. */
  static get mainLine(): Table<Table<Cfg<'MainLineCfg'>[]>> {
    return stages.value;
  }

  static getHeroComByBaseCardId(cardId: Id): Cfg<'HeroComCfg'> | undefined {
    return composes.value[cardId];
  }
  static getDailyByTypeLv(type: Id, level: Id): Cfg<'DailyCfg'> | undefined {
    return dailies.value[type]?.[level];
  }
  static getExploreByDegreeFloor(degree: Id, floor: Id): Cfg<'ExploreCfg'> | undefined {
    return floors.value[degree]?.[floor];
  }
  static getActShowTypeCfg(type: Id, showType: Id): Cfg<'BusActShowTypeCfg'> | undefined {
    return actShows.value[type]?.[showType];
  }
  static getEquipSpiritMap(type: Id, level: Id): Cfg<'EquipSpiritCfg'> | undefined {
    return spirits.value[type]?.[level];
  }
  static getWarSpiritSuitMap(suitId: Id, star: Id): Cfg<'WarSpiritSuitCfg'> | undefined {
    return suits.value[suitId]?.[star];
  }

  /** A job's guild skills by their place in the chain. */
  static getGuildSkillCfgByType(skillType: Id): Table<Cfg<'SociatySkillCfg'>> {
    return guildSkills.value[skillType] ?? {};
  }
  static getGuildSkillCfgsByType(skillType: Id): Cfg<'SociatySkillCfg'>[] {
    return rowsOf(ConfigUtils.getGuildSkillCfgByType(skillType));
  }
  static getGuildSkillCfg(skillType: Id, skillSort: Id): Cfg<'SociatySkillCfg'> | undefined {
    return ConfigUtils.getGuildSkillCfgByType(skillType)[skillSort];
  }

  /** The inscriptions that may be shown. */
  static getHeroMingMap(): Table<Cfg<'MingCfg'>> {
    return inscriptions.value;
  }
  static getHeroFetterMap(type: Id): readonly Cfg<'HeroFetterCfg'>[] {
    return fetters.value[type] ?? [];
  }

  // --- Searches ----------------------------------------------------------------------------

  /** The records whose columns hold all the wanted values; a number and its text are the same. */
  static doSelect<T extends TableName>(table: T, where: Partial<Cfg<T>>): Cfg<T>[] {
    return rowsOf(C[table] as Table<Cfg<T>>).filter(record => matches(record, where));
  }

  static selectOne<T extends TableName>(table: T, where: Partial<Cfg<T>>): Cfg<T> | null {
    return rowsOf(C[table] as Table<Cfg<T>>).find(record => matches(record, where)) ?? null;
  }

  /** The table of what a function sells for real money. */
  static getTableByFunc(funcId: number) {
    switch (funcId) {
      case EFuncType.FirstCharge:
        return C.TotalChargeCfg;
      case EFuncType.Charge:
        return C.RechargeCfg;
      case EFuncType.GroupGift:
        return C.GrowthFundsCfg;
      case EFuncType.MoonCard:
        return C.MonthCfg;
      case EFuncType.GuildTreasure:
        return C.SociatyRechargeCfg;
      case EFuncType.Fund:
        return C.LimitedRechargeCfg;
      default:
        return undefined;
    }
  }

  /** Clears the derived indexes; they are rebuilt on the next read. */
  static clear(): void {
    followers.clear();
  }
}

const matches = <R extends object>(record: R, where: Partial<R>): boolean =>
  (Object.keys(where) as (keyof R)[]).every(column => String(record[column]) === String(where[column]));
