import { TeamCopyModel } from '#app/model/TeamCopyModel';
import { TeamCard } from './TeamCard';

export interface Application {
  rid: number;
  nick: string;
  /** The team's copy. */
  level: number;
}

const TEXT_APPLIES = 1140070;

export class TeamApplyItem extends TeamCard {
  setInfo({ rid, nick, level }: Application): this {
    return this.ask(level, TEXT_APPLIES, nick, isAgree => TeamCopyModel.agreeApply(rid, isAgree));
  }
}
