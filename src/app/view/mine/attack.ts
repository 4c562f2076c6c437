import { MsgTips } from '#app/components/pop/MsgTips';
import { BattleSetData } from '#app/data/BattleSetData';
import { MineData } from '#app/data/MineData';
import { MineTeamData } from '#app/data/MineTeamData';
import { MineModel } from '#app/model/MineModel';
import type { AView } from '#core/base/AView';
import { R } from '#core/R';
import { EEvent } from '#enums/event/EEvent';
import { FormationType } from '#enums/formation';
import { TEXT_NO_HERO } from './shared';

export const TEXT_ATTACK = 1150037;

/** A member gets two toasts. */
export function checkLeader(): boolean {
  const isLeader = MineData.checkPermiss();
  if (!isLeader) MsgTips.tipsError('只有队长才能操作');
  return isLeader;
}

/**
 * Opens the line-up screen of the current mode. `send` gets the heroes, and the totem's id or, in a team, its owner.
 * Then `popUp` closes.
 */
export function chooseAttackers(popUp: AView, send: (heroIds: number[], totem: number, isTeam: boolean) => void): void {
  const isTeam = MineTeamData.isTeamMine();
  const formationType = isTeam ? FormationType.MINE_TEAM_WAR_ATK : FormationType.MINE_WAR_ATK;
  const cBack = (): void => {
    const { team, craftId } = BattleSetData.getBattleTeamData(formationType);
    if (!team.some(Boolean)) {
      MsgTips.tipsError2Tag(TEXT_NO_HERO);
      return;
    }
    send([...team], isTeam ? MineTeamData.selectTotemRid : craftId, isTeam);
    popUp.close();
  };
  if (isTeam) R.notifyView(EEvent.Mine_TeamLeaderBatSetOpen, { formationType, cBack });
  else R.notifyView(EEvent.Battle_BattleSetView, { formationType, cBack });
}

export function attackMine(popUp: AView, temId: number): void {
  chooseAttackers(popUp, (heroIds, totem, isTeam) =>
    isTeam ? MineModel.ReqTeamMineOccupy(temId, heroIds, totem) : MineModel.ReqMineOccupy(temId, heroIds, totem),
  );
}
