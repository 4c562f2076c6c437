/** Ids of gear rows. The stars of an artifact and the levels of an inscription lie on consecutive ids. */

/** The bag lists equipment by descending id, so the finest comes first. */
export const equipId = (part: number, quality: number): number => 1000 * quality + 10 * part;

/** The finest equipment that the campaign gives. Better pieces come from the smithy. */
export const CAMPAIGN_QUALITY = 5;

/** Artifacts are numbered from 1. */
export const artifactQuality = (artifact: number): number => 3 + ((artifact - 1) % 4);
export const artifactTopStar = (artifact: number): number => (artifactQuality(artifact) < 5 ? 5 : 6);
export const artifactId = (artifact: number, star = 1): number =>
  artifact === 1 ? star : artifactId(artifact - 1, artifactTopStar(artifact - 1)) + star;

export const INSCRIPTION_QUALITIES = [2, 3, 4, 5];
export const INSCRIPTION_LEVELS = 5;
export const inscriptionId = (type: number, quality: number, level = 1): number =>
  100 * type + INSCRIPTION_LEVELS * (quality - INSCRIPTION_QUALITIES[0]) + level;
