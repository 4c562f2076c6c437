import { AComponent } from '#core/component/AComponent';
import { type Callback, callBack, type Node, type Pointer } from '#engine';
import type { Nodes } from '#generated/nodes';

export interface ComCombo extends Nodes<'components/ComCombo'> {}

interface ComboData {
  /** What can be chosen. */
  arr: string[];
  /** What is chosen at first. */
  index: number;
  handle?: Callback<[index: number]>;
}

const ROW = 60;
const RIM = 40;

/** Shows one of several captions; a tap drops all of them down to choose from. */
export class ComCombo extends AComponent {
  private data: ComboData | null = null;
  private mainView: Node | null = null;

  protected override onCreate(): void {
    this.list.selectHandler = index => this.onChoose(index);
    this.list.on('tap', this, this.close);
    this.img_combo.on('click', this, this.onToggle);
    // Presses inside must not close the panel.
    this.on('down', this, stop);
    if (this.data) this.showData();
  }

  /** A press anywhere on the view closes the panel. */
  setData(data: ComboData, mainView: Node): void {
    this.data = data;
    this.mainView = mainView;
    if (this.isCreated && this.isAwaked) this.showData();
  }

  /** Shows the first caption, and leaves the choice as it is. */
  reset(): void {
    this.label.text = this.data?.arr[0] ?? '';
  }

  get isOpenList(): boolean {
    return this.img_list.visible;
  }

  private showData(): void {
    const { arr, index } = this.data!;
    this.img_list.height = ROW * arr.length + RIM;
    this.height = this.img_list.y + this.img_list.height;
    this.list.array = arr;
    this.label.text = arr[index] ?? '';
    this.list.selectedIndex = index;
    this.close();
  }

  private onToggle(): void {
    if (this.isOpenList) {
      this.close();
      return;
    }
    this.img_list.visible = true;
    this.mainView?.once('down', this, this.close);
  }

  private close(): void {
    this.img_list.visible = false;
    this.mainView?.off('down', this, this.close);
  }

  private onChoose(index: number): void {
    const { arr, handle = null } = this.data!;
    this.label.text = arr[index] ?? '';
    callBack(handle, index);
  }

  protected override doDestroy(): void {
    this.mainView?.off('down', this, this.close);
  }
}

const stop = (pointer: Pointer): void => pointer.stopPropagation();
