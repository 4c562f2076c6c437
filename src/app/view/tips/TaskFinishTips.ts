import { TaskFinishData, type TaskTip } from '#app/data/TaskFinishData';
import { ScreenShow } from '#app/manager/ScreenShow';
import { TaskFinishMgr } from '#app/manager/TaskFinishMgr';
import { AView } from '#core/base/AView';
import { L } from '#core/config/L';
import { ports } from '#core/ports';
import { R } from '#core/R';
import { ATools } from '#core/utils/ATools';
import { ATween } from '#core/utils/ATween';
import { PathMgr } from '#core/utils/PathMgr';
import { timers } from '#engine';
import { EFuncType } from '#enums/EFuncType';
import type { Nodes } from '#generated/nodes';

export interface TaskFinishTips extends Nodes<'tips/TaskFinishTips'> {}

/** Every other function's name is a picture. */
const NAMED_IN_TEXT: readonly number[] = [EFuncType.DailyTasks, EFuncType.BootCamp, EFuncType.Achievement];

const ABOVE_MIDDLE = 500;
const RISE_HEIGHT = 250;
const RISE_MS = 500;
const STAY_MS = 2000;
const FADE_MS = 300;
const MERGED_FONT_SIZE = 18;

/** The banner of a finished task. It stands outside the view stack, and takes no taps. */
export class TaskFinishTips extends AView<TaskTip> {
  override $viewName = 'TaskFinishTips';

  override doOpen(): void {
    R.app.topLayer.addChild(this);
  }

  protected override onCreate(): void {
    const record = this.data;
    this.fill(record.isCombie ? record : TaskFinishData.getTaskData(record));
    const { width, height } = R.app.stage;
    const restY = height / 2 - ABOVE_MIDDLE;
    this.mouseEnabled = false;
    ATools.setAnchorCenter(this);
    this.moveTo(width / 2, restY + RISE_HEIGHT);
    this.alpha = 0;
    ATween.get(this).to({ alpha: 1, y: restY }, RISE_MS).wait(STAY_MS).to({ alpha: 0 }, FADE_MS);
    timers.once(RISE_MS + STAY_MS + FADE_MS, this, this.destroyAll);
    timers.frameLoop(1, this, this.makeWay);
  }

  /**
   * A fight's rewards arrive before its report, and those of a draw before its cards are turned. Their banner would tell
   * the outcome, so it waits for the end.
   */
  private makeWay(): void {
    if (!ports.battle.isInBattle && !ScreenShow.isOn) return;
    TaskFinishMgr.taskQueue.unshift(this.data);
    this.destroyAll();
  }

  private fill({ func, fName = 0, icon = '', desc = '', reward, isCombie }: TaskTip): void {
    this.funcName.visible = NAMED_IN_TEXT.includes(func);
    if (this.funcName.visible) this.funcName.text = L.getLan(fName);
    else this.funcNameImg.src = PathMgr.getRes(`taskFinishTips/${func}.png`);
    this.funcIcon.src = icon;
    this.desc.visible = this.rewardList.visible = Boolean(reward);
    this.des1.visible = !reward;
    if (isCombie) Object.assign(this.des1, { fontSize: MERGED_FONT_SIZE, color: '#6c3a2a' });
    (reward ? this.desc : this.des1).text = desc;
    if (reward) this.rewardList.show(reward);
  }

  protected override onDestroy(): void {
    super.onDestroy();
    TaskFinishMgr.endPop();
  }
}
