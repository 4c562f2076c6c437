import type { ComButton } from '#app/components/extend/ComButton';
import type { IconButton } from '#app/components/extend/IconButton';
import type { ItemIcon } from '#app/components/extend/ItemIcon';
import { ItemData } from '#app/data/ItemData';
import { AView } from '#core/base/AView';
import { L } from '#core/config/L';
import { PathMgr } from '#core/utils/PathMgr';
import { ViewMgr } from '#core/view/ViewMgr';
import { type Image, type Label, type Node, subjects } from '#engine';
import { EItemCilckType } from '#enums/EItemCilckType';
import type { RoleAttrEnum } from '#enums/RoleAttrEnum';
import type { GetPathView } from './GetPathView';
import { goodsOffer, type OfferedGoods } from './goodsOffer';

/** What the scene of every card has. */
interface Card {
  box_all: Node;
  itemIcon: ItemIcon;
  lbl_name: Label;
  m_pPath: Image;
  m_pPathComp: GetPathView;
  btn_box: Node;
  btn_1: ComButton;
  btn_2: ComButton;
  btn_3: ComButton;
  box_buy: Node;
  btn_buy: IconButton;
}

/** A panel below the card, the button that opens it, and that button's picture. */
interface Panel {
  key: Image;
  panel: Node;
  picture: string;
}

/** Three or four buttons share this width, without the gaps between them. */
const BUTTONS_WIDTH = 392;

/** The base of tip cards, which stay centred whatever their height. */
export abstract class TipsCard<Data> extends AView<Data> {
  override readonly purpose = 'dialog';
  private readonly panels: Panel[] = [];

  protected get card(): Card {
    return this as unknown as Card;
  }

  protected override onCreate(): void {
    const { box_all } = this.card;
    box_all.on('resize', this, () => ViewMgr.resize(this));
    // It comes up under the finger that has tapped the item. A second tap must neither use that nor lead away.
    subjects.set(box_all, this);
  }

  protected showName(name: string, colour: string): void {
    const { lbl_name } = this.card;
    lbl_name.text = name;
    lbl_name.color = colour;
  }

  /** The icon and the name of a piece of gear. Without a quality its row is missing, and only the icon shows. */
  protected showItem(kind: RoleAttrEnum, id: number, nameId = 0, quality?: number): void {
    this.card.itemIcon.clickType = EItemCilckType.None;
    this.card.itemIcon.setItem(kind, id, 0);
    if (quality !== undefined)
      this.showName(nameId ? L.getLan(nameId) : `${id}`, ItemData.getColorByQua(quality, true));
  }

  // --- Panels ------------------------------------------------------------------------------

  protected addPanel(key: Image, panel: Node, picture: string): void {
    const added = { key, panel, picture };
    this.panels.push(added);
    key.visible = true;
    key.on('click', this, () => this.unfold(panel.visible ? null : panel));
  }

  /** Adds the sources panel; false if there are no sources. */
  protected addPaths(getPath: string): boolean {
    const { m_pPath, m_pPathComp } = this.card;
    if (!getPath || getPath === '0' || !m_pPathComp.setPathData(getPath, this)?.length) return false;
    this.addPanel(m_pPath, m_pPathComp, 'com_path');
    return true;
  }

  /** Opens one panel, and closes the others. */
  protected unfold(open: Node | null): void {
    for (const { key, panel, picture } of this.panels) {
      panel.visible = panel === open;
      key.src = PathMgr.getComUiPath(picture + (panel.visible ? '2' : ''));
    }
  }

  // --- Buttons -----------------------------------------------------------------------------

  protected offer(button: ComButton, text: string, act: () => void): void {
    button.text = text;
    button.visible = true;
    button.on('click', this, act);
  }

  /** Does something that opens another screen, and closes the card. */
  protected leave(go: () => void): void {
    go();
    this.close();
  }

  /** The buy button below the card, if `source` (the name of a click source) is a shop. */
  protected offerGoods(source: string, goods: OfferedGoods = {}): void {
    const offer = goodsOffer(source, goods);
    if (!offer) return;
    const { box_buy, btn_buy } = this.card;
    box_buy.visible = true;
    btn_buy.setItemJSON(offer.cost);
    subjects.set(btn_buy, this, 'decision');
    btn_buy.on('click', this, () => offer.buy() && this.close());
  }

  /** Without a button there is no room for one. */
  protected fitButtons(): void {
    const { btn_box } = this.card;
    const shown = btn_box.children.filter(({ visible }) => visible);
    btn_box.visible = shown.length > 0;
    if (shown.length > 2) for (const button of shown) button.width = BUTTONS_WIDTH / shown.length;
  }
}
