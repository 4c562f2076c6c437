import { ItemData } from '#app/data/ItemData';
import { isCheckRed, Mark, nextMark } from '#app/data/item/marks';
import { ItemModel } from '#app/model/ItemModel';
import { ArraySort, SortTools } from '#app/utils/SortTools';
import { GameConst } from '#client/GameConst';
import { C } from '#core/config/C';
import { R } from '#core/R';
import { TimeUtils } from '#core/utils/TimeUtils';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import type { GProp } from '#formats/messages/props';
import { PropItem } from '../comp/PropItem';
import { BagBaseView2 } from './BagBaseView2';

/** What has run out and is not kept. */
function isGone({ propId, overDueTime }: GProp): boolean {
  return overDueTime > 0 && overDueTime < TimeUtils.getServerTime() && C.PropCfg[propId]?.autoDestory === 1;
}

/** Such props get no red point in builds without payments. */
const leadsToPayment = (propId: number): boolean => C.PropCfg[propId]?.value[0]?.func === EFuncType.Charge;

/** Each look at the props marks them as seen. */
function mark(props: readonly GProp[]): void {
  const { propRedData: marks } = ItemData;
  // Copies of one prop have one point.
  const shining = new Set(props.filter(isCheckRed).map(({ propId }) => propId));
  for (const { propId } of props) if (leadsToPayment(propId) && !GameConst.isPay()) marks[propId] = Mark.Seen;
  for (const id of shining) marks[id] = nextMark(id, marks[id]);
}

/** The props of the bag: whatever is neither a piece nor gear. */
export class PropBag2 extends BagBaseView2 {
  override readonly funType = EFuncType.BagProp;
  protected override readonly changes = [EEvent.Bag_UpdateProp];

  protected override onCreate(): void {
    this.m_pList.cell = PropItem;
    super.onCreate();
  }

  protected override onEnable(): void {
    this.updateList();
  }

  protected override onDisable(): void {
    mark(ItemData.getProp(false).filter(prop => !isGone(prop)));
    R.notifyView(EEvent.Bag_PropDisable);
  }

  override updateList(): void {
    const all = ItemData.getProp(false);
    const props = all.filter(prop => !isGone(prop));
    mark(props);
    const entries = props.map(data => {
      const { redPoint, score, id: propId } = C.PropCfg[data.propId]!;
      return { data, redPoint, score, propId };
    });
    const { LOWER, UPPER } = ArraySort;
    this.fill(SortTools.MoreKeysSorter(entries, ['redPoint', 'score', 'propId'], [LOWER, UPPER, UPPER]));
    const gone = all.filter(isGone);
    if (gone.length) ItemModel.removeItem(gone.map(({ propCode }) => propCode));
  }
}
