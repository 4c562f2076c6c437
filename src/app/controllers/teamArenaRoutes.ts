import type { JJCTeamBattleSetView } from '#app/view/jjc/formation/JJCTeamBattleSetView';
import type { JJCTeamApply } from '#app/view/jjc/team/JJCTeamApply';
import type { JJCTeamMemberInfo } from '#app/view/jjc/team/JJCTeamMemberInfo';
import type { JJCTeamTInfo } from '#app/view/jjc/team/JJCTeamTInfo';
import type { Reactions, ViewData } from '#core/notifications';
import { ViewMgr } from '#core/view/ViewMgr';
import { EEvent } from '#enums/event/EEvent';
import { SkinEnum } from '#enums/SkinEnum';
import { PopEnum } from '#enums/view';
import type { GArenaTeamHero } from '#formats/messages/teamArena';

declare module '#core/notifications' {
  interface Bodies {
    [EEvent.jjc_team_apply]: ViewData<JJCTeamApply>;
    [EEvent.jjc_team_tInfo]: ViewData<JJCTeamTInfo>;
    [EEvent.jjc_team_member_info]: ViewData<JJCTeamMemberInfo>;
    [EEvent.jjc_team_battle]: ViewData<JJCTeamBattleSetView>;
    [EEvent.jjc_team_show_hero_info]: { rid: number; info: GArenaTeamHero };
    [EEvent.jjc_team_1]: { diff: number };
  }
}

/** The routes of `JJCCtrl` that open the team arena's screens. */
export function teamArenaRoutes(opens: (skin: SkinEnum, mode: PopEnum) => (body?: unknown) => void): Reactions {
  const popup = (skin: SkinEnum) => opens(skin, PopEnum.Tips);
  return {
    [EEvent.jjc_team_main]: opens(SkinEnum.JJCTeamMain, PopEnum.FullNoTop),
    [EEvent.jjc_team_hall]: popup(SkinEnum.JJCTeamHall),
    [EEvent.jjc_team_create]: popup(SkinEnum.JJCTeamCreate),
    // For a player who is admitted while the create popup is open, both it and the main screen ask.
    [EEvent.jjc_team_my_team]: () => ViewMgr.isHaveView('JJCTeamMyTeam') || popup(SkinEnum.JJCTeamMyTeam)(),
    [EEvent.jjc_team_invite]: popup(SkinEnum.JJCTeamInvite),
    [EEvent.jjc_team_apply]: popup(SkinEnum.JJCTeamApply),
    [EEvent.jjc_team_reward]: popup(SkinEnum.JJCTeamReward),
    [EEvent.jjc_team_record]: popup(SkinEnum.JJCTeamRecord),
    [EEvent.jjc_team_opponent]: popup(SkinEnum.JJCTeamChooseOpponent),
    [EEvent.jjc_team_tInfo]: popup(SkinEnum.JJCTeamTInfo),
    [EEvent.jjc_team_member_info]: popup(SkinEnum.JJCTeamMemberInfo),
  };
}
