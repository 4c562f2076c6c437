import type { ComButton } from '#app/components/extend/ComButton';
import type { ItemIcon } from '#app/components/extend/ItemIcon';
import type { NumInput } from '#app/components/extend/NumInput';
import type { Selector } from '#app/components/extend/Selector';
import type { PopUpComp } from '#app/components/pop/PopUpComp';
import { ItemData } from '#app/data/ItemData';
import { MoneyMgr } from '#app/manager/MoneyMgr';
import { AUtils } from '#app/utils/AUtils';
import { AView } from '#core/base/AView';
import { PathMgr } from '#core/utils/PathMgr';
import type { Image, Label, Node } from '#engine';
import type { GItem } from '#formats/records';

/** What the scene of every such window has; the icon only where there is an item. */
interface Dialog {
  popUp: PopUpComp;
  itemIcon: ItemIcon;
  com_selector: Selector;
  com_numIn: NumInput;
  btn_sure: ComButton;
  box_cost: Node;
  img_cost: Image;
  lbl_cost: Label;
  lbl_owned: Label;
}

interface Question {
  /** Without a title, the item's name in the colour of its quality. */
  title?: string;
  /** Shown as the icon. */
  item?: GItem;
  button: string;
  max: number;
  min?: number;
  /** The first value; by default `min`. */
  value?: number;
  step?: number;
  /** Whether the number can be typed. */
  typed?: boolean;
  /** Whether the limits show their toasts. */
  tips?: boolean;
  /** Whether those of the buttons do, too. */
  buttonTips?: boolean;
}

/** The most units of one purchase. */
export const MOST_AT_ONCE = 100;

/** Of an amount that covers the total, and of one that doesn't. */
type Colours = readonly [enough: string, short: string];

export const QUICK_BUY_COLOURS: Colours = ['#00a600', '#ff0000'];
const SHOP_COLOURS: Colours = ['#5dd035', '#f43d29'];

/** The base of dialogs that ask for a count, by buttons or by typing. */
export abstract class CountDialog<Data> extends AView<Data> {
  override readonly purpose = 'dialog';

  protected get dialog(): Dialog {
    return this as unknown as Dialog;
  }

  protected get count(): number {
    return this.dialog.com_selector.value;
  }

  protected ask({
    title,
    item,
    button,
    max,
    min = 1,
    value = min,
    step = 1,
    typed = true,
    tips = true,
    buttonTips = tips,
  }: Question): void {
    const { popUp, com_selector, com_numIn, btn_sure } = this.dialog;
    if (item) this.dialog.itemIcon.setItemJSON(item);
    popUp.title = title ?? ItemData.getItemNameByJson(item!);
    if (title === undefined) popUp.m_pTitle.color = ItemData.getItemQuaColor(item!.attr, item!.id, true);
    btn_sure.text = button;
    btn_sure.on('click', this, this.confirm);
    com_selector.init(value, max, min, step, buttonTips);
    com_selector.setCallback(this.onCount, this);
    this.onCount();
    if (!typed) return;
    com_selector.setNumClickCb(() => com_numIn.isShow(true), this);
    com_numIn.initInput(
      min,
      max,
      number => {
        com_selector.value = number;
        this.onCount();
      },
      tips,
    );
  }

  /** The player may come back from buying the currency. */
  override onRefresh(): void {
    this.onCount();
  }

  /** The number has changed. */
  protected onCount(): void {}
  protected abstract confirm(): void;

  /** Shows what the player owns, coloured, then "/" and the total cost. */
  protected showOwned({ attr, id, num }: GItem, colours = SHOP_COLOURS, total = AUtils.numberFormat(num)): void {
    const { box_cost, img_cost, lbl_cost, lbl_owned } = this.dialog;
    const owned = MoneyMgr.getMoneyNum(attr, id);
    box_cost.visible = true;
    img_cost.src = PathMgr.getIconJSON(attr, id);
    lbl_owned.text = AUtils.numberFormat(owned);
    paint(lbl_owned, colours, owned >= num);
    lbl_cost.text = `/${total}`;
    lbl_owned.parent!.addChild(lbl_cost);
  }

  /** The same the other way round: the total cost, coloured, then "/" and what the player owns. */
  protected showCost({ attr, id, num }: GItem): void {
    const { box_cost, img_cost, lbl_cost, lbl_owned } = this.dialog;
    const owned = MoneyMgr.getMoneyNum(attr, id);
    box_cost.visible = true;
    img_cost.src = PathMgr.getIconJSON(attr, id);
    lbl_cost.text = AUtils.numberFormat(num);
    paint(lbl_cost, QUICK_BUY_COLOURS, owned >= num);
    lbl_owned.text = `/${AUtils.numberFormat(owned)}`;
  }
}

/** The dark colours stand on the parchment without the outline that the light ones need. */
function paint(amount: Label, colours: Colours, isEnough: boolean): void {
  amount.color = colours[isEnough ? 0 : 1];
  if (colours === QUICK_BUY_COLOURS) amount.stroke = 0;
}
