import { MsgTips } from '#app/components/pop/MsgTips';
import { BattleSetData } from '#app/data/BattleSetData';
import { GuildExploreData } from '#app/data/guild/GuildExploreData';
import { FormationModel } from '#app/model/FormationModel';
import { GuildBossModel } from '#app/model/GuildBossModel';
import { R } from '#core/R';
import { EEvent } from '#enums/event/EEvent';
import type { BattleSetView } from './BattleSetView';
import type { SweepMode } from './modes';

const TEXT_NO_FATIGUE = 5000238;

/** The editor's sweep button in the guild's treasure hunt. The editor's `extraParam` is the boss's finder. */
export class SBattleSweep implements SweepMode {
  constructor(private readonly view: BattleSetView) {}

  check(showTips: boolean): boolean {
    const info = GuildExploreData.getExploreInfo();
    if (this.view.checkEmptyFormation()) {
      if (showTips) MsgTips.tipsError('未布置阵容');
      return false;
    }
    if (!info) return false;
    if (info.fatigue <= 0 && showTips) MsgTips.tipsError2Tag(TEXT_NO_FATIGUE);
    return info.fatigue > 0;
  }

  onSweep(): void {
    const { formationType, extraParam, tempBattleSet, com_totem } = this.view;
    const team = [...tempBattleSet];
    const totem = com_totem.getCraftId();
    R.notifyView(EEvent.GuildExploreSweepOpen, {
      maxCount: GuildExploreData.getExploreInfo()?.fatigue ?? 0,
      handler: count => {
        GuildExploreData.sweepSave = true;
        FormationModel.singleSave(formationType, team, totem);
        BattleSetData.setBattleSetData(formationType, team, totem);
        GuildBossModel.ReqTreasureBossFight(Number(extraParam), true, count);
      },
    });
  }
}
