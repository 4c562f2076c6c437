import { GuildModel } from '#app/model/GuildModel';
import { GuildPermiss, GuildPosition } from '#enums/guild';

const TEXT_CONFIRM_EXPEL = 5000022;
const TEXT_HAND_OVER = 5000075;
const TEXT_DEMOTE = 5000076;
const TEXT_EXPEL = 5000077;
const TEXT_PROMOTE = 5000078;
const TEXT_CONFIRM_HAND_OVER = 5000293;
const TEXT_CONFIRM_PROMOTE = 5000294;

/** What an officer can do to a member. */
export interface MemberAction {
  /** The ids of the button's caption, and of the question that comes first, if any. */
  caption: number;
  question?: number;
  colour: 'yellow_small' | 'red_small';
  right: GuildPermiss;
  send: (rid: number) => void;
}

const HAND_OVER: MemberAction = {
  caption: TEXT_HAND_OVER,
  question: TEXT_CONFIRM_HAND_OVER,
  colour: 'yellow_small',
  right: GuildPermiss.Retire,
  send: rid => GuildModel.ReqSetPost(rid, GuildPosition.President),
};
const PROMOTE: MemberAction = {
  caption: TEXT_PROMOTE,
  question: TEXT_CONFIRM_PROMOTE,
  colour: 'yellow_small',
  right: GuildPermiss.Appoint,
  send: rid => GuildModel.ReqSetPost(rid, GuildPosition.Official),
};
const DEMOTE: MemberAction = {
  caption: TEXT_DEMOTE,
  colour: 'red_small',
  right: GuildPermiss.Demotion,
  send: rid => GuildModel.ReqSetPost(rid, GuildPosition.Member),
};
const EXPEL: MemberAction = {
  caption: TEXT_EXPEL,
  question: TEXT_CONFIRM_EXPEL,
  colour: 'red_small',
  right: GuildPermiss.KickOut,
  send: rid => GuildModel.ReqKickOutFactoin(rid),
};

// By the posts of the player and of the member.
const PresiToOffic = [HAND_OVER, DEMOTE, EXPEL];
const PresiToMember = [HAND_OVER, PROMOTE, EXPEL];
const OfficToMember = [EXPEL];

/** By the two posts, not by the player's rights. */
export function actionsFor(ownPost: number, memberPost: number): MemberAction[] {
  const { President, Official, Member } = GuildPosition;
  if (ownPost === President && memberPost === Official) return PresiToOffic;
  if (ownPost === President && memberPost === Member) return PresiToMember;
  return ownPost === Official && memberPost === Member ? OfficToMember : [];
}
