import { L } from '#app/config/L';
import { AComponent } from '#core/component/AComponent';
import { R } from '#core/R';
import { PathMgr } from '#core/utils/PathMgr';
import { ViewMgr } from '#core/view/ViewMgr';
import { Handler, type Method, type Node, type Pointer } from '#engine';
import { PopTitleState } from '#enums/ComEnums';
import { EEvent } from '#enums/event/EEvent';
import { FRAMES } from '#formats/kit';
import type { Nodes } from '#generated/nodes';

export interface PopUpComp extends Nodes<'components/pop/PopUpComp'> {}

const TITLES = { [PopTitleState.Normal]: FRAMES.plate, [PopTitleState.Style1]: FRAMES.namePlate };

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
    const { m_pTitle, box_title } = this.build();
    m_pTitle.text = text;
    box_title.visible = Boolean(text);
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
    const { m_imgTitleBg } = this.build();
    m_imgTitleBg.src = PathMgr.getCommon(file);
    m_imgTitleBg.slice = slice.join();
  }

  setTitleShow(shown: boolean): void {
    this.build().box_title.visible = shown;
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
    this.build().img_wh.visible = shown;
  }

  /** Shows the closing mark. Without a callback it closes the top view. */
  showClose(target?: unknown, callback?: Method | null): void {
    this.closed = callback ? new Handler(target, callback, [], false) : null;
    this.build().img_close.visible = true;
  }

  /** The line below the window. */
  showTouchTips(shown: boolean, text?: string): void {
    const { m_lblTouchTips } = this.build();
    m_lblTouchTips.visible = shown;
    if (text) m_lblTouchTips.text = text;
  }

  private onClose(): void {
    if (this.closed) this.closed.run();
    else ViewMgr.history();
  }

  private onRules(pointer: Pointer): void {
    if (this.m_ruleType === null) return;
    pointer.stopPropagation();
    ViewMgr.removeCallback();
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

  static showClose(view: Node, target?: unknown, callback?: Method | null): void {
    frameOf(view)?.showClose(target, callback);
  }
}

const frameOf = (view: Node): PopUpComp | undefined => view.childNamed('popUp') as PopUpComp | undefined;
