import { sayError } from '#core/common/log';
import { C } from '#core/config/C';
import { L } from '#core/config/L';
import { EColor } from '#enums/EColor';
import { RoleAttrEnum as Kind } from '#enums/RoleAttrEnum';
import type { Cfg } from '#formats/records';
import { getEquipName } from '../warSpiritPieces';

const TEXT_ARTIFACT = 4000004;

// What anything that can be owned or won is called, and how fine it is: by its kind and its id.

/** The props that describe a currency. */
const MONEY: Partial<Record<Kind, number>> = { [Kind.Gold]: 10006, [Kind.Diamond]: 10007, [Kind.Exp]: 10008 };

/** The prop that stands for a kind as a whole; 0 for none. */
export const standIn = (kind: Kind): number => C.RoleAttributeCfg[kind]?.getPath ?? 0;

/** Amounts that also serve as prices, named by the prop of their kind. */
const AMOUNTS: ReadonlySet<Kind> = new Set([Kind.FactionExp, Kind.Score, Kind.Vip, Kind.ActivityScore, Kind.Act6210]);

export type ItemCfg = Cfg<
  'HeroCfg' | 'PropCfg' | 'EquipCfg' | 'ChuringaCfg' | 'WarSpiritEquipCfg' | 'RoleAttributeCfg'
>;

/** The row of an item; kinds without a table have one row as a whole. */
export function getItemCfg(kind: Kind, id: number): ItemCfg | undefined {
  switch (kind) {
    case Kind.Hero:
      return C.HeroCfg[id];
    case Kind.Prop:
      return C.PropCfg[id];
    case Kind.Equip:
      return C.EquipCfg[id];
    case Kind.Shenqi:
      return C.ChuringaCfg[id];
    case Kind.WarSpirit:
      return C.WarSpiritEquipCfg[id];
    default:
      return C.RoleAttributeCfg[kind];
  }
}

/** Empty where its kind has no names, or there is no such thing. `getItemNameByJson` names any goods. */
export function getItemName(kind: Kind, id: number): string {
  if (kind === Kind.WarSpirit) return getEquipName(id);
  const text = nameOf(kind, id);
  return text ? L.getLan(text) : '';
}

function nameOf(kind: Kind, id: number): number | undefined {
  switch (kind) {
    case Kind.Prop:
      return C.PropCfg[id]?.name;
    case Kind.Equip:
      return C.EquipCfg[id]?.equipName;
    case Kind.Shenqi:
      return C.ChuringaCfg[id]?.churName;
    case Kind.Ming:
      return C.PropCfg[standIn(kind)]?.name;
    default:
      return C.PropCfg[MONEY[kind] ?? (AMOUNTS.has(kind) ? standIn(kind) : 0)]?.name;
  }
}

/** The part of the body that a piece of equipment is for. */
export function getEquipPart(equipId: number): number {
  const row = C.EquipCfg[equipId];
  if (!row) sayError('EquipCfg == null,equipId=', equipId);
  return row?.equipPart ?? 0;
}

const NOTHING = '空';

export function getItemDes(kind: Kind, id: number): string {
  switch (kind) {
    case Kind.Ming:
      return '铭文';
    case Kind.Equip:
      return getPartName(C.EquipCfg[id]?.equipPart ?? 0) || NOTHING;
    case Kind.Shenqi:
      return L.getLan(TEXT_ARTIFACT);
    default: {
      const des = C.PropCfg[kind === Kind.Prop ? id : (MONEY[kind] ?? 0)]?.des;
      return des ? L.getLan(des) : NOTHING;
    }
  }
}

// --- Quality ---------------------------------------------------------------------------------

/** An id of 0 asks for the kind as a whole. */
export function getItemQuality(kind: Kind, id: number): number {
  if (!id) return C.PropCfg[standIn(kind)]?.quality ?? 0;
  switch (kind) {
    case Kind.Hero:
      return C.HeroStarCfg[C.HeroCfg[id]?.star ?? 0]?.qua ?? 0;
    case Kind.Prop:
      return C.PropCfg[id]?.quality ?? 0;
    case Kind.Equip:
      return C.EquipCfg[id]?.quality ?? 0;
    case Kind.Shenqi:
      return C.ChuringaCfg[id]?.quality ?? 0;
    case Kind.WarSpirit:
      return C.WarSpiritEquipCfg[id]?.quality ?? 0;
    case Kind.Crystal:
      return C.CrisCfg[id]?.quality ?? 0;
    default:
      return 0;
  }
}

const WHITE = '#ffffff';

type Shade = keyof typeof EColor;

/** The colour of a quality, for texts on dark ground or on light. */
export function getColorByQua(quality: number, dark = false): string {
  if (quality < 1 || quality > 7) return WHITE;
  return EColor[`Quality_${quality}_${dark ? 'Dark' : 'Light'}` as Shade];
}

export function getItemQuaColor(kind: Kind, id: number, dark = false): string {
  const isColoured = kind === Kind.Prop || kind === Kind.Equip;
  return isColoured ? getColorByQua(getItemQuality(kind, id), dark) : WHITE;
}

/** The file of an entry's picture. */
export function getIcon({ attr, id }: { attr: Kind; id?: number }): string | undefined {
  if (!id) return C.PropCfg[standIn(attr)]?.icon;
  switch (attr) {
    case Kind.Prop:
      return C.PropCfg[id]?.icon;
    case Kind.Equip:
      return C.EquipCfg[id]?.icon;
    case Kind.Shenqi:
      return C.ChuringaCfg[id]?.icon;
    default:
      return undefined;
  }
}

// --- Fixed names -----------------------------------------------------------------------------

const ANY = '通用';

/** From `first` on the texts of one set stand in a row. */
const nameFrom = (first: number, last: number) => (which: number) => {
  if (!which) return ANY;
  return which >= 1 && which <= last ? L.getLan(first + which - 1) : '';
};

/** Camps 1 to 6 and jobs 1 to 5; 0 is any. */
export const getTeamName = nameFrom(6007012, 6);
export const getJobName = nameFrom(5000083, 5);

const PARTS = ['', '武器', '护甲', '鞋子', '饰品'];
export const getPartName = (part: number): string => PARTS[part] ?? '';
