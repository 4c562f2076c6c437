import { askToConfirm } from '#app/components/pop/askToConfirm';
import { MsgTips } from '#app/components/pop/MsgTips';
import { BattleSetData } from '#app/data/BattleSetData';
import { MineConfig } from '#app/data/MineConfig';
import { MineModel } from '#app/model/MineModel';
import { SBattleSetView } from '#app/view/battleSet/SBattleSetView';
import { TEXT_NO_HERO } from '../shared';

const TEXT_WRONG_COUNT = 1151008;
const TEXT_NO_TOTEM = 1151032;

/** The editor's rules for the line-up that a player offers to a team. The mine war saves it, not the formations. */
export class MineTeamBatSetScript extends SBattleSetView {
  protected override readonly lastKeys = [];

  override onFight(): void {
    const count = this.view.tempBattleSet.filter(Boolean).length;
    if (count !== MineConfig.T_SelectHeroLimit) MsgTips.tipsError2Tag(count ? TEXT_WRONG_COUNT : TEXT_NO_HERO);
    else if (this.view.com_totem.getCraftId()) this.save();
    else {
      askToConfirm(TEXT_NO_TOTEM, () => this.save());
    }
  }

  private save(): void {
    const { view } = this;
    if (view.destroyed) return;
    const team = [...view.tempBattleSet];
    const totemId = view.com_totem.getCraftId();
    MineModel.ReqTeamSaveFightInfo(team, totemId);
    BattleSetData.setBattleSetData(view.formationType, team, totemId);
    view.finish();
  }
}
