import { TeamIcon } from '#app/components/chat/TeamIcon';
import { MineTeamData } from '#app/data/MineTeamData';
import { TeamCopyData } from '#app/data/TeamCopyData';
import { L } from '#core/config/L';
import { R } from '#core/R';
import { ViewMgr } from '#core/view/ViewMgr';
import { EComViewName, ETeamIconState } from '#enums/common';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';

interface Team {
  /** The screen on which the icon is hidden. */
  view: EComViewName;
  opens: EEvent;
  members(): readonly unknown[];
}

const TEAMS: Partial<Record<number, Team>> = {
  [EFuncType.EMengDiGong]: {
    view: EComViewName.TeamCopy,
    opens: EEvent.team_MainView,
    members: () => TeamCopyData.members,
  },
  [EFuncType.TeamMine]: {
    view: EComViewName.MineTeamView,
    opens: EEvent.Mine_TeamInfoViewOpen,
    members: () => MineTeamData.memberList,
  },
};

const hasMembers = (func: EFuncType): boolean => TEAMS[func]!.members().length > 0;

const FULL = 3;
/** Beside the right edge, each above the one before. */
const PLACE = { x: 706, bottom: 600, gap: 5 };

/** The floating team icons, one for each function with teams. */
export class TeamIconUtils {
  static getIconName(func: EFuncType): string {
    return `teamIcon${func}`;
  }

  /** A function's icon, created on first use. */
  static getTeamIcon(func: EFuncType): TeamIcon {
    const { topLayer } = R.app;
    const name = TeamIconUtils.getIconName(func);
    const there = topLayer.childNamed(name) as TeamIcon | undefined;
    if (there) return there;
    const made = Object.assign(new TeamIcon(func, TeamIconUtils.JumpToViewByType), { name });
    topLayer.addChild(made);
    TeamIconUtils.initIconPos();
    return made;
  }

  static initIconPos(): void {
    const icons = R.app.topLayer.children.filter((node): node is TeamIcon => node instanceof TeamIcon);
    const { x, bottom, gap } = PLACE;
    icons
      .sort((a, b) => a._funcType - b._funcType)
      .forEach((icon, n) => void icon.moveTo(x, R.app.stage.height - (bottom + n * icon.width + gap)));
  }

  /** Whether the player is in a team, and its screen is not open. */
  static getIconIsShow(func: EFuncType): boolean {
    const team = TEAMS[func];
    if (!team) return true;
    return !ViewMgr.openViews.some(({ name }) => name === team.view) && hasMembers(func);
  }

  static checkTeamCopy(): boolean {
    return hasMembers(EFuncType.EMengDiGong);
  }
  static checkTeamMine(): boolean {
    return hasMembers(EFuncType.TeamMine);
  }

  /** Opens the team's screen. Returns whether the function has one. */
  static JumpToViewByType(func: EFuncType): boolean {
    const team = TEAMS[func];
    if (team) R.notifyView(team.opens);
    return team !== undefined;
  }

  static getIconState(func: EFuncType): ETeamIconState | -1 {
    const team = TEAMS[func];
    if (!team) return -1;
    return team.members().length === FULL ? ETeamIconState.Full : ETeamIconState.InTeam;
  }

  static updateIconState(func: EFuncType): void {
    const icon = R.app.topLayer.childNamed(TeamIconUtils.getIconName(func)) as TeamIcon | undefined;
    const isFull = TeamIconUtils.getIconState(func) === ETeamIconState.Full;
    icon?.updateTxt(L.getLan(isFull ? 1140080 : 1140079));
    if (isFull) icon?.showAni();
    else icon?.stopAni();
  }
}
