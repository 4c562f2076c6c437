import { MoneyMgr } from '#app/manager/MoneyMgr';
import { sayError } from '#core/common/log';
import { C, rowsOf } from '#core/config/C';
import type { ChuringaBase, EpigraphData, EquipBase } from '#formats/messages/gear';
import type { Cfg } from '#formats/records';
import { type Counted, withRows } from './counted';

// Whether the bag holds gear that would serve a hero better than what the hero wears.

/** The first difference decides; false for equals. */
function beats(a: readonly (number | boolean)[], b: readonly (number | boolean)[]): boolean {
  const at = a.findIndex((value, i) => Number(value) !== Number(b[i]));
  return at >= 0 && Number(a[at]) > Number(b[at]);
}

/** Of one quality, what serves the hero's own job comes first, then more stars, as when the best is put on. */
export function hasBetterEquip(owned: Counted<EquipBase>, equipId: number, job: number): boolean {
  const worn = C.EquipCfg[equipId];
  if (!worn) return false;
  const rank = ({ quality, specialType, starLevel }: Cfg<'EquipCfg'>) => [
    quality,
    specialType !== 0 && specialType === job,
    starLevel,
  ];
  return withRows(owned, C.EquipCfg).some(
    ([, row]) => row.equipPart === worn.equipPart && beats(rank(row), rank(worn)),
  );
}

export function hasBetterShenqi(owned: Counted<ChuringaBase>, churingaId: number): boolean {
  const worn = C.ChuringaCfg[churingaId];
  if (!worn) {
    sayError('_churingaCfg == null,churingaId=', churingaId);
    return false;
  }
  return withRows(owned, C.ChuringaCfg).some(([, row]) =>
    beats([row.quality, row.starLv], [worn.quality, worn.starLv]),
  );
}

// --- Inscriptions ----------------------------------------------------------------------------

function ming(temId: number): Cfg<'MingCfg'> | undefined {
  const row = C.MingCfg[temId];
  if (!row) sayError('MingCfg = null', temId);
  return row;
}

/** What an inscription becomes when it is raised: the next row, while it continues this one. */
function nextMing({ mingId, type, quality, lv }: Cfg<'MingCfg'>): Cfg<'MingCfg'> | null {
  const next = C.MingCfg[mingId + 1];
  return next?.type === type && next.quality === quality && next.lv > lv ? next : null;
}

export function isMingAtTop(temId: number): boolean {
  const row = ming(temId);
  return row !== undefined && !nextMing(row);
}

/** Better ones may ask for more stars than the hero has. */
export function hasBetterMing(owned: Counted<EpigraphData>, temId: number, star: number): boolean {
  const worn = ming(temId);
  if (!worn) return false;
  return withRows(owned, C.MingCfg).some(
    ([, { type, heroLv, quality, lv }]) =>
      type === worn.type && heroLv <= star && quality > worn.quality && lv >= worn.lv,
  );
}

export function canRaiseMing(temId: number, star: number): boolean {
  const row = ming(temId);
  const next = row && nextMing(row);
  if (!next || star < next.heroLv) return false;
  return row.cost.length > 0 && MoneyMgr.checkJsonList(row.cost);
}

// --- Crystals --------------------------------------------------------------------------------

export const crystalAttributes = (crisId: number, crisType: number): Cfg<'AttrCrisCfg'> | undefined =>
  rowsOf(C.AttrCrisCfg).find(row => row.crisId === crisId && row.crisType === crisType);
