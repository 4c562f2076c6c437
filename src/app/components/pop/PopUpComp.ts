import { AView } from '#core/base/AView';
import { AComponent } from '#core/component/AComponent';
import { L } from '#core/config/L';
import { R } from '#core/R';
import { ATools } from '#core/utils/ATools';
import { PathMgr } from '#core/utils/PathMgr';
import { ViewMgr } from '#core/view/ViewMgr';
import { DESIGN, type Handler, type Method, type Node, type Pointer } from '#engine';
import { PopTitleState } from '#enums/ComEnums';
import { EEvent } from '#enums/event/EEvent';
import { FRAMES } from '#formats/kit';
import type { Nodes } from '#generated/nodes';

export interface PopUpComp extends Nodes<'components/pop/PopUpComp'> {}

const TITLES = { [PopTitleState.Normal]: FRAMES.plate, [PopTitleState.Style1]: FRAMES.namePlate };

/** The title's plate grows for more than eight characters. */
const PLATE = { width: 360, margin: 104 };

/** The closing mark stands out by this much, where the stage has room for it. */
const OVERHANG = 14;

/** The frame of a pop-up: its ground, its title, the way to its rules, and its closing mark. */
export class PopUpComp extends AComponent {
  private m_ruleType: number | null = null;
  private _state: PopTitleState | null = null;
  private closed: Handler | null = null;

  protected override onCreate(): void {
    this.img_close.on('click', this, this.onClose);
    this.img_wh.on('click', this, this.onRules);
  }

  set title(text: string) {
    const { m_pTitle, box_title } = this;
    m_pTitle.text = text;
    box_title.width = Math.max(PLATE.width, m_pTitle.width + PLATE.margin);
    this.setTitleShow(Boolean(text));
  }
  setTitleShow(shown: boolean): void {
    this.box_title.visible = shown;
  }

  /** The id of a language text, for titles that never change. */
  set lan(id: number) {
    this.title = L.getLan(id);
  }

  get titleState(): PopTitleState | null {
    return this._state;
  }
  set titleState(state: PopTitleState) {
    this._state = state;
    const { file, slice } = TITLES[state];
    const { m_imgTitleBg } = this;
    m_imgTitleBg.src = PathMgr.getCommon(file);
    m_imgTitleBg.slice = slice.join();
  }

  /** Shows the question mark that opens the rules of that id. */
  set ruleType(rules: number) {
    this.m_ruleType = rules;
    this.showWh();
  }

  showWh(): void {
    this.setWhShow(true);
  }

  setWhShow(shown: boolean): void {
    this.img_wh.visible = shown;
  }

  /** `ViewMgr` shows the closing mark of each window that a tap beside it closes. */
  offerClose(): void {
    const { img_close } = this;
    img_close.visible = true;
    img_close.right = -Math.min(OVERHANG, (DESIGN.width - this.width) / 2);
  }

  /** Shows the closing mark, with a callback in place of closing the view that holds the frame. */
  showClose(target?: unknown, callback?: Method | null): void {
    this.closed = callback ? ATools.handler2(target, callback) : null;
    this.offerClose();
  }

  /** The line below the window that tells how to close it. */
  showTouchTips(shown: boolean, text?: string): void {
    this.m_lblTouchTips.visible = shown;
    if (text) this.m_lblTouchTips.text = text;
  }

  private onClose(): void {
    if (this.closed) {
      this.closed.run();
      return;
    }
    const view = AView.holding(this);
    if (view) ViewMgr.leave(view);
  }

  private onRules(pointer: Pointer): void {
    if (this.m_ruleType === null) return;
    pointer.stopPropagation();
    R.notifyView(EEvent.RulesView, this.m_ruleType);
  }

  protected override doDestroy(): void {
    this.closed = null;
  }

  // --- For views that hold their frame under its usual name ----------------------------------

  static setTitle(view: Node, title: string): void {
    const frame = frameOf(view);
    if (frame) frame.title = title;
  }

  static showWh(view: Node, rules: number): void {
    const frame = frameOf(view);
    if (frame) frame.ruleType = rules;
  }
}

const frameOf = (view: Node): PopUpComp | undefined => view.childNamed('popUp') as PopUpComp | undefined;
