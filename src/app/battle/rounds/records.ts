import type { BattleActType } from '#enums/battle';
import type { ReportAction, ReportResult, ReportRound, ReportSubAction } from '#formats/messages/fights';

// A round of the report, in plain numbers.

export interface RoundRecord {
  index: number;
  actions: ActionRecord[];
  /** Substitutes who enter before the round. */
  subfighters?: number[];
}

export interface ActionRecord {
  atter: number;
  type: BattleActType;
  /** The skill, the buff or the extra effect. */
  skillCfgId: number;
  results: ResultRecord[];
  /** What it set off. An action that was itself set off by another has no list at all. */
  subActions?: SubActionRecord[];
}

export interface SubActionRecord extends Omit<ActionRecord, 'subActions'> {
  /** Of a buff, who cast it; 0 for nobody. */
  beAtter: number;
}

export interface ResultRecord {
  hiter: number;
  beHiter: number;
  /** By how much the value falls. */
  value: number;
  flag: readonly number[];
}

export const readRound = ({ i, a = [], f }: ReportRound): RoundRecord => ({
  index: i,
  actions: a.map(readAction),
  ...(f && { subfighters: [...f] }),
});

const readAction = (action: ReportAction): ActionRecord => ({
  ...readBase(action),
  subActions: (action.sa ?? []).map(readSubAction),
});

const readSubAction = (action: ReportSubAction): SubActionRecord => ({
  ...readBase(action),
  beAtter: Math.max(0, action.ba ?? 0),
});

const readBase = ({ a, t = 0, s = 0, r = [] }: Omit<ReportAction, 'sa'>) => ({
  atter: a,
  type: t,
  skillCfgId: s,
  results: r.map(readResult),
});

const readResult = ({ h, b, v, f = [0] }: ReportResult): ResultRecord => ({
  hiter: h,
  beHiter: b,
  value: v ?? 0,
  flag: f,
});
