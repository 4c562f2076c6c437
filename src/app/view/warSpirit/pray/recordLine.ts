import { ItemData } from '#app/data/ItemData';
import { TextUtils } from '#app/utils/TextUtils';
import { C } from '#core/config/C';
import { L } from '#core/config/L';
import type { MsgWinningRecord } from '#formats/messages/warSpirits';

const TEXT_RECORD = 90911032;

/** Who won what, as markup. The player's own prizes have no name. */
export function recordLine({ name, rewId }: MsgWinningRecord, onDark = true): string {
  const prize = C.WarSpiritBlessCfg[rewId]?.rew;
  if (!prize) return '';
  const colour = ItemData.getColorByQua(ItemData.getItemQuality(prize.attr, prize.id), onDark);
  const prizeName = TextUtils.setColorString(ItemData.getItemNameByJson(prize), colour);
  return L.getLanFM(TEXT_RECORD, TextUtils.fromPlayer(name), `${prizeName}x${prize.num}`);
}
