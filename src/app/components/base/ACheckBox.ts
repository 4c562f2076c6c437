import { AComponent } from '#core/component/AComponent';
import { RequestGuard } from '#core/net/RequestGuard';
import { ServiceBuilder } from '#core/net/ServiceBuilder';
import { ATools } from '#core/utils/ATools';
import type { Handler, Method } from '#engine';
import type { MessageId } from '#formats/messages';
import type { Nodes } from '#generated/nodes';

export interface ACheckBox extends Nodes<'prefabs/ACheckBox'> {}

/** A box to tick, with a text that can be tapped too. */
export class ACheckBox extends AComponent {
  private isCheck = false;
  private m_pCBack: Handler | null = null;

  protected override onCreate(): void {
    this.on('click', this, this.onToggle);
  }

  private onToggle(): void {
    this.check = !this.isCheck;
    this.m_pCBack?.run(this);
  }

  get check(): boolean {
    return this.isCheck;
  }
  /** Setting it does not run the callback. */
  set check(on: boolean) {
    this.isCheck = on;
    this.img_check.visible = on;
  }

  set text(text: string) {
    const { lbl_label } = this;
    lbl_label.text = text;
    this.width = lbl_label.x + lbl_label.width;
  }

  set textColor(colour: string) {
    this.lbl_label.color = colour;
  }

  /** Runs with the box after each tap of the player. */
  setCheckCallback(caller: unknown, method: Method | null): void {
    this.m_pCBack = method && ATools.handler2(caller, method);
  }

  /**
   * Shows a switch that the server keeps. What the player has ticked stands until its guarded request is answered,
   * refused or lost. Call it once, in the view's `onCreate`.
   */
  followSwitch(request: MessageId, isOn: () => boolean): void {
    const update = () => {
      if (!RequestGuard.isWaiting(request)) this.check = isOn();
    };
    RequestGuard.watch(request, this, update);
    this.whenDone(request, update);
    // An answer may still come after its request was given up.
    ServiceBuilder.registerProxy(request, update, this);
    update();
  }
}
