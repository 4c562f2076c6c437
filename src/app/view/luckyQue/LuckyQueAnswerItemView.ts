import { AComponent } from '#core/component/AComponent';
import { L } from '#core/config/L';
import { PathMgr } from '#core/utils/PathMgr';
import type { Nodes } from '#generated/nodes';
import { letterOf } from './LuckyQueListItemView';

export interface LuckyQueAnswerItemView extends Nodes<'luckyQue/LuckyQueAnswerItem'> {}

const TEXT_SHARE = 1301004;

const picture = (name: string): string => PathMgr.getRes(`luckyQue/luckyQue_${name}.png`);

/** One of a question's four answers. */
export class LuckyQueAnswerItemView extends AComponent {
  show(number: number, textId: number, picked?: number, lucky?: number): void {
    const { img_bg, img_letter, lbl_answer, img_right } = this;
    img_bg.src = picture(number === picked ? 'select' : 'normal');
    img_letter.src = picture(letterOf(number));
    lbl_answer.text = L.getLan(textId);
    img_right.visible = number === lucky;
  }

  /** In ten-thousandths. */
  showShare(share?: number): void {
    this.lbl_share.text = share === undefined ? '' : `${L.getLanFM(TEXT_SHARE, share / 100)}%`;
  }
}
