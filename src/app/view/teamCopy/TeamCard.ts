import { TextUtils } from '#app/utils/TextUtils';
import { AComponent } from '#core/component/AComponent';
import { L } from '#core/config/L';
import type { Nodes } from '#generated/nodes';

export interface TeamCard extends Nodes<'teamCopy/TeamApplyItem'> {}

declare module '#engine/base/Events' {
  interface EventArguments {
    answered: [];
  }
}

const TEXT_TITLE = 1140038;

/** Base of the cards that ask for a yes or no about a team. Event: `answered`. */
export abstract class TeamCard extends AComponent {
  protected ask(copyId: number, textId: number, nick: string, answer: (isAgree: boolean) => void): this {
    const { lbl_title, lbl_text, btn_agree, btn_refuse } = this;
    lbl_title.text = L.getLanFM(TEXT_TITLE, copyId);
    lbl_text.text = L.getLanFM(textId, TextUtils.fromPlayer(nick));
    for (const button of [btn_agree, btn_refuse])
      button.on('click', this, () => {
        answer(button === btn_agree);
        this.emit('answered');
      });
    return this;
  }
}
