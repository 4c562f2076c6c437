import { SuperTaskData } from '#app/data/SuperTaskData';
import { AComponent } from '#core/component/AComponent';
import { C } from '#core/config/C';
import { L } from '#core/config/L';
import { R } from '#core/R';
import { PathMgr } from '#core/utils/PathMgr';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { MilestoneState } from '#enums/trials';
import type { Nodes } from '#generated/nodes';

export interface SuperTaskRoad extends Nodes<'superTask/SuperTaskRoad'> {}

const TEXT_CHECK = 5000098;
const TEXT_FINISHED = 1160026;

/** The texts and buttons over one road of the super trial. It stays hidden until the roads' data has come. */
export class SuperTaskRoad extends AComponent {
  private road = 0;

  protected override onCreate(): void {
    for (const node of [this.btn_fight, this.box_icon]) node.on('click', this, this.onFight);
    this.box_milestone.on('click', this, () => R.notifyView(EEvent.SuperAcm));
  }

  private get cleared(): number {
    return SuperTaskData.checkInfos[this.road - 1]?.adoptNum ?? 0;
  }

  private get formation(): number {
    return SuperTaskData.getRoadCheck(this.road)?.lockType ?? 0;
  }

  show(road: number): void {
    this.road = road;
    this.visible = true;
    const jobs = C.FormationCfg[this.formation]?.job ?? [];
    const isFinished = SuperTaskData.isRoadFinished(road);
    this.lbl_name.text = SuperTaskData.getNameByType(road);
    this.box_jobs.visible = jobs.length > 0;
    for (const [i, icon] of [this.img_job1, this.img_job2].entries()) {
      icon.visible = i < jobs.length;
      if (icon.visible) icon.src = PathMgr.getHeroJobIcon(jobs[i]);
    }
    this.lbl_level.text = isFinished ? L.getLan(TEXT_FINISHED) : L.getLanFM(TEXT_CHECK, this.cleared + 1);
    this.btn_fight.visible = this.box_icon.mouseEnabled = !isFinished;
  }

  showMilestone(): void {
    const { road, cleared } = this;
    const milestone = SuperTaskData.getAcmRewardListByType(road);
    const isDone = !milestone || (milestone.state === MilestoneState.Claimed && cleared >= milestone.check);
    this.box_milestone.visible = !isDone;
    if (isDone) return;
    this.lbl_progress.text = `${cleared}/${milestone.check}关`;
    this.rewards.show(milestone.rewards);
    // The rest is for the progress.
    this.box_milestone.width = this.rewards.width + 134;
    this.img_red.visible = SuperTaskData.amcRedArr[road - 1];
  }

  private onFight(): void {
    // The camp trial's data may have come last, as after a reconnect.
    SuperTaskData.roadType = EFuncType.SuperTask;
    R.notifyView(EEvent.SuperGuard, { type: this.road, jobType: this.formation });
  }
}
