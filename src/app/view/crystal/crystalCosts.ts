import { MoneyMgr } from '#app/manager/MoneyMgr';
import { TextUtils } from '#app/utils/TextUtils';
import type { CostFormat, CostLine } from '#app/view/equip/comp/CostLine';
import { C } from '#core/config/C';
import { TipsType } from '#enums/common';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import type { Gain, GItem } from '#formats/records';

const format: CostFormat = (owned, need, isShort) =>
  `${TextUtils.setColorString(owned, isShort ? 'e01b06' : '008409')} / ${need}`;

/** The prop comes first, both in the rows and in the check. */
const ordered = (costs: readonly GItem[]): GItem[] =>
  [...costs].sort((a, b) => Number(b.attr === RoleAttrEnum.Prop) - Number(a.attr === RoleAttrEnum.Prop));

export function showCrystalCosts(lines: readonly CostLine[], costs: readonly GItem[]): void {
  for (const [i, line] of lines.entries()) line.show(ordered(costs)[i], format);
}

/** The first shortage shows where to get more. */
export const canPayCrystal = (costs: readonly GItem[], extra: readonly GItem[] = []): boolean =>
  MoneyMgr.checkJsonList([...ordered(costs), ...extra], TipsType.TIPS);

export const rollAttrs = (crisAttrId: number): readonly Gain[] => C.AttrCrisCfg[crisAttrId]?.crisAttr ?? [];
