import type { HeadComp } from '#app/components/extend/HeadComp';
import { AUtils } from '#app/utils/AUtils';
import { R } from '#core/R';
import type { Label } from '#engine';
import { HeadClickType } from '#enums/common';
import { EEvent } from '#enums/event/EEvent';
import type { AthleteInfo } from '#formats/messages/crossArena';

/** What the cross-server screens show of a player. */
export type Athlete = Pick<AthleteInfo, 'rid' | 'name' | 'level' | 'head' | 'power'> & { serverId?: string };

interface AthleteNodes {
  head?: HeadComp;
  lbl_name: Label;
  lbl_power: Label;
  lbl_server?: Label;
}

/** The head opens nothing by itself. */
export function showAthlete({ head, lbl_name, lbl_power, lbl_server }: AthleteNodes, athlete: Athlete): void {
  lbl_name.text = athlete.name;
  lbl_power.text = AUtils.numberFormat(athlete.power);
  if (lbl_server) lbl_server.text = `S.${athlete.serverId}`;
  if (!head) return;
  head.setHead(athlete.head, athlete.level, athlete.name, athlete.rid);
  head.cusClick = HeadClickType.NONE;
}

/** Whose teams the formation popup shows. */
export enum TeamsKind {
  Opponent = 1,
  Player = 2,
  King = 3,
}

export interface TeamsOptions {
  info: Athlete;
  type: TeamsKind;
  /** The season of a king. */
  seasonId?: number;
}

export const showTeams = (options: TeamsOptions): void => R.notifyView(EEvent.jjc_cross_role_info, options);
