import { claimState } from '#app/components/rewards/ClaimButton';
import { jumpFromTask } from '#app/components/rewards/TaskCell';
import { CrazyMoonModel } from '#app/model/CrazyMoonModel';
import { AUtils } from '#app/utils/AUtils';
import { ItemBox } from '#core/component/ItemBox';
import { C } from '#core/config/C';
import { L } from '#core/config/L';
import { R } from '#core/R';
import { CarnivalTaskStatus } from '#enums/carnival';
import { EEvent } from '#enums/event/EEvent';
import type { TaskAward } from '#formats/messages/carnival';
import type { Nodes } from '#generated/nodes';

export interface CrazyMoonItem extends Nodes<'crazyMoon/CrazyMoonItem'> {}

const TEXT_CLAIM = 1890003;
const TEXT_FIRST_GROUP = 6206030;

/** A task of the carnival pass. The window lists only tasks that have a row. */
export class CrazyMoonItem extends ItemBox<TaskAward> {
  private get row() {
    return C.BusActMonthTaskCfg[this.item.taskId]!;
  }

  protected override onCreate(): void {
    this.btn_claim.on('claim', this, () => CrazyMoonModel.TaskAwardReq(this.item.taskId));
    this.btn_claim.on('unreached', this, this.onGo);
  }

  protected override dataChanged(): void {
    const { num, status } = this.item;
    const { type, nameDesc, contentDesc, value, reward } = this.row;
    const target = AUtils.numberFormat(value);
    this.lbl_group.text = L.getLan(TEXT_FIRST_GROUP + type - 1);
    this.lbl_name.text = L.getLan(nameDesc);
    this.lbl_des.text = `${L.getLanFM(contentDesc, target)}(${AUtils.numberFormat(num)}/${target})`;
    this.rewards.show(reward);
    this.btn_claim.state = claimState(status === CarnivalTaskStatus.Claimable, status === CarnivalTaskStatus.Claimed);
    if (status === CarnivalTaskStatus.Claimable) this.btn_claim.button.lan = TEXT_CLAIM;
  }

  private onGo(): void {
    const [jump] = this.row.getPath;
    if (jump === Number(EEvent.HeroBag)) R.notifyView(EEvent.CrazyMoonClose);
    jumpFromTask(jump);
  }
}
