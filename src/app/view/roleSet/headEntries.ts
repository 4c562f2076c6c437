import { ItemData } from '#app/data/ItemData';
import { HeadType, RoleSetData } from '#app/data/RoleSetData';
import { C, rowsOf } from '#core/config/C';
import { ConfigUtils } from '#core/config/ConfigUtils';
import { TimeUtils } from '#core/utils/TimeUtils';
import type { Cfg } from '#formats/records';

// What the lists of heads and frames show: copies of the tables' rows with what the player has of them.

/** The portrait of a hero or a skin. */
export interface HeadEntry {
  headId: number;
  mateID: number;
  headType: HeadType;
  isSelect: boolean;
  isRed: boolean;
}

/** What stands first in its list. */
export enum Owned {
  Active = 0,
  /** Its item waits to be used. */
  Held = 1,
  None = 2,
}

interface Won {
  quality: number;
  num: number;
  state: Owned;
  endTime: number;
  isUsing: boolean;
}
export interface SpHeadEntry extends Cfg<'CharIconCfg'>, Won {
  isRed: boolean;
}
export type FrameEntry = Cfg<'HeadBoxCfg'> & Won;

const fileOf = ({ type, mateId }: Cfg<'CharIconCfg'>): string | undefined =>
  type === HeadType.Skin ? C.HeroSkinCfg[mateId]?.skinIcon : C.HeroCfg[mateId]?.icon;

/** The owned heads of a kind; of those that look alike the first. */
export function headEntries(type: HeadType.Hero | HeadType.Skin): HeadEntry[] {
  const fresh = type === HeadType.Skin ? RoleSetData.newSkin : RoleSetData.newHead;
  const rows = RoleSetData.activeHeads.map(id => C.CharIconCfg[id]).filter(row => row?.type === type);
  const files = new Set<string>();
  const entries: HeadEntry[] = [];
  for (const row of rows as Cfg<'CharIconCfg'>[]) {
    const { headId, mateId } = row;
    const file = fileOf(row);
    if (!file || files.has(file)) continue;
    files.add(file);
    const isSelect = headId === RoleSetData.getHead();
    entries.push({ headId, mateID: mateId, headType: type, isSelect, isRed: fresh.includes(headId) });
  }
  return entries;
}

function owned(propId: number, until: number | undefined): Omit<Won, 'isUsing'> {
  const num = ItemData.getPropNum(propId);
  const state = until !== undefined ? Owned.Active : num ? Owned.Held : Owned.None;
  return { quality: C.PropCfg[propId]?.quality ?? 0, num, state, endTime: until ?? 0 };
}

/** The heads that are won for some days. */
export function spHeadEntries(): SpHeadEntry[] {
  const now = TimeUtils.getServerTime();
  const active = new Map(
    RoleSetData.activeSpHeads.filter(({ endTime }) => endTime > now).map(({ head, endTime }) => [head, endTime]),
  );
  const rows = ConfigUtils.getPkeyList('CharIconCfg', HeadType.Limited).map(id => C.CharIconCfg[id]!);
  const entries = rows.map(row => ({
    ...row,
    ...owned(row.value.id, active.get(row.headId)),
    isUsing: row.headId === RoleSetData.getHead(),
    isRed: RoleSetData.newSp.includes(row.headId),
  }));
  return entries.sort((a, b) => a.state - b.state || b.headId - a.headId);
}

export function frameEntries(): FrameEntry[] {
  const active = new Map(RoleSetData.activeBorders.map(({ id, endTime }) => [id, endTime]));
  const entries = rowsOf(C.HeadBoxCfg)
    .filter(({ isShow }) => isShow)
    .map(row => ({
      ...row,
      ...owned(row.propId, active.get(row.id)),
      isUsing: row.id === RoleSetData.getFrame(),
    }));
  return entries.sort((a, b) => a.state - b.state || a.order - b.order);
}
