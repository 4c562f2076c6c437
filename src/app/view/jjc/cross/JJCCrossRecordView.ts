import { PopUpComp } from '#app/components/pop/PopUpComp';
import { VideoStudioData } from '#app/data/VideoStudioData';
import { JJCCrossModel } from '#app/model/JJCCrossModel';
import { AView } from '#core/base/AView';
import { sayError } from '#core/common/log';
import { L } from '#core/config/L';
import { ButtonState } from '#enums/ComEnums';
import type { Nodes } from '#generated/nodes';
import { outcomePicture } from '../arena/showOutcome';
import { type Match, MatchSource } from './matchResult';

export interface JJCCrossRecordView extends Nodes<'jjc/cross/JJCCrossRecord'> {}

const TITLES: Record<MatchSource, number> = { [MatchSource.PairCard]: 1091016, [MatchSource.Bracket]: 1091017 };

/** The three fights of a match, each with its replay. */
export class JJCCrossRecordView extends AView<Match> {
  protected override onCreate(): void {
    const { left, right, pairsInfo, type } = this.data;
    const { a, win, reportId } = pairsInfo;
    PopUpComp.setTitle(this, L.getLan(TITLES[type]));
    this.card_left.setData(left);
    this.card_right.setData(right);
    if (!win.length) sayError('data.pairsInfo.win.length == 0');
    const fights = [
      [this.img_left_1, this.img_right_1, this.btn_replay_1],
      [this.img_left_2, this.img_right_2, this.btn_replay_2],
      [this.img_left_3, this.img_right_3, this.btn_replay_3],
    ] as const;
    for (const [i, [leftMark, rightMark, button]] of fights.entries()) {
      leftMark.visible = rightMark.visible = i < win.length;
      leftMark.src = outcomePicture(win[i] === a);
      rightMark.src = outcomePicture(win[i] !== a);
      // A fight that was not needed, or had no opponent, has no report.
      button.mouseEnabled = i < win.length && Boolean(reportId[i]);
      button.currentState = button.mouseEnabled ? ButtonState.BlueSmall : ButtonState.GraySmall;
      button.on(
        'click',
        this,
        () => VideoStudioData.checkCanPlay() && JJCCrossModel.CrossArenaReportReq_261016(reportId[i]),
      );
    }
  }
}
