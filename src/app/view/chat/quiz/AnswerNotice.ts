import { ChatData } from '#app/data/ChatData';
import { AComponent } from '#core/component/AComponent';
import { L } from '#core/config/L';
import { setting } from '#core/config/setting';
import { R } from '#core/R';
import { ATools } from '#core/utils/ATools';
import { timers } from '#engine';
import { EEvent } from '#enums/event/EEvent';
import { Setting } from '#enums/settings';
import type { Nodes } from '#generated/nodes';

export interface AnswerNotice extends Nodes<'chat/AnswerNotice'> {}

declare module '#engine/base/Events' {
  interface EventArguments {
    change: [];
  }
}

const SHOWN_SECONDS = 600;
const TEXT_MINUTES = 1910003;
const TEXT_SECONDS = 1910005;

/** Counts down the last ten minutes before the quiz. Event: `change` when it appears or disappears. */
export class AnswerNotice extends AComponent {
  protected override onCreate(): void {
    this.lbl_text.on('link', this, () => R.notifyView(EEvent.chat_AnswerView));
  }

  /** While it watches, it shows and hides itself by the time left. */
  watch(isOn: boolean): void {
    this.visible = false;
    timers.clear(this, this.tick);
    if (!isOn) return;
    ATools.loop(1000, this, this.tick);
  }

  private tick(): void {
    const seconds = ChatData.getRemainSecond();
    if (seconds <= 0) timers.clear(this, this.tick);
    const isShown = seconds > 0 && seconds <= SHOWN_SECONDS;
    const isClose = seconds <= setting(Setting.QuizCountdownSeconds);
    if (isShown)
      this.lbl_text.text = isClose
        ? L.getLanFM(TEXT_SECONDS, seconds)
        : L.getLanFM(TEXT_MINUTES, Math.ceil(seconds / 60));
    if (isShown === this.visible) return;
    this.visible = isShown;
    this.emit('change');
  }
}
