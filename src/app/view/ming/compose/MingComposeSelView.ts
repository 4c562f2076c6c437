import type { SortEntry } from '#app/components/extend/sort/SortPanelComp';
import { MsgTips } from '#app/components/pop/MsgTips';
import { haveSameIds } from '#app/utils/records';
import type { MingCopy } from '#app/view/ming/MingRosolveItem';
import { AView } from '#core/base/AView';
import { C } from '#core/config/C';
import { L } from '#core/config/L';
import { R } from '#core/R';
import { TypeSort } from '#enums/ComEnums';
import { EEvent } from '#enums/event/EEvent';
import { ProtoDef } from '#enums/ProtoDef';
import type { Nodes } from '#generated/nodes';
import { composeQualities, firstUsable, MAX_CHOSEN, pickerRows, takeOut } from './choice';

export interface MingComposeSelView extends Nodes<'mingCompose/MingComposeSelView'> {}

const TEXT_CHOSEN = 2027010;
const TEXT_ONE_QUALITY = 2027011;
const TEXT_TOO_MANY = 2027014;

/** Chooses the materials of an inscription compose. Only its confirm button hands the choice over. */
export class MingComposeSelView extends AView<readonly number[]> {
  override $viewName = 'MingComposeSelView';
  private selIds: number[] = [];
  private curQ = 0;
  private curType = 0;

  /** The quality of the choice, 0 while it is empty. */
  private get selectQ(): number {
    return C.MingCfg[this.selIds[0]]?.quality ?? 0;
  }

  protected override onCreate(): void {
    this.selIds = [...(this.viewInfo!.data ?? [])];
    this.closeWhenDone(ProtoDef.MingCompose);
    this.list.on('tap', this, this.onTap);
    this.btn_sure.on('click', this, () => {
      R.notifyView(EEvent.MingComposeUpdate, this.selIds);
      this.close();
    });
    const dataList = composeQualities();
    const initQ = this.selectQ || (firstUsable(dataList) ?? dataList[0]);
    const onFilter = ([quality, type]: SortEntry[]): void => {
      this.curQ = quality.index;
      this.curType = type.index;
      this.list.array = pickerRows(this.selIds, this.curQ, this.curType);
      this.showCount();
    };
    this.com_sort.init([TypeSort.Color, TypeSort.Ming], onFilter, 0, [
      { dataList, defaultSel: dataList.indexOf(initQ) + 1 },
    ]);
  }

  /** The details of a material lead to where there are more. While the bag is the same, the cells keep their order. */
  override onRefresh(): void {
    this.selIds = takeOut(this.selIds).held;
    const cells = pickerRows(this.selIds, this.curQ, this.curType);
    if (haveSameIds(cells, this.list.array as MingCopy[], ({ row }) => row.mingId)) return;
    this.list.update(cells);
    this.showCount();
  }

  private showCount(): void {
    this.lbl_count.text = L.getLanFM(TEXT_CHOSEN, `${this.selIds.length}/${MAX_CHOSEN}`);
  }

  private onTap(index: number): void {
    const copy = this.list.getItem<MingCopy>(index)!;
    const { mingId, quality, type } = copy.row;
    if (copy.selected) {
      this.selIds.splice(this.selIds.indexOf(mingId), 1);
      copy.selected = false;
      if (quality !== this.curQ || (this.curType && type !== this.curType)) this.list.deleteItem(index);
    } else if (this.selIds.length >= MAX_CHOSEN) MsgTips.tipsError2Tag(TEXT_TOO_MANY);
    else if (this.selectQ && this.selectQ !== quality) MsgTips.tipsError2Tag(TEXT_ONE_QUALITY);
    else {
      this.selIds.push(mingId);
      copy.selected = true;
    }
    this.list.redraw();
    this.showCount();
  }
}
