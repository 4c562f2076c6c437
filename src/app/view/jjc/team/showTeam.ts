import type { HeadComp } from '#app/components/extend/HeadComp';
import type { HeroIcon } from '#app/components/extend/HeroIcon';
import { BattleData } from '#app/data/BattleData';
import { getStarByCardId } from '#app/data/hero/cards';
import { JJCTeamData } from '#app/data/JJCTeamData';
import { AUtils } from '#app/utils/AUtils';
import { R } from '#core/R';
import type { Label, Node } from '#engine';
import { HeadClickType } from '#enums/common';
import { EEvent } from '#enums/event/EEvent';
import type { GArenaTeam, GArenaTeamHero, GArenaTeamMember, GArenaTeamRank } from '#formats/messages/teamArena';

// What the screens of the team arena show alike.

export interface ShownHero {
  cardId: number;
  level: number;
  guiseTemId: number;
}

/** Without a hero the icon is a bare frame. */
export function showHero(icon: HeroIcon, hero?: ShownHero): void {
  const { cardId = 0, level, guiseTemId } = hero ?? {};
  icon.setData({ cardId, level, star: getStarByCardId(cardId), guiseTemId, guiseShow: true });
  icon.showHeroTips(false);
}

/** Fills the icons of a `lineUp` by position. */
export function showLineUp(box: Node, heroes: readonly GArenaTeamHero[] = []): void {
  for (const [i, icon] of box.children.entries())
    showHero(
      icon as HeroIcon,
      heroes.find(({ pos }) => pos === i),
    );
}

/** Hides the head without a member. The head opens no player card: its screen handles the tap. */
export function showMember(head: HeadComp, member?: GArenaTeamMember): void {
  head.visible = member !== undefined;
  if (!member) return;
  head.setHead(member.head, member.level, member.nick, member.rid);
  head.setHeadFrameId(member.headFrame);
  head.cusClick = HeadClickType.NONE;
}

export const headsOf = (box: Node): HeadComp[] => box.children as HeadComp[];

export function showHeads(box: Node, { members }: GArenaTeam): void {
  for (const [i, head] of headsOf(box).entries()) showMember(head, members[i]);
}

export const serverOf = ({ members }: GArenaTeam): string => (members.length ? `S.${members[0].serverId}` : '');

type TeamNodes = Record<'lbl_name' | 'lbl_power' | 'lbl_server' | 'lbl_point', Label> & { box_heads: Node };

export function showTeam(nodes: TeamNodes, { team, point }: GArenaTeamRank): void {
  showHeads(nodes.box_heads, team);
  nodes.lbl_name.text = team.nick;
  nodes.lbl_power.text = AUtils.numberFormat(JJCTeamData.computeTeamPower(team));
  nodes.lbl_server.text = serverOf(team);
  nodes.lbl_point.text = point;
}

export function openMember(member?: GArenaTeamMember): void {
  if (member) R.notifyView(EEvent.jjc_team_member_info, member);
}

/** Opens the team that the player is in now. It may end or sign up during a battle. */
export function openNewTeam(): void {
  BattleData.whenOver(() => {
    if (JJCTeamData.checkHaveTeam() && !JJCTeamData.checkSignUp()) R.notifyView(EEvent.jjc_team_my_team);
  });
}
