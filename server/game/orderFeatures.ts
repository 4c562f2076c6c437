import type { Feature } from './feature';

/** What only one feature may have for each key, and how an error names it. */
const EXCLUSIVE = { answers: 'request', stores: 'kind of goods', redPoints: 'red point', sales: 'sale' } as const;

/**
 * Puts the features in greeting order: `first`, the others that keep goods, then the rest by file name.
 * Throws when two of them claim the same request, kind of goods or red point.
 */
export function orderFeatures(
  files: readonly [file: string, features: Feature | readonly Feature[]][],
  first: readonly Feature[],
): Feature[] {
  const owners = new Map<string, string>();
  const features: Feature[] = [];
  for (const [file, exported] of files)
    for (const feature of [exported].flat()) {
      features.push(feature);
      for (const claim of claimsOf(feature)) {
        if (owners.has(claim)) throw new Error(`${claim} has two features: ${owners.get(claim)} and ${file}`);
        owners.set(claim, file);
      }
    }
  return [...new Set([...first, ...features.filter(({ stores }) => stores), ...features])];
}

const claimsOf = (feature: Feature): string[] =>
  Object.entries(EXCLUSIVE).flatMap(([member, what]) =>
    Object.keys(feature[member as keyof typeof EXCLUSIVE] ?? {}).map(key => `${what} ${key}`),
  );
