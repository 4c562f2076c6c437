import { TextUtils } from '#app/utils/TextUtils';
import { AView } from '#core/base/AView';
import type { Reactions } from '#core/notifications';
import { ButtonState } from '#enums/ComEnums';
import { EEvent } from '#enums/event/EEvent';
import type { Nodes } from '#generated/nodes';
import { EmoticonView } from './EmoticonView';

export interface ChatComp2 extends Nodes<'prefabs/ChatComp2'> {}

interface Options {
  cb?: (words: { text: string }) => void;
  cbObj?: unknown;
  /** With a button for emoticons. */
  showEm?: boolean;
}

/** A field to type a short text into, and a button that hands it over. */
export class ChatComp2 extends AView {
  private m_pEmView: EmoticonView | null = null;
  private options: Options = {};

  protected override reactions(): Reactions {
    return { [EEvent.chat_InputEm]: number => this.addEm(number) };
  }

  protected override onCreate(): void {
    this.m_pSend.text = '发送';
    this.m_pSend.currentState = ButtonState.YellowSmall;
    this.m_pSend.on('click', this, this.onSend);
    this.img_em.on('click', this, this.onEmoticons);
  }

  init(options: Options): void {
    this.options = options;
    const { img_em, m_pInput } = this;
    img_em.visible = options.showEm ?? false;
    m_pInput.left = options.showEm ? 50 : 10;
  }

  setMaxChars(count: number): void {
    this.m_pInput.maxChars = count;
  }

  private onSend(): void {
    const { cb, cbObj } = this.options;
    cb?.call(cbObj, { text: TextUtils.forSending(this.m_pInput.text) });
    this.m_pInput.text = '';
  }

  private onEmoticons(): void {
    this.m_pEmView ??= this.addChild(Object.assign(new EmoticonView(this), { left: 0, bottom: 60, active: false }));
    this.m_pEmView.toggle();
  }

  addEm(number: number): void {
    this.m_pInput.text += `[${number}]`;
  }
}
