/** What one draw may bring, as players call it, and its weight among the others. */
export type Outcome = readonly [name: string, weight: number];

/** A share of 1, as texts show it: at most two decimals. */
export const percentText = (share: number): string => `${Number((100 * share).toFixed(2))}%`;

/**
 * Odds as players read them. Always made from the weights by which the server draws, so that both change together.
 * Outcomes of one name are added up.
 */
export function oddsText(outcomes: readonly Outcome[]): string {
  const total = outcomes.reduce((sum, [, weight]) => sum + weight, 0);
  const weights = new Map<string, number>();
  for (const [name, weight] of outcomes) weights.set(name, (weights.get(name) ?? 0) + weight);
  return [...weights].map(([name, weight]) => `${name}：${percentText(weight / total)}`).join('，');
}
