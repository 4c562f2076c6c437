import { MsgTips } from '#app/components/pop/MsgTips';
import { JJCTeamData } from '#app/data/JJCTeamData';
import { RoleData } from '#app/data/RoleData';
import { askForDefence, JJCTeamModel } from '#app/model/JJCTeamModel';
import { FuncUtils } from '#app/utils/FuncUtils';
import { R } from '#core/R';
import type { Node } from '#engine';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';

const TEXT_OUT_OF_SEASON = 6101010;

/** The team arena's banner in the hub. */
export class TeamBanner {
  /** The hub hands these notifications on. */
  readonly reactions: Record<string, () => void> = {
    [EEvent.jjc_1171005]: () => this.refresh(),
    [EEvent.jjc_1171021]: () => this.onDefenceSaved(),
    [EEvent.jjc_1171022]: () => this.refresh(),
    [EEvent.jjc_1171027]: () => this.refresh(),
  };

  constructor(private readonly hub: Node & { box_team: Node; img_teamRed: Node }) {}

  /** Returns whether the team arena's function shows. */
  start(): boolean {
    this.hub.box_team.on('click', this.hub, () => this.enter());
    this.refresh();
    if (!FuncUtils.FuncBtnShow(EFuncType.JJC_TEAM)) return false;
    this.askServer();
    return true;
  }

  private askServer(): void {
    if (!JJCTeamData.checkHaveFormation()) JJCTeamModel.ArenaTeamCampReq_1171020(RoleData.rid);
    JJCTeamModel.ArenaTeamDataResp_1171005();
  }

  /** Also when the hub comes back: a season may have begun or ended meanwhile. */
  refresh(): void {
    this.hub.box_team.gray = !FuncUtils.FuncBtnShow(EFuncType.JJC_TEAM) || JJCTeamData.isOutOfSeason;
    this.hub.img_teamRed.visible = JJCTeamData.isMarked;
  }

  private enter(): void {
    if (!FuncUtils.FuncOpen(EFuncType.JJC_TEAM, true)) return;
    if (JJCTeamData.isOutOfSeason) MsgTips.tipsError2Tag(TEXT_OUT_OF_SEASON);
    else if (JJCTeamData.checkHaveFormation()) R.notifyView(EEvent.jjc_team_main);
    // The season's times come after a saved defence. Of an empty one, a server may tell nothing.
    else if (JJCTeamData.heroIds ?? JJCTeamData.baseData) askForDefence();
    // It may have refused both.
    else this.askServer();
  }

  private onDefenceSaved(): void {
    if (JJCTeamData.recruitTeamId || !this.hub.visible || !JJCTeamData.myFormation) return;
    R.notifyView(EEvent.jjc_team_main);
    this.hub.visible = false;
  }
}
