import { type ShownTask, VipData } from '#app/data/VipData';
import { VipModel } from '#app/model/VipModel';
import { AView } from '#core/base/AView';
import { L } from '#core/config/L';
import type { NotificationName } from '#core/notifications';
import type { Node } from '#engine';
import { ButtonState } from '#enums/ComEnums';
import { EEvent } from '#enums/event/EEvent';
import { ProtoDef } from '#enums/ProtoDef';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import { VipTaskState } from '#enums/vip';
import type { Cfg } from '#formats/records';
import type { Nodes } from '#generated/nodes';
import type { VipTask } from './VipTask';

export interface VipTaskBoard extends Nodes<'vip/VipTaskPage'> {}

const TEXT_ROUND = 1812006;

/** The tasks of the current group and the group's reward: the content of the pop-up and of the tab. */
export abstract class VipTaskBoard extends AView {
  protected override onCreate(): void {
    this.btn_group.on('click', this, this.onClaimGroup);
    this.dimWhileWaiting(this.btn_group, ProtoDef.RecTaskGroupRewResp);
    this.showTasks();
    VipModel.onReqVipData();
  }

  override getObservers(): NotificationName[] {
    return [EEvent.msgVipData, EEvent.msgDrawVipTaskRew, EEvent.msgDrawVipRew, EEvent.msgVipDataUpdate];
  }

  override handleMessage(): void {
    this.showTasks();
    this.list_task.startAt<ShownTask>(({ state }) => state === VipTaskState.Get, VipData.taskGroupNum());
  }

  /** The guide points at these. */
  get listNode(): Node {
    return this.list_task;
  }
  get canGetNode(): Node | null {
    const cells = (this.list_task.cells as VipTask[]).filter(cell => cell.visible);
    return cells.find(({ itemData }) => itemData?.state === VipTaskState.Get) ?? null;
  }

  protected showTasks(): void {
    const tasks = VipData.getTasks();
    const group = VipData.getCurTaskFinalCfg();
    this.list_task.update(tasks);
    if (tasks.length) this.lbl_round.text = L.getLanFM(TEXT_ROUND, tasks[0].group);
    this.box_group.visible = group !== undefined;
    if (group) this.showGroup(group);
  }

  private showGroup({ num, reward, show, spShow, desTitle, des }: Cfg<'VIPTaskGroupCfg'>): void {
    const [finished] = VipData.finishCount();
    const { canClaimGroup } = this;
    this.lbl_groupTitle.text = L.getLan(desTitle);
    this.lbl_groupDes.text = L.getLan(des);
    const entries = show ? [{ attr: RoleAttrEnum.Prop, id: show, num: 0 }, ...reward] : reward;
    const featured = spShow === 1 ? entries[0] : undefined;
    this.icon_featured.visible = featured !== undefined;
    if (featured) this.icon_featured.setItemJSON(featured);
    this.icon_featured.showAsk(featured !== undefined);
    this.groupRewards.show(featured ? entries.slice(1) : entries);
    this.bar_group.max = num;
    this.bar_group.value = Math.min(finished, num);
    this.bar_group.setText(`${finished}/${num}`);
    this.lbl_progress.text = `探索章节进度${finished}/${num}`;
    this.btn_group.currentState = canClaimGroup ? ButtonState.YellowSmall : ButtonState.GraySmall;
    this.btn_group.img_redpoint.visible = canClaimGroup;
  }

  private get canClaimGroup(): boolean {
    const row = VipData.getCurTaskFinalCfg();
    return row !== undefined && VipData.finishCount()[0] >= row.num && !VipData.isGroupClaimed(row.group);
  }

  private onClaimGroup(): void {
    if (this.canClaimGroup) VipModel.RecTaskGroupRewReq();
  }
}
