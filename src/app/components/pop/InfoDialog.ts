import { AView } from '#core/base/AView';
import { alog } from '#core/common/log';
import { type Callback, callBack, type Pointer } from '#engine';
import { ButtonState } from '#enums/ComEnums';
import type { GItem } from '#formats/records';
import type { Nodes } from '#generated/nodes';
import type { IconButton } from '../extend/IconButton';
import { carryOut } from './answeredQuestions';

export interface InfoDialog extends Nodes<'components/InfoDialog'> {}

/** A dialog's content, posted with `EEvent.Tips`. Texts may hold markup. */
export interface DialogData {
  title?: string;
  hideTitle?: boolean;
  content?: string;
  content2?: string;
  state?: 'oneBtn' | 'twoBtn' | 'noBtn';
  confirmText?: string;
  cancelText?: string;
  confirmState?: ButtonState;
  cancelState?: ButtonState;
  /** The cost of confirming, then that of cancelling. */
  itemList?: GItem[];
  /** Shows a check box with this state. Its handler is called at once, and on each change. */
  check?: boolean;
  checkBoxText?: string;
  checkBoxHandler?: Callback<[on: boolean]>;
  confirmHandler?: Callback<[pointer: Pointer]>;
  cancelHandler?: Callback<[pointer: Pointer]>;
  cost?: GItem;
  /** Tells the question from others in the same words, such as the id of the task in its row. */
  about?: number;
  /** Nothing but its own button ends the dialog. */
  insists?: boolean;
  /** Called with the open dialog, for a caller that may close it. */
  opened?: (dialog: AView) => void;
}

const BROWN = '#6C3A2A';
/** From the middle to each of two buttons. */
const BUTTON_SHIFT = 120;
/** What stands above and below the texts together, and the least height of the whole. */
const ROOM = { around: 226, least: 360 };

/** The common confirmation dialog. Either button closes it. */
export class InfoDialog extends AView<DialogData> {
  override $viewName = 'InfoDialog';
  override readonly purpose = 'question';

  /** For the guide. */
  get sureBtn(): IconButton {
    return this.btnConfirm;
  }

  protected override onCreate(): void {
    const data = this.viewInfo?.data;
    if (!data) return;
    this.com_title.visible = !data.hideTitle;
    this.com_title.setTextCon(data.title ?? '提示', 32, BROWN);
    this.lblContent.text = data.content ?? '';
    this.lblContent2.text = data.content2 ?? '';
    this.lblContent2.visible = Boolean(data.content2);
    this.showCheck(data);
    this.showCost(data.cost);
    this.showButtons(data);
    this.height = Math.max(ROOM.least, this.box_body.height + ROOM.around);
  }

  private showCheck({ check, checkBoxText = '', checkBoxHandler = null }: DialogData): void {
    const box = this.checkBox;
    box.visible = check !== undefined;
    if (check === undefined) return;
    box.text = checkBoxText;
    box.textColor = BROWN;
    box.check = check;
    callBack(checkBoxHandler, check);
    box.setCheckCallback(this, () => callBack(checkBoxHandler, box.check));
  }

  private showCost(cost?: GItem): void {
    this.box_cost.visible = Boolean(cost);
    if (!cost) return;
    this.item_cost.setItem(cost.attr, cost.id, 0);
    this.item_costNum.text = `x${cost.num}`;
  }

  private showButtons(data: DialogData): void {
    const { state = 'oneBtn', itemList = [] } = data;
    const { btnConfirm, btnCancel } = this;
    this.setButton(btnConfirm, data.confirmText ?? '确定', data.confirmState ?? ButtonState.YellowSmall, itemList[0]);
    this.setButton(btnCancel, data.cancelText ?? '取消', data.cancelState ?? ButtonState.RedSmall, itemList[1]);
    btnConfirm.name = '_confirm';
    btnCancel.name = '_cancel';
    btnConfirm.visible = state !== 'noBtn';
    btnCancel.visible = state === 'twoBtn';
    btnConfirm.centerX = state === 'twoBtn' ? BUTTON_SHIFT : 0;
    btnCancel.centerX = -BUTTON_SHIFT;
    btnConfirm.on('click', this, this.onConfirm);
    btnCancel.on('click', this, this.onCancel);
  }

  private setButton(button: IconButton, text: string, state: ButtonState, item?: GItem): void {
    button.text = text;
    button.currentState = state;
    if (item) button.setItemJSON(item);
    else button.hideItem();
  }

  private onConfirm(pointer: Pointer): void {
    alog('onConfirmClick');
    this.answer(this.viewInfo?.data?.confirmHandler, pointer);
  }

  private onCancel(pointer: Pointer): void {
    alog('onCancelClick');
    this.answer(this.viewInfo?.data?.cancelHandler, pointer);
  }

  /** Closes this dialog alone: a view that the handler has opened stays. */
  private answer(handler: Callback<[pointer: Pointer]> = null, pointer: Pointer): void {
    carryOut(this.viewInfo?.data ?? {}, () => callBack(handler, pointer));
    this.close();
  }
}
