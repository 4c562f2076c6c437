import { HangUpData } from '#app/data/HangUpData';
import { ItemBox } from '#core/component/ItemBox';
import { C } from '#core/config/C';
import { L } from '#core/config/L';
import type { Cfg } from '#formats/records';
import { LEVELS } from '#formats/stage';
import type { Nodes } from '#generated/nodes';

export interface GroupGiftItem extends Nodes<'groupGift/GroupGiftItem'> {}

/** `state` is 1 once the row is paid. */
export type GroupGiftRow = Cfg<'GrowthFundsRewCfg'> & { state: number };

/** One reward of the growth fund, with the player's progress to its stage. */
export class GroupGiftItem extends ItemBox<GroupGiftRow> {
  protected override dataChanged(): void {
    const { desc, reward, chapters, state } = this.item;
    const frontier = HangUpData.maxMainLine;
    const goal = C.MainLineCfg[chapters];
    this.lbl_des.text = L.getLan(desc);
    this.rewards.show(reward.slice(0, 1));
    this.bar.max = HangUpData.getMission(chapters);
    this.bar.value = HangUpData.getMission(frontier.id);
    this.bar.setText(`${stageBefore(frontier)}/${goal?.chap ?? 0}-${goal?.level ?? 0}`);
    this.img_given.visible = state === 1;
  }
}

/** "2-10" for stage 3-1. The first stage has none before it. */
function stageBefore({ chap, level }: Cfg<'MainLineCfg'>): string {
  if (level > 1) return `${chap}-${level - 1}`;
  return chap > 1 ? `${chap - 1}-${LEVELS}` : '1-1';
}
