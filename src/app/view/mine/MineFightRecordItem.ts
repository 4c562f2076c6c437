import { MineConfig } from '#app/data/MineConfig';
import { MineData } from '#app/data/MineData';
import { MineTeamData } from '#app/data/MineTeamData';
import { RoleData } from '#app/data/RoleData';
import { MineModel } from '#app/model/MineModel';
import { TextUtils } from '#app/utils/TextUtils';
import { ItemBox } from '#core/component/ItemBox';
import { L } from '#core/config/L';
import { R } from '#core/R';
import { TimeUtils } from '#core/utils/TimeUtils';
import { EEvent } from '#enums/event/EEvent';
import { EMineLogType } from '#enums/MineEnums';
import type { MsgMineBattleLog } from '#formats/messages/mine';
import type { Nodes } from '#generated/nodes';

export interface MineFightRecordItem extends Nodes<'mine/MineFightRecordItem'> {}

const TEXT_REVENGE = 1150015;
const TEXT_AVENGED = 1151023;
/** By the player's part in the fight, and the attacker's outcome. */
const TEXTS = {
  single: { attack: { won: 1150005, lost: 1150092 }, defence: { won: 1150091, lost: 1150014 } },
  team: { attack: { won: 1151039, lost: 1151018 }, defence: { won: 1151041, lost: 1151040 } },
};
const WITHOUT_ENEMY = [TEXTS.single.defence.won, TEXTS.team.attack.won, TEXTS.team.defence.won];

export class MineFightRecordItem extends ItemBox<MsgMineBattleLog> {
  protected override onCreate(): void {
    this.btn_replay.on('click', this, this.onReplay);
    this.btn_revenge.on('click', this, this.onRevenge);
  }

  protected override dataChanged(): void {
    const log = this.item;
    const isAvenged = log.revenge === EMineLogType.Revenged;
    this.img_result.src = MineData.getMinePackRes(log.win ? 'log_win' : 'log_lose');
    this.com_head.setHead(log.enemyHead, log.enemyLevel);
    this.lbl_text.text = describe(log);
    this.lbl_time.text = TimeUtils.formatDateAll(log.battleTime);
    this.btn_revenge.visible = log.revenge !== EMineLogType.UnRevenge;
    this.btn_revenge.lan = isAvenged ? TEXT_AVENGED : TEXT_REVENGE;
    this.btn_revenge.gray = isAvenged;
    const next = this.btn_revenge.visible ? this.btn_revenge : this.btn_replay;
    this.lbl_text.width = next.x - next.pivotX - this.lbl_text.x - 10;
  }

  private onReplay(): void {
    const { logId } = this.item;
    if (MineTeamData.isTeamMine()) MineModel.ReqTeamMineWarReport(logId);
    else MineModel.ReqMineWarReport(logId);
  }

  private onRevenge(): void {
    const { logId, revenge } = this.item;
    if (revenge === EMineLogType.Revenge && MineData.checkPermiss()) R.notifyView(EEvent.Mine_RevengeReq, logId);
  }
}

function describe({ attRid, win, enemyName, temId }: MsgMineBattleLog): string {
  const isTeam = MineTeamData.isTeamMine();
  const hasAttacked = isTeam ? MineTeamData.checkTeamIsMy(attRid) : RoleData.checkIsMy(attRid);
  const textId = TEXTS[isTeam ? 'team' : 'single'][hasAttacked ? 'attack' : 'defence'][win ? 'won' : 'lost'];
  const type = MineConfig.getConfig(temId)?.type;
  const mine = type ? TextUtils.setColorString(MineData.getMineName(type), '#b85c00') : '';
  const enemy = TextUtils.setColorString(TextUtils.fromPlayer(enemyName), '#15539e');
  return WITHOUT_ENEMY.includes(textId) ? L.getLanFM(textId, mine) : L.getLanFM(textId, enemy, mine);
}
