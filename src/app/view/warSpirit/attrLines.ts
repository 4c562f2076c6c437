import { getAttrStr } from '#app/data/hero/strength';
import type { AView } from '#core/base/AView';
import { ViewMgr } from '#core/view/ViewMgr';
import type { Label } from '#engine';
import type { Cfg } from '#formats/records';

/** A random attribute's value: without a sign, shares with two decimals. */
export const rolledValue = ({ attrType, attrId }: Cfg<'WarSpiritAttrCfg'>, value: number): string =>
  getAttrStr(attrType, attrId, value, false, 2);

/** Fills a card that is as high as its lines. */
export function showLines(card: AView & { lbl_lines: Label }, lines: readonly string[]): void {
  const { lbl_lines } = card;
  lbl_lines.text = lines.join('\n');
  card.height = lbl_lines.y + lbl_lines.height + 36;
  ViewMgr.resize(card);
}
