import { TextUtils } from '#app/utils/TextUtils';
import { AView } from '#core/base/AView';
import { L } from '#core/config/L';
import { PathMgr } from '#core/utils/PathMgr';
import type { EmptyKind } from '#formats/emptyKinds';
import type { Nodes } from '#generated/nodes';

export interface ItemEmpty extends Nodes<'components/ItemEmpty'> {}

const LEAST_WIDTH = 192;
const RIM = 30;
const TEXT_WIDTH = 500;

/** The notice for an empty list. */
export class ItemEmpty extends AView {
  set kind(kind: EmptyKind) {
    this.img_kind.src = PathMgr.getAImages(`empty/${kind}.png`);
  }

  /** The text itself, or the id of a language text. */
  set text(text: string | number) {
    this.setTips(typeof text === 'number' ? L.getLan(text) : text);
  }

  setTips(text: string): void {
    const { lbl_tips } = this;
    lbl_tips.width = TEXT_WIDTH;
    lbl_tips.text = text;
    this.fit();
  }

  setDefaultTips(): void {
    this.setTips('什么都没有');
  }

  /** The text becomes a link: a tap on the bubble runs the callback. */
  setTipsCallBack(text: string, callback: (() => void) | null, target: unknown): void {
    this.setTips(TextUtils.setColorString(text, '008409'));
    this.img_bg.offAll('click');
    if (callback && target) this.img_bg.on('click', target, callback);
  }

  protected override onCreate(): void {
    if (!this.lbl_tips.text) this.setDefaultTips();
  }

  /** Fits the bubble to its text, and keeps the notice centred. */
  private fit(): void {
    const { lbl_tips, img_bg } = this;
    lbl_tips.width = lbl_tips.contentWidth;
    this.width = img_bg.width = Math.max(LEAST_WIDTH, lbl_tips.width + RIM);
    this.centerX = 0;
  }
}
