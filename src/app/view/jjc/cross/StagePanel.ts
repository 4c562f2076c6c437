import { JJCCrossData } from '#app/data/JJCCrossData';
import { AComponent } from '#core/component/AComponent';
import { L } from '#core/config/L';
import { TimeUtils } from '#core/utils/TimeUtils';
import type { JJCCrossState } from '#enums/arenas';
import type { Nodes } from '#generated/nodes';
import { type Stage, TEXT_OVER } from './stages';

export interface StagePanel extends Nodes<'jjc/cross/StagePanel'> {}

const formatLeft = (seconds: number): string => TimeUtils.diffTimeFormat('dd天hh:mm:ss', seconds);

/** One stage of the tournament on the main screen. */
export class StagePanel extends AComponent {
  set picture(address: string) {
    this.img_picture.src = address;
  }

  set title(text: string) {
    this.lbl_title.text = text;
  }

  /** While no tournament runs. */
  showClosed(textId: number): void {
    this.showText(textId);
    this.img_picture.gray = true;
  }

  /** `onEnd` runs when the countdown is out. */
  show(stage: Stage, state: JJCCrossState, onEnd: () => void): void {
    const step = stage.find(({ until }) => state <= until);
    this.showText(step?.text ?? TEXT_OVER);
    this.img_picture.gray = !step;
    this.img_red.visible = step?.isRed ?? false;
    const time = step && JJCCrossData.getMatchTime(step.window)?.[step.edge];
    if (!time) return;
    this.lbl_time.visible = true;
    this.lbl_time.start(time, {
      format: formatLeft,
      onEnd: () => {
        this.lbl_time.visible = false;
        onEnd();
      },
    });
  }

  private showText(textId: number): void {
    const { lbl_des, lbl_time, img_red } = this;
    lbl_des.text = L.getLan(textId);
    lbl_time.stop();
    lbl_time.visible = img_red.visible = false;
  }
}
