import { ItemBox } from '#core/component/ItemBox';
import type { Nodes } from '#generated/nodes';

export interface ListFuncTabItem extends Nodes<'rank/ListRankFuncItem'> {}

export enum StripPlace {
  First = 0,
  Middle = 1,
  Last = 2,
}

export const placeInStrip = (index: number, count: number): StripPlace =>
  index === 0 ? StripPlace.First : index === count - 1 ? StripPlace.Last : StripPlace.Middle;

export interface FuncTab {
  funcName: string;
  type: StripPlace;
  red?: boolean;
}

/** A tab of a strip. The first and the last one have a rounded end. */
export class ListFuncTabItem extends ItemBox<FuncTab> {
  protected override dataChanged(): void {
    const { funcName, type, red = false } = this.item;
    this.lbl_name.text = funcName;
    this.box_middle.visible = type === StripPlace.Middle;
    this.box_end.visible = type !== StripPlace.Middle;
    this.box_end.scaleX = type === StripPlace.Last ? -1 : 1;
    this.img_red.visible = red;
  }

  protected override showSelected(selected: boolean): void {
    this.img_middleOn.visible = this.img_endOn.visible = selected;
  }
}
