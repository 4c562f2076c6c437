import { durationOf, secondsLeftOf, stateOf } from '#app/data/XSTaskData';
import { ItemBox } from '#core/component/ItemBox';
import { C } from '#core/config/C';
import { L } from '#core/config/L';
import { R } from '#core/R';
import { PathMgr } from '#core/utils/PathMgr';
import { TimeUtils } from '#core/utils/TimeUtils';
import { Skeleton, subjects } from '#engine';
import { BountyState } from '#enums/bounty';
import { EEvent } from '#enums/event/EEvent';
import type { MsgPubTask } from '#formats/messages/bounty';
import type { Nodes } from '#generated/nodes';
import { speedUp, speedUpCost, submit, toggleLock } from './actions';

export interface XSTaskItem extends Nodes<'xuanshang/XSTaskItem'> {}

const TEXT_NOT_STARTED = 1050027;
const TEXT_FINISHED = 1050028;
const SHINING_STAR = 7;

/** A task on the bounty board. */
export class XSTaskItem extends ItemBox<MsgPubTask> {
  private shownState = BountyState.NotStarted;
  private shine?: Skeleton;

  protected override onCreate(): void {
    this.img_bg.on('click', this, () => R.notifyView(EEvent.XSTaskInfoView, this.item.id));
    this.btn_lock.on('click', this, () => toggleLock(this.item));
    this.btn_speed.on('click', this, () => speedUp(this.item));
    this.btn_submit.on('click', this, () => submit(this.item));
  }

  protected override dataChanged(): void {
    const task = this.item;
    const row = C.BouMisCfg[task.taskId];
    if (row) {
      this.lbl_name.text = L.getLan(row.name);
      this.icon.setItemJSON(row.reward);
      this.showStars(row.star);
    }
    subjects.set(this.btn_speed, task, 'decision');
    this.img_lock.src = PathMgr.getRes(`xuanshang/xs_lock${task.locking ? 1 : ''}.png`);
    this.lbl_duration.text = TimeUtils.format3(durationOf(task));
    this.showProgress(L.getLan(TEXT_FINISHED));
  }

  /** The board calls it every second. */
  tick(): void {
    if (this.itemData && this.shownState === BountyState.Running) this.showProgress('完成');
  }

  private showStars(star: number): void {
    this.img_plate.src = PathMgr.getRes(`xuanshang/xs_task${star}.png`);
    for (const [i, icon] of this.box_stars.children.entries()) icon.visible = i < star;
    this.box_shine.visible = star >= SHINING_STAR;
    if (this.box_shine.visible)
      this.shine ??= this.box_shine.addChild(new Skeleton(PathMgr.getDragonbone('XuanShang'))).play('1', true);
  }

  private showProgress(finishedText: string): void {
    const task = this.item;
    const state = stateOf(task);
    const left = secondsLeftOf(task);
    this.shownState = state;
    this.box_duration.visible = state === BountyState.NotStarted;
    this.btn_speed.visible = state === BountyState.Running;
    this.btn_submit.visible = state === BountyState.Finished;
    if (this.btn_speed.visible) this.btn_speed.setItemJSON(speedUpCost(task));
    this.bar.color = state === BountyState.Finished ? 'green' : 'gold';
    this.bar.max = durationOf(task);
    this.bar.value = task.endTime ? this.bar.max - left : 0;
    this.bar.setText([L.getLan(TEXT_NOT_STARTED), TimeUtils.format(left), finishedText][state]);
  }
}
