import { AUtils } from '#app/utils/AUtils';
import { FuncUtils } from '#app/utils/FuncUtils';
import type { AView } from '#core/base/AView';
import { ItemBox } from '#core/component/ItemBox';
import { C } from '#core/config/C';
import { L } from '#core/config/L';
import type { Nodes } from '#generated/nodes';

export interface PathItem extends Nodes<'tips/PathItem'> {}

/** A chain of jumps, the last of which names the place. */
export interface PathRow {
  ids: readonly number[];
  /** Closes once the player is on the way. */
  parent: AView | null;
}

/** One way to win something. */
export class PathItem extends ItemBox<PathRow> {
  protected override onCreate(): void {
    this.soundClose = false;
    this.on('click', this, this.onGo);
  }

  protected override dataChanged(): void {
    const { desId, functionId } = C.InterfaceIdCfg[this.item.ids.at(-1)!]!;
    this.lbl_name.text = desId ? L.getLan(desId) : AUtils.getFunctionOpenName(functionId);
  }

  private onGo(): void {
    const { ids, parent } = this.item;
    if (FuncUtils.funJump2Arr(ids)) parent?.close();
  }
}
