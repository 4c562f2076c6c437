/** The report of a finished fight, with its short keys. */
import { ProtoDef } from '#enums/ProtoDef';
import { type Described, messages, record, type Shape } from './describe';

export const ReportResult = record('Rt', {
  /** The acting unit, and the one that is changed. */
  h: [1, 'int64'],
  b: [2, 'int64'],
  /** The decrease; healing is negative. */
  v: [3, 'int64', 'optional'],
  /** Flags (`BattleHurtType`). */
  f: [4, 'int32', 'optional list'],
});
export type ReportResult = Shape<typeof ReportResult>;

export const ReportSubAction = record('SA', {
  a: [1, 'int64'],
  /** The other unit; for a buff, its caster. */
  ba: [2, 'int64', 'optional'],
  t: [3, 'int32', 'optional'],
  s: [4, 'int32', 'optional'],
  r: [5, ReportResult, 'optional list'],
});
export type ReportSubAction = Shape<typeof ReportSubAction>;

export const ReportAction = record('A', {
  /** The acting unit. */
  a: [1, 'int64'],
  /** What kind of action (`BattleActType`), and which skill, buff or extra effect. */
  t: [2, 'int32', 'optional'],
  s: [3, 'int32', 'optional'],
  r: [4, ReportResult, 'optional list'],
  /** The actions that it triggered. */
  sa: [5, ReportSubAction, 'optional list'],
});
export type ReportAction = Shape<typeof ReportAction>;

export const ReportRound = record('Rd', {
  i: [1, 'int32'],
  a: [2, ReportAction, 'optional list'],
  /** Substitutes who enter before this round. */
  f: [3, 'int64', 'optional list'],
});
export type ReportRound = Shape<typeof ReportRound>;

export const ReportAttribute = record('P', {
  /** A `BattleAttrType`. */
  k: [1, 'int32'],
  v: [2, 'int64'],
});
export type ReportAttribute = Shape<typeof ReportAttribute>;

export const ReportUnit = record('F', {
  /** Unique in the report. */
  i: [1, 'int64'],
  /** The card, or the totem. */
  t: [2, 'int32'],
  /** The slot in the formation, 0 to 5. */
  g: [3, 'int32', 'optional'],
  l: [4, 'int32', 'optional'],
  /** The server's own kind. */
  f: [5, 'int32', 'optional'],
  p: [6, ReportAttribute, 'optional list'],
});
export type ReportUnit = Shape<typeof ReportUnit>;

export const ReportPlayer = record('Rl', {
  r: [1, 'int64'],
  /** Name, head, level, VIP level. */
  n: [2, 'string', 'optional'],
  h: [3, 'int32', 'optional'],
  l: [4, 'int32', 'optional'],
  v: [5, 'int32', 'optional'],
  /** All players of a camp that is a team. */
  m: [6, 'int64', 'optional list'],
});
export type ReportPlayer = Shape<typeof ReportPlayer>;

export const ReportCamp = record('C', {
  /** The camp's player; absent for monsters. */
  r: [1, ReportPlayer, 'optional'],
  f: [2, ReportUnit, 'optional list'],
  /** The totem. */
  t: [3, ReportUnit, 'optional'],
  /** Active halos. */
  h: [4, 'int32', 'optional list'],
  /** Whether this camp won. */
  w: [5, 'bool', 'optional'],
  /** Substitutes, who enter in later rounds. */
  a: [6, ReportUnit, 'optional list'],
});
export type ReportCamp = Shape<typeof ReportCamp>;

export const FightReport = record('FightReport', {
  /** The group of monsters, 0 without one. */
  c: [1, 'int32', 'optional'],
  /** The kind of fight (`BattleType`). */
  f: [2, 'int32'],
  /** The number of battles in the series; `o` is this one's number. */
  t: [3, 'int32', 'optional'],
  o: [4, 'int32', 'optional'],
  /** Attacker and defender. */
  a: [5, ReportCamp],
  b: [6, ReportCamp],
  r: [7, ReportRound, 'optional list'],
  /** Conditions for stars, and those that were met. */
  s: [8, 'int32', 'optional list'],
  x: [9, 'int32', 'optional list'],
});
export type FightReport = Shape<typeof FightReport>;

const fights = messages({
  /** The request is the console's test fight, against the player `t` or against nobody in particular. */
  [ProtoDef.FightResult]: { request: { t: [1, 'int64', 'optional'] }, response: FightReport.fields },
  /** A stored report, for a replay. */
  [ProtoDef.BattleReport]: { response: { result: [1, FightReport] } },
});
export default fights;

declare module '../messages' {
  interface Messages extends Described<typeof fights> {}
}
