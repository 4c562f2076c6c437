import { ItemBox } from '#core/component/ItemBox';
import { C } from '#core/config/C';
import { L } from '#core/config/L';
import { PathMgr } from '#core/utils/PathMgr';
import type { Nodes } from '#generated/nodes';

export interface BattleStarItem extends Nodes<'components/BattleStarItem'> {}

export interface StarCondition {
  /** Of `FightTypeStarCfg`. */
  id: number;
  /** Whether it was met. */
  state: boolean | number;
  isLast?: boolean;
}

export const starConditions = (ids: readonly number[], met: readonly number[]): StarCondition[] =>
  ids.map((id, i) => ({ id, state: met.includes(id), isLast: i === ids.length - 1 }));

/** A star condition of a fight, and whether it was met. */
export class BattleStarItem extends ItemBox<StarCondition> {
  setInfo(condition: StarCondition): void {
    this.updateCell(condition);
  }

  setCustomStyle({ width, color }: { width?: number; color?: string }): void {
    if (width) this.width = width;
    if (color) this.lbl_des.color = color;
  }

  protected override dataChanged(): void {
    const { id, state, isLast } = this.item;
    this.img_line.visible = !isLast;
    this.lbl_des.text = L.getLan(C.FightTypeStarCfg[id]?.name ?? 0);
    this.img_star.src = PathMgr.getComMainPath(state ? 'com_star8' : 'com_star9');
  }
}
