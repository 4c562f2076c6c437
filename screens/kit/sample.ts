/**
 * A screen's sample data for the gallery: for each named node a text, or its properties and the samples of its
 * children. A component's method is called with the value. A list takes its items; any other node takes the components
 * that code would add, each with its `type`.
 */
export interface Sample {
  [name: string]: SampleValue;
}

export type SampleValue = string | number | boolean | null | Sample | SampleValue[];
