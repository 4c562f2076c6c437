import { AView } from '#core/base/AView';
import { type Callback, callBack } from '#engine';
import type { Nodes } from '#generated/nodes';

export interface ABtnList extends Nodes<'components/BtnList'> {}

export interface BtnListEntry {
  text: string;
  type: number;
}

interface BtnListData {
  list: BtnListEntry[];
  /** Runs with the type of the chosen entry. */
  handler?: Callback<[type: number]>;
}

const ROW = 47;
const RIM = 22;

/** A small column of text buttons that pops up beside something. */
export class ABtnList extends AView {
  constructor(private m_pData: BtnListData = { list: [] }) {
    super();
  }

  protected override onCreate(): void {
    this.m_pList.on('tap', this, this.onChoose);
    this.showEntries();
  }

  updateList(data: BtnListData): void {
    this.m_pData = data;
    this.showEntries();
  }

  private showEntries(): void {
    const { list } = this.m_pData;
    this.m_pList.array = list;
    this.height = ROW * list.length + RIM;
  }

  private onChoose(index: number): void {
    callBack(this.m_pData.handler ?? null, this.m_pData.list[index].type);
  }
}
