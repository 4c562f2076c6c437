import { MsgTips } from '#app/components/pop/MsgTips';
import { MineConfig } from '#app/data/MineConfig';
import { MineData } from '#app/data/MineData';
import { MineModel } from '#app/model/MineModel';
import { AView } from '#core/base/AView';
import { L } from '#core/config/L';
import { R } from '#core/R';
import { EEvent } from '#enums/event/EEvent';
import { EMineNumType } from '#enums/MineEnums';
import type { ProtoDef } from '#enums/ProtoDef';
import type { Reply } from '#formats/messages';
import type { MsgMineDetails } from '#formats/messages/mine';
import type { Nodes } from '#generated/nodes';
import { chooseAttackers } from './attack';
import { TEXT_OWN_MINE, TEXT_STRANGER } from './shared';

export interface MineRevengeView extends Nodes<'mine/MineRevengeView'> {}

const TEXT_NONE_CHOSEN = 1150058;
const TEXT_PAID_REVENGES = 1150062;

/** The choice of the robber's mine to attack. */
export class MineRevengeView extends AView<Reply<ProtoDef.MineRevengeQueryReq>> {
  protected override onCreate(): void {
    const mines = this.data.msgMineDetails;
    if (!mines.length) return;
    const paid = MineData.getSNumByType(EMineNumType.S_RegeRewNum);
    this.showGuards(mines[0]);
    this.com_mines.selectHander = mineId => this.showGuards(mines.find(({ temId }) => temId === mineId) ?? mines[0]);
    this.com_mines.setMineDetails(mines);
    this.lbl_tips.text = L.getLanFM(TEXT_PAID_REVENGES, paid, MineConfig.regeRewNumLimit);
    this.btn_revenge.visible = MineData.checkPermiss(false);
    this.btn_revenge.on('click', this, this.onRevenge);
  }

  override toDestroy(): void {
    MineData.ReqLogId = -1;
  }

  private showGuards({ level, msgMineDefenseRanks }: MsgMineDetails): void {
    this.com_role.setName(L.getLan(TEXT_STRANGER));
    this.com_role.setLevel(level);
    this.com_role.setDefenseObj(msgMineDefenseRanks[0]);
  }

  private onRevenge(): void {
    const temId = this.com_mines.selectMineId;
    if (!MineData.checkPermiss()) return;
    if (temId < 0) MsgTips.tipsError2Tag(TEXT_NONE_CHOSEN);
    else if (MineData.getOccupyIsMy(temId)) MsgTips.tipsError2Tag(TEXT_OWN_MINE);
    else if (MineData.getIsOccupyFull()) R.notifyView(EEvent.Mine_GiveUpViewOpen);
    else
      chooseAttackers(this, (heroIds, totem, isTeam) => {
        const logId = MineData.ReqLogId;
        if (logId < 0) return;
        if (isTeam) MineModel.ReqMineTeamRevenge(temId, heroIds, totem, logId);
        else MineModel.ReqMineRevenge(temId, heroIds, totem, logId);
      });
  }
}
