import { PathMgr } from '#core/utils/PathMgr';
import { TimeUtils } from '#core/utils/TimeUtils';
import type { Image, Label } from '#engine';

const GAIN = '#008409';
const LOSS = '#e01b06';

export const outcomePicture = (isWin: boolean): string => PathMgr.getRes(`jjc/jjc_${isWin ? 'win' : 'lose'}_1.png`);

/** Fills the row of a past fight: won or lost, the change of points, and how long ago it was. */
export function showOutcome(
  { img_result, lbl_point, lbl_time }: { img_result: Image; lbl_point: Label; lbl_time: Label },
  { isWin, point, time }: { isWin: boolean; point: number; time: number },
): void {
  img_result.src = outcomePicture(isWin);
  lbl_point.text = point < 0 ? point : `+${point}`;
  lbl_point.color = point < 0 ? LOSS : GAIN;
  lbl_time.text = TimeUtils.getTimeBefore(TimeUtils.getServerTime() - time);
}
