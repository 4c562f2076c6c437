/**
 * A finished fight as the game server tells it, with its short keys. Ids and amounts are long numbers, and may travel
 * as texts; empty lists may be missing.
 */
export type Long = number | string;

export interface FightReport {
  /** The group of monsters, 0 without one. */
  c?: number;
  /** The kind of fight (`BattleType`). */
  f: number;
  /** So many battles make the series, and this is number `o` of it. */
  t?: number;
  o?: number;
  /** Who attacked, and who was attacked. */
  a: ReportCamp;
  b: ReportCamp;
  r?: ReportRound[];
  /** Conditions for stars, and those that were met. */
  s?: number[];
  x?: number[];
}

export interface ReportCamp {
  /** Whose camp it is; nothing for monsters. */
  r?: ReportPlayer;
  f?: ReportUnit[];
  /** The totem. */
  t?: ReportUnit;
  /** Active halos. */
  h?: number[];
  /** It has won. */
  w?: boolean;
  /** Substitutes, who enter in later rounds. */
  a?: ReportUnit[];
}

export interface ReportPlayer {
  r: Long;
  /** Name, head, level, VIP level. */
  n?: string;
  h?: number;
  l?: number;
  v?: number;
  /** All players of a camp that is a team. */
  m?: Long[];
}

export interface ReportUnit {
  /** Unique in the report. */
  i: Long;
  /** The card, or the totem. */
  t: number;
  /** The place in the formation, 0 to 5. */
  g?: number;
  l?: number;
  /** The server's own kind. */
  f?: number;
  /** Attributes (`BattleAttrType`). */
  p?: { k: number; v: Long }[];
}

export interface ReportRound {
  i: number;
  a?: ReportAction[];
  /** Substitutes who enter before this round. */
  f?: Long[];
}

export interface ReportAction {
  /** The acting unit. */
  a: Long;
  /** What kind of action (`BattleActType`), and which skill, buff or extra effect. */
  t?: number;
  s?: number;
  r?: ReportResult[];
  /** What it set off. */
  sa?: ReportSubAction[];
}

export interface ReportSubAction extends Omit<ReportAction, 'sa'> {
  /** The other unit: of a buff, who cast it. */
  ba?: Long;
}

export interface ReportResult {
  /** The acting unit, and the one that is changed. */
  h: Long;
  b: Long;
  /** By how much it falls: healing is negative. */
  v?: Long;
  /** Flags (`BattleHurtType`). */
  f?: number[];
}
