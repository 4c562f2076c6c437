import type { SceneValue } from '#formats/scene';

/**
 * What a screen shows in the gallery, by the names of its nodes: a text, or the properties to set.
 */
export type Sample = Record<string, string | Record<string, SceneValue>>;
