import { TextUtils } from '#app/utils/TextUtils';
import { AComponent } from '#core/component/AComponent';
import type { Nodes } from '#generated/nodes';

export interface TeamChat1 extends Nodes<'teamCopy/TeamChat1'> {}

/** A chat bubble that fits its text. */
export class TeamChat1 extends AComponent {
  setInfo(text: string): void {
    const { m_pBody1 } = this;
    m_pBody1.text = TextUtils.matchExpress(TextUtils.fromPlayer(text));
    this.resize(m_pBody1.contentWidth + 40, m_pBody1.contentHeight + 20);
  }

  hide(): void {
    this.visible = false;
  }
}
