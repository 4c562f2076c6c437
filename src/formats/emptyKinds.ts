/** What an empty list would hold. Each kind has a picture of its own. */
export const EMPTY_KINDS = ['goods', 'heroes', 'people', 'mail', 'records', 'ranks', 'tasks'] as const;
export type EmptyKind = (typeof EMPTY_KINDS)[number];
