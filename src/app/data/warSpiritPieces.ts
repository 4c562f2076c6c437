import { AUtils } from '#app/utils/AUtils';
import { sayError } from '#core/common/log';
import { C } from '#core/config/C';
import { ConfigUtils } from '#core/config/ConfigUtils';
import { L } from '#core/config/L';
import { PathMgr } from '#core/utils/PathMgr';
import type { WarSpiritInfo } from '#formats/messages/warSpirits';
import type { Cfg, Gain } from '#formats/records';

// What the tables say of war spirit pieces, and what worn pieces give.

export type RandomAttr = WarSpiritInfo['extraAttr'][number];

export interface SuitState {
  activate: boolean;
  star: number;
  count: number;
}

export const NO_SUIT: SuitState = { activate: false, star: 0, count: 0 };

export function getCfg(tid: number): Cfg<'WarSpiritEquipCfg'> | undefined {
  const row = C.WarSpiritEquipCfg[tid];
  if (!row) sayError('warSpiritEquipCfg == null,equipId=', tid);
  return row;
}

export const getSuitId = (tid: number): number => getCfg(tid)?.suitId ?? 0;
export const getStar = (tid: number): number => getCfg(tid)?.starLevel ?? 0;
export const getPart = (tid: number): number => getCfg(tid)?.equipPart ?? 0;
export const getQuality = (tid: number): number => getCfg(tid)?.quality ?? 0;
export const getEquipAttr = (tid: number): Gain | undefined => getCfg(tid)?.equipAttr;

export function getEquipName(tid: number): string {
  const row = getCfg(tid);
  return row ? L.getLan(row.equipName) : '战灵装备';
}

export const getSuitCfg = (suitId: number, star: number): Cfg<'WarSpiritSuitCfg'> | undefined =>
  ConfigUtils.getWarSpiritSuitMap(suitId, star);

/** The piece's quarter of its suit's picture. */
export function getSuitPic(tid: number): string {
  const row = getCfg(tid);
  const suit = row && getSuitCfg(row.suitId, row.starLevel);
  return suit ? PathMgr.getWarSpiritPic(`${suit.suitPicture1}_0${row.equipPart}.png`) : '';
}

/** An attribute that is unknown, as in a battle report, stays an empty element. */
export const getAttrValue = (attrs: readonly (RandomAttr | undefined)[]): (Gain | undefined)[] =>
  attrs.map(attr => {
    const row = attr && C.WarSpiritAttrCfg[attr.id];
    return row && { type: row.attrType, attr: row.attrId, num: attr.num };
  });

export const getAttrName = ({ id }: RandomAttr): string =>
  L.getLan(C.RoleAttributeCfg[C.WarSpiritAttrCfg[id]?.attrId ?? 0]?.name ?? 0);

export function checkAttrMax(id: number, value: number): boolean {
  const row = C.WarSpiritAttrCfg[id];
  if (!row) sayError('WarSpiritAttrCfg == null,id=', id);
  return row !== undefined && value >= row.attrMax;
}

export const getBaptizeCost = (tid: number) => C.WarSpiritBaptizeCostCfg[getQuality(tid)]?.cost;

/** The star of a bonus is the highest that `needed` pieces of the suit reach. */
function suitState(pieces: readonly WarSpiritInfo[], suitId: number, needed: number): SuitState {
  const stars = pieces.filter(({ tid }) => getSuitId(tid) === suitId).map(({ tid }) => getStar(tid));
  const star = stars.sort((a, b) => b - a)[needed - 1] ?? 0;
  return { activate: stars.length >= needed, star, count: stars.length };
}

export const checkSuitActivate2 = (pieces: readonly WarSpiritInfo[], suitId: number): SuitState =>
  pieces.length < 2 ? NO_SUIT : suitState(pieces, suitId, 2);
export const checkSuitActivate4 = (pieces: readonly WarSpiritInfo[], suitId: number): SuitState =>
  suitState(pieces, suitId, 4);

function suitGains(worn: readonly WarSpiritInfo[], suitId: number): (Gain | undefined)[] {
  const two = getSuitCfg(suitId, checkSuitActivate2(worn, suitId).star);
  const four = getSuitCfg(suitId, checkSuitActivate4(worn, suitId).star);
  return [two?.suitAttr2, four?.suitSkill4 ? undefined : four?.suitAttr4];
}

/** Base attributes, random attributes and suit bonuses, with one entry for each attribute and type. */
export function getTotalAttr(pieces: readonly WarSpiritInfo[]): Gain[] {
  const worn = pieces.filter(({ use }) => use);
  const suits = [...new Set(worn.map(({ tid }) => getSuitId(tid)))].sort((a, b) => a - b);
  const gains = [
    ...worn.flatMap(({ tid, extraAttr }) => [getEquipAttr(tid), ...getAttrValue(extraAttr)]),
    ...suits.flatMap(suitId => suitGains(worn, suitId)),
  ];
  const total: Gain[] = [];
  AUtils.CombineAttrArr(
    total,
    gains.flatMap(gain => gain ?? []),
  );
  return total;
}
