import { ItemBox } from '#core/component/ItemBox';
import { R } from '#core/R';
import { EEvent } from '#enums/event/EEvent';
import type { Nodes } from '#generated/nodes';

export interface BattleTeamSetItem extends Nodes<'battleSet/multiplex/BattleTeamSetItem'> {}

declare module '#core/notifications' {
  interface Bodies {
    [EEvent.Battle_TeamSetUpdate]: { isJoin: boolean; data: number[] };
  }
}

/** Six hero ids, and whether they stand in a team. */
export interface LineUpChoice {
  data: number[];
  isJoin: boolean;
}

export class BattleTeamSetItem extends ItemBox<LineUpChoice> {
  protected override onCreate(): void {
    this.box_check.setCheckCallback(this, () =>
      R.notifyView(EEvent.Battle_TeamSetUpdate, { isJoin: this.box_check.check, data: this.item.data }),
    );
  }

  protected override dataChanged(): void {
    const { data, isJoin } = this.item;
    for (const [slot, place] of this.slots.places.entries()) place.setData(data[slot]);
    this.box_check.check = isJoin;
  }
}
