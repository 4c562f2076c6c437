import { AComponent } from '#core/component/AComponent';
import { L } from '#core/config/L';
import { SScaleTw } from '#core/script/SScaleTw';
import { PathMgr } from '#core/utils/PathMgr';
import type { ButtonState } from '#enums/ComEnums';
import { FRAMES, type Frame } from '#formats/kit';
import type { Nodes } from '#generated/nodes';

export interface ComButton extends Nodes<'components/ComButton'> {}

interface Look {
  small: Frame;
  big: Frame;
  /** The caption's outline colour. */
  line: string;
}

const LOOKS: Record<string, Look | undefined> = {
  yellow: { small: FRAMES.yellow, big: FRAMES.yellowBig, line: '#5D3600' },
  blue: { small: FRAMES.blue, big: FRAMES.blueBig, line: '#052A61' },
  red: { small: FRAMES.red, big: FRAMES.red, line: '#4E0808' },
  gray: { small: FRAMES.gray, big: FRAMES.gray, line: '#2A2A2A' },
};

/** The common button: a colour, a caption and a red point. A grey one still takes presses. */
export class ComButton extends AComponent {
  private _state?: ButtonState;

  get text(): string {
    return this.lbl_text.text;
  }
  set text(text: string | number) {
    this.lbl_text.text = text;
  }

  /** The id of a language text, for captions that never change. */
  set lan(id: number) {
    this.text = L.getLan(id);
  }

  get currentState(): ButtonState | undefined {
    return this._state;
  }
  set currentState(state: ButtonState | `${ButtonState}`) {
    this._state = state as ButtonState;
    const [colour, size = 'big'] = String(state).split('_');
    const look = LOOKS[colour];
    if (!look) return;
    const { img_bg, lbl_text } = this;
    const { file, slice } = size === 'big' ? look.big : look.small;
    img_bg.src = PathMgr.getCommon(file);
    img_bg.slice = slice.join();
    lbl_text.strokeColor = look.line;
  }

  set redPoint(shown: boolean) {
    if (this.isAwaked) this.img_redpoint.visible = shown;
  }

  /** Lets the button pop in. */
  playInTw(): void {
    SScaleTw.playTw(this.box_main);
  }
}
