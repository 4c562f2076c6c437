import { lines } from './lines';

/** What one draw may bring, as players call it, and its weight among the others. */
export type Outcome = readonly [name: string, weight: number];

/** A share of 1, as texts show it: at most two decimals. */
export const percentText = (share: number): string => `${Number((100 * share).toFixed(2))}%`;

/** By name, as players read it. Outcomes of one name are added up. */
function percentages(outcomes: readonly Outcome[]): [name: string, percent: string][] {
  const total = outcomes.reduce((sum, [, weight]) => sum + weight, 0);
  const weights = new Map<string, number>();
  for (const [name, weight] of outcomes) weights.set(name, (weights.get(name) ?? 0) + weight);
  return [...weights].map(([name, weight]) => [name, percentText(weight / total)]);
}

// Odds are always made from the weights by which the server draws, so that both change together.

/** One outcome a line, for goods and their amounts. */
export const oddsList = (outcomes: readonly Outcome[]): string =>
  lines(...percentages(outcomes).map(([name, percent]) => `${name}：${percent}`));

/** All in one line, for short names. */
export const oddsText = (outcomes: readonly Outcome[]): string =>
  percentages(outcomes)
    .map(parts => parts.join(''))
    .join('，');
