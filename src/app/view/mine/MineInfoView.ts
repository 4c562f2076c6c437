import { MsgTips } from '#app/components/pop/MsgTips';
import { MineCtrl } from '#app/controllers/MineCtrl';
import { MineConfig } from '#app/data/MineConfig';
import { MineData } from '#app/data/MineData';
import { MineTeamData } from '#app/data/MineTeamData';
import { TotemData } from '#app/data/TotemData';
import { MineModel } from '#app/model/MineModel';
import { AView } from '#core/base/AView';
import { alog } from '#core/common/log';
import { C } from '#core/config/C';
import { L } from '#core/config/L';
import type { Reactions } from '#core/notifications';
import { R } from '#core/R';
import { ATools } from '#core/utils/ATools';
import { PathMgr } from '#core/utils/PathMgr';
import { TimeUtils } from '#core/utils/TimeUtils';
import { EEvent } from '#enums/event/EEvent';
import { EMineNumType } from '#enums/MineEnums';
import type { MsgMineDetails } from '#formats/messages/mine';
import type { Nodes } from '#generated/nodes';
import { attackMine, checkLeader, TEXT_ATTACK } from './attack';
import { holderName, longTime, TEXT_PROTECTED } from './shared';

export interface MineInfoView extends Nodes<'mine/MineInfoView'> {}

const TEXT_COUNTERS = 1150035;
const TEXT_COLLECT = 1150095;
const TEXT_TEAM_COLLECT = 1151043;

/** A mine that a player holds: collect it, or attack it. The data is the mine's id. */
export class MineInfoView extends AView<number> {
  private details?: MsgMineDetails;

  private get temId(): number {
    return this.data;
  }

  private get isOwn(): boolean {
    if (!MineTeamData.isTeamMine()) return MineData.getOccupyIsMy(this.temId);
    return MineTeamData.checkInTeamByRid(this.details?.rid ?? 0);
  }

  protected override onCreate(): void {
    const type = MineConfig.getConfig(this.temId)?.type;
    if (type) {
      this.popUp.title = MineData.getMineName(type);
      this.img_mine.src = MineData.getMinePackRes(`item/mine_item_${type}`);
    }
    this.btn_action.on('click', this, this.onAction);
    this.requestDetails();
  }

  protected override reactions(): Reactions {
    return {
      [EEvent.Mine_SingleMineInfoUpdate]: details => this.show(details),
      [EEvent.Mine_GetRewardsUpdate]: () => this.requestDetails(),
    };
  }

  private requestDetails(): void {
    if (MineTeamData.isTeamMine()) MineModel.ReqTeamMineQuery(this.temId);
    else MineModel.ReqMineQuery(this.temId);
  }

  private show(details: MsgMineDetails): void {
    const { temId } = this;
    if (details.temId !== temId || !MineConfig.getConfig(temId) || !MineData.getMapMineData(temId)) return;
    this.details = details;
    const { isOwn } = this;
    const [defence] = details.msgMineDefenseRanks;
    const totemId = defence?.totemId ?? 0;
    const collect = MineTeamData.isTeamMine() ? TEXT_TEAM_COLLECT : TEXT_COLLECT;
    this.btn_action.lan = isOwn ? collect : TEXT_ATTACK;
    this.com_role.setName(holderName(details.name, isOwn));
    this.com_role.setLevel(details.level);
    this.com_role.setDefenseObj(defence, isOwn);
    this.box_totem.visible = C.TotemUpCfg[totemId] !== undefined;
    if (this.box_totem.visible) this.img_totem.src = PathMgr.getTotemIcon(TotemData.getPic(totemId, true));
    this.com_output.setMineDetails(details);
    ATools.loop(1000, this, this.showTips);
  }

  private showTips(): void {
    const { battleTime = 0, protectTime = 0 } = MineData.getMapMineData(this.temId) ?? {};
    const now = TimeUtils.getServerTime();
    const robs = MineData.getSNumByType(EMineNumType.S_RobNum);
    const paidRobs = MineData.getSNumByType(EMineNumType.S_RobRewNum);
    if (protectTime > now) this.lbl_tips.text = `${longTime(protectTime - now)}保护时间结束`;
    else if (battleTime > now) this.lbl_tips.text = `${longTime(battleTime - now)}可掠夺`;
    else this.lbl_tips.text = L.getLanFM(TEXT_COUNTERS, robs, paidRobs, MineConfig.rebRewNumLimit);
  }

  private onAction(): void {
    const { temId, details } = this;
    const mine = MineData.getMapMineData(temId);
    if (!mine || !checkLeader()) return;
    if (this.isOwn) MineModel.sendGetMineRewardsReq(temId);
    else if (details?.rid !== mine.rid) alog('the mine has changed hands since its details came', temId);
    else if (MineData.getInBattleCD(temId) || MineData.getInProtectCD(temId)) MsgTips.tipsError2Tag(TEXT_PROTECTED);
    else if (MineData.getIsOccupyFull()) R.notifyView(EEvent.Mine_GiveUpViewOpen, temId);
    else if (MineData.checkOccupyTimesFull()) MineCtrl.openBuyTips();
    else attackMine(this, temId);
  }
}
