import { ItemBox } from '#core/component/ItemBox';
import type { GTopicAnswer } from '#formats/messages/luckyQuiz';
import type { Nodes } from '#generated/nodes';

export interface LuckyQueListItemView extends Nodes<'luckyQue/LuckyQueListItem'> {}

/** A line without a name is the system's. */
export interface FeedLine {
  nick?: string;
  text: string;
}

export const letterOf = (answer: number): string => 'ABCD'[answer - 1] ?? String(answer);

export const pickLine = ({ nick, answer, change }: GTopicAnswer): FeedLine => ({
  nick,
  text: `${change ? '修改了选项，重新' : ''}选择了答案 ${letterOf(answer)}`,
});

export const announcementLine = (question: number, answer: number): FeedLine => ({
  text: `第${question}题的幸运答案是 ${letterOf(answer)}`,
});

/** A line of the lucky quiz's feed. */
export class LuckyQueListItemView extends ItemBox<FeedLine> {
  protected override dataChanged(): void {
    const { nick, text } = this.item;
    const isSystem = nick === undefined;
    this.lbl_tag.text = isSystem ? '[系统]' : '[跨服]';
    this.lbl_tag.color = isSystem ? '#15539e' : '#ad5e00';
    this.lbl_name.visible = !isSystem;
    this.lbl_name.text = `${nick ?? ''}：`;
    this.lbl_text.text = text;
    this.lbl_text.color = isSystem ? '#ff0000' : '#614725';
  }
}
