let last = 0;

/** The one source of `hashCode`s: every call gives a number nobody else has. */
export const nextId = (): number => ++last;
