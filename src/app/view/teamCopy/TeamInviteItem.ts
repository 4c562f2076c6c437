import { TeamCopyModel } from '#app/model/TeamCopyModel';
import type { ProtoDef } from '#enums/ProtoDef';
import type { Reply } from '#formats/messages';
import { TeamCard } from './TeamCard';

export type Invitation = Reply<ProtoDef.onInviteJoin>;

const TEXT_INVITES = 1140069;

export class TeamInviteItem extends TeamCard {
  setInfo({ teamId, rid, nick, copyId }: Invitation): this {
    return this.ask(copyId, TEXT_INVITES, nick, isAgree => TeamCopyModel.agreeInvite(teamId, rid, isAgree));
  }
}
