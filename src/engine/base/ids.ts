let last = 0;

/** The source of unique `hashCode`s. */
export const nextId = (): number => ++last;
