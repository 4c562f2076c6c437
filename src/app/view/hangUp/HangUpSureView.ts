import { ItemIcon } from '#app/components/extend/ItemIcon';
import { lineUp, showEnemies } from '#app/components/icon/enemies';
import { HangUpModel } from '#app/model/HangUpModel';
import { AView } from '#core/base/AView';
import { C } from '#core/config/C';
import { L } from '#core/config/L';
import { R } from '#core/R';
import type { Node } from '#engine';
import { EEvent } from '#enums/event/EEvent';
import { FormationType } from '#enums/formation';
import type { GItem } from '#formats/records';
import type { Nodes } from '#generated/nodes';

export interface HangUpSureView extends Nodes<'a__hangUp/HangUpSureView'> {}

const TEXT_ENEMIES = 1080024;
const TEXT_REWARDS = 1080025;

/** The pop-up before a stage fight: enemies and first-clear reward. */
export class HangUpSureView extends AView<{ id: number }> {
  override $viewName = 'HangUpSureView';

  protected override onCreate(): void {
    this.title_enemy.setTextCon(L.getLan(TEXT_ENEMIES), 27);
    this.title_reward.setTextCon(L.getLan(TEXT_REWARDS), 27);
    this.btn_fight.on('click', this, this.onFight);
    const stage = C.MainLineCfg[this.viewInfo?.data?.id ?? 0];
    if (!stage) return;
    this.popUp.title = `战役：${stage.chap}-${stage.level}`;
    showEnemies(this, stage.mons);
    this.showRewards(stage.reward);
  }

  private showRewards(rewards: readonly GItem[]): void {
    const icon = (entry: GItem) => {
      const reward = new ItemIcon();
      reward.setItemJSON(entry);
      return reward;
    };
    lineUp(this.box_reward, rewards.map(icon), 16);
  }

  private onFight(): void {
    R.notifyView(EEvent.Battle_BattleSetView, {
      formationType: FormationType.THRESHOLD_ATK,
      cBack: HangUpModel.doHangUpFight,
      cBackObj: HangUpModel,
    });
    this.close();
  }

  // --- The guide ---------------------------------------------------------------------------

  get fightBtn(): Node {
    return this.btn_fight;
  }
}
