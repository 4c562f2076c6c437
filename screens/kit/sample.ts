/**
 * A screen's sample data for the gallery: for each named node a text, or its properties and the samples of its
 * children. A component's method is called with the value. A list takes its items; any other node takes the components
 * that code would add, each with its `type`.
 */
export interface Sample {
  [name: string]: SampleValue;
}

export type SampleValue = string | number | boolean | null | Sample | SampleValue[];

/** For `RewardRow` and other lists of goods. */
export const SAMPLE_REWARDS = [
  { attr: 7, id: 0, num: 300 },
  { attr: 2, id: 11003, num: 5 },
  { attr: 2, id: 11013, num: 2 },
  { attr: 6, id: 0, num: 100_000 },
];
