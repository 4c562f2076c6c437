/**
 * What a screen shows while it is looked at without the game: for each named node a text, or its properties
 * and the samples of the nodes inside it. A component's method is called with its value. A list takes its
 * items, any other node the parts that code puts into it, each with the `type` of its class.
 */
export interface Sample {
  [name: string]: SampleValue;
}

export type SampleValue = string | number | boolean | null | Sample | SampleValue[];
