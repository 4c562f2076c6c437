import type { GuideId } from '#enums/guide';
import type { Draft } from '../GuideStep';

/** The steps of guides, by the name of each guide. */
export type Scripts = { readonly [Guide in keyof typeof GuideId]?: readonly Draft[] };
