import { MsgTips } from '#app/components/pop/MsgTips';
import { MineTeamData } from '#app/data/MineTeamData';
import { SBattleSetView } from '#app/view/battleSet/SBattleSetView';
import { FORMATION_SIZE } from '#enums/formation';
import { TEXT_NOT_FULL } from '../shared';

const TEXT_TOTEM_NEEDED = 1151035;

/** The editor's rules for a member's line-up on the team map. */
export class MineTeamDefScript extends SBattleSetView {
  override getTeamData(): void {
    const { view } = this;
    super.getTeamData();
    if (!view.checkEmptyFormation()) return;
    view.tempBattleSet = MineTeamData.defenseHeros;
    view.com_totem.setCardId(MineTeamData.defenseTotemId, view.formationType);
  }

  override onFight(): void {
    const { tempBattleSet, com_totem } = this.view;
    if (tempBattleSet.filter(Boolean).length < FORMATION_SIZE) MsgTips.tipsError2Tag(TEXT_NOT_FULL);
    else if (MineTeamData.defenseTotemId && !com_totem.getCraftId()) MsgTips.tipsError2Tag(TEXT_TOTEM_NEEDED);
    else super.onFight();
  }
}
