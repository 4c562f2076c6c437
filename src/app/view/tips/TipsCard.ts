import type { ComButton } from '#app/components/extend/ComButton';
import { AView } from '#core/base/AView';
import { PathMgr } from '#core/utils/PathMgr';
import { ViewMgr } from '#core/view/ViewMgr';
import type { Image, Label, Node } from '#engine';
import type { GetPathView } from './GetPathView';

/** What the scene of every card has. */
interface Card {
  box_all: Node;
  lbl_name: Label;
  m_pPath: Image;
  m_pPathComp: GetPathView;
  btn_box: Node;
  btn_1: ComButton;
  btn_2: ComButton;
  btn_3: ComButton;
}

/** A panel below the card, the key that opens it, and that key's picture. */
interface Panel {
  key: Image;
  panel: Node;
  picture: string;
}

const NAME_WIDTH = 240;

/** Tells of one thing, in the middle of the screen however much there is to say. */
export abstract class TipsCard<Data> extends AView<Data> {
  private readonly panels: Panel[] = [];

  protected get card(): Card {
    return this as unknown as Card;
  }

  protected override onCreate(): void {
    this.card.box_all.on('resize', this, () => ViewMgr.resize(this));
  }

  protected showName(name: string, colour: string): void {
    const { lbl_name } = this.card;
    lbl_name.text = name;
    lbl_name.color = colour;
    lbl_name.scaleX = Math.min(1, NAME_WIDTH / Math.max(1, lbl_name.textWidth));
  }

  // --- Panels ------------------------------------------------------------------------------

  protected addPanel(key: Image, panel: Node, picture: string): void {
    const added = { key, panel, picture };
    this.panels.push(added);
    key.visible = true;
    key.on('click', this, () => this.unfold(panel.visible ? null : panel));
  }

  /** Where more of it can be had; false when nowhere. */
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

  /** Without a button there is no room for one. */
  protected fitButtons(): void {
    const { btn_box, btn_1, btn_2, btn_3 } = this.card;
    btn_box.visible = [btn_1, btn_2, btn_3].some(({ visible }) => visible);
  }
}
