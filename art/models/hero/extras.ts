import type { Extra } from './hero';

const second: Extra = { second: true };

/** By hero id. */
export const EXTRAS: Record<string, Extra> = {
  h03: second,
  h04: second,
  h05: second,
  h08: second,
  h09: second,
  h16: second,
  h17: second,
  h24: second,
  h26: second,
  h27: second,
  h28: second,
  h29: { second: true, shield: true },
};
