import { C } from '#app/config/C';
import { L } from '#app/config/L';
import { CrazyMoonModel } from '#app/model/CrazyMoonModel';
import { AUtils } from '#app/utils/AUtils';
import { FuncUtils } from '#app/utils/FuncUtils';
import { ItemBox } from '#core/component/ItemBox';
import { R } from '#core/R';
import { ButtonState } from '#enums/ComEnums';
import { CarnivalTaskStatus } from '#enums/carnival';
import { EEvent } from '#enums/event/EEvent';
import type { TaskAward } from '#formats/messages/carnival';
import type { Nodes } from '#generated/nodes';

export interface CrazyMoonItem extends Nodes<'crazyMoon/CrazyMoonItem'> {}

const TEXT_FIRST_GROUP = 6206030;
const TEXT_CLAIM = 1890003;

/** A task of the carnival pass. The window lists only tasks that have a row. */
export class CrazyMoonItem extends ItemBox<TaskAward> {
  private get row() {
    return C.BusActMonthTaskCfg[this.itemData!.taskId]!;
  }

  protected override onCreate(): void {
    this.btn_go.on('click', this, this.onTap);
  }

  protected override dataChanged(): void {
    const { num = 0, status } = this.itemData!;
    const { type, nameDesc, contentDesc, value, reward } = this.row;
    const target = AUtils.numberFormat(value);
    const isClaimable = status === CarnivalTaskStatus.Claimable;
    this.lbl_group.text = L.getLan(TEXT_FIRST_GROUP + type - 1);
    this.lbl_name.text = L.getLan(nameDesc);
    this.lbl_des.text = `${L.getLanFM(contentDesc, target)}(${AUtils.numberFormat(num)}/${target})`;
    this.rewards.show(reward);
    this.img_claimed.visible = status === CarnivalTaskStatus.Claimed;
    this.btn_go.visible = !this.img_claimed.visible;
    this.btn_go.text = isClaimable ? L.getLan(TEXT_CLAIM) : '前往';
    this.btn_go.currentState = isClaimable ? ButtonState.Yellow : ButtonState.Blue;
  }

  private onTap(): void {
    const { taskId, status } = this.itemData!;
    if (status === CarnivalTaskStatus.Claimable) {
      CrazyMoonModel.TaskAwardReq(taskId);
      return;
    }
    const [jump] = this.row.getPath;
    if (jump === Number(EEvent.HangUpView)) R.notifyView(EEvent.DailyTasksClose);
    if (jump === Number(EEvent.HeroBag)) R.notifyView(EEvent.CrazyMoonClose);
    FuncUtils.funJump(jump);
  }
}
