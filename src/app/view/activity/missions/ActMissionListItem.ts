import { claimState, showClaim } from '#app/components/rewards/ClaimButton';
import { FuncUtils } from '#app/utils/FuncUtils';
import { sayError } from '#core/common/log';
import { ItemBox } from '#core/component/ItemBox';
import { C } from '#core/config/C';
import { L } from '#core/config/L';
import type { Cfg } from '#formats/records';
import type { Nodes } from '#generated/nodes';

export interface ActMissionListItem extends Nodes<'activity/fish6222/ActMissionListItem6222'> {}

/** In the order of the list. */
export enum MissionState {
  Claimable,
  Open,
  Complete,
}

export interface Mission {
  row: Cfg<'FishRiskTaskCfg'>;
  /** The progress. */
  num: number;
  state: MissionState;
  claim(): void;
}

export class ActMissionListItem extends ItemBox<Mission> {
  protected override onCreate(): void {
    this.btn.on('click', this, this.onButton);
  }

  protected override dataChanged(): void {
    const { row, num, state } = this.item;
    const type = C.TaskTypeCfg[row.typeId];
    if (!type) {
      sayError('TaskTypeCfg', row.typeId);
      return;
    }
    const [repeats = 1, place = 1] = row.progress;
    const goal = row.showNum.at(-1) ?? 1;
    const isComplete = state === MissionState.Complete;
    this.com_itemIcon.setItemJSON(row.reward[0]);
    this.lbl_title.text = L.getLanFM(type.name, ...row.showNum);
    this.tasksPros.max = goal;
    this.tasksPros.value = num;
    this.tasksPros.setText(`${num}/${goal}`);
    this.lbl_num.text = `剩余次数:${repeats - place + 1}`;
    this.lbl_num.visible = !isComplete;
    this.img_complete.visible = isComplete;
    showClaim(this.btn, claimState(state === MissionState.Claimable, isComplete));
  }

  private onButton(): void {
    const mission = this.item;
    if (mission.state === MissionState.Claimable) mission.claim();
    else FuncUtils.funJump(Number(mission.row.getPath));
  }
}
