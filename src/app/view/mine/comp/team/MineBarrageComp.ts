import type { MineChatEntry } from '#app/data/MineTeamData';
import { AUtils } from '#app/utils/AUtils';
import { TextUtils } from '#app/utils/TextUtils';
import { AComponent } from '#core/component/AComponent';
import { Pool, tweens } from '#engine';
import type { Nodes } from '#generated/nodes';
import { MineBarrageItem } from '../../listItem/MineBarrageItem';
import { chatMarkup } from '../../listItem/MineChatListItem';
import { emptyPool } from '../../shared';

export interface MineBarrageComp extends Nodes<'mine/comp/team/MineBarrageComp'> {}

const POOL = 'MineBarrageItem';
const COLOURS = ['#5DD035', '#EC8811', '#E7D21E'];
const PIXELS_PER_MS = 0.2;

/** Flies the team's chat lines across the map. */
export class MineBarrageComp extends AComponent {
  addBarrage({ nick, chatText }: MineChatEntry): void {
    const line = this.addChild(Pool.take(POOL, () => new MineBarrageItem()));
    const text = `${TextUtils.fromPlayer(nick)}:${chatMarkup(chatText)}`;
    line.show(TextUtils.setColorString(text, COLOURS[AUtils.random(0, COLOURS.length - 1)]));
    line.moveTo(this.width, AUtils.random(0, this.height - line.height));
    const ms = Math.round((this.width + line.width) / PIXELS_PER_MS);
    tweens.to(line, { x: -line.width }, ms, { done: () => Pool.give(POOL, line) });
  }

  protected override doDestroy(): void {
    emptyPool(POOL);
  }
}
