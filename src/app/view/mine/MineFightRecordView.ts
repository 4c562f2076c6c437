import { MineData } from '#app/data/MineData';
import { MineTeamData } from '#app/data/MineTeamData';
import { MineModel } from '#app/model/MineModel';
import { AView } from '#core/base/AView';
import type { Reactions } from '#core/notifications';
import { EEvent } from '#enums/event/EEvent';
import { EMineLogType } from '#enums/MineEnums';
import type { MsgMineBattleLog } from '#formats/messages/mine';
import type { Nodes } from '#generated/nodes';

export interface MineFightRecordView extends Nodes<'mine/MineFightRecordView'> {}

const canAvenge = ({ revenge }: MsgMineBattleLog): number => Number(revenge === EMineLogType.Revenge);

/** The fights over the player's or the team's mines. */
export class MineFightRecordView extends AView {
  protected override onCreate(): void {
    MineData.markRecordsSeen();
    this.popUp.showTouchTips(true);
    this.list.array = [];
    if (MineTeamData.isTeamMine()) MineModel.ReqTeamMineBattleLog();
    else MineModel.ReqMineGetBattleLogs();
  }

  protected override reactions(): Reactions {
    return {
      [EEvent.Mine_BattleLogsUpdate]: () => {
        MineData.markRecordsSeen();
        this.showRecords();
      },
      // The list may lack a robbery that was pushed meanwhile: its mark stays.
      [EEvent.Mine_LogsUpdate]: () => this.showRecords(),
    };
  }

  private showRecords(): void {
    this.list.update(
      [...MineData.getRecordList()].sort((a, b) => canAvenge(b) - canAvenge(a) || b.battleTime - a.battleTime),
    );
  }
}
