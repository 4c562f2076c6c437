import type { Refusal } from '../tables/errors';

/** Thrown by `refuse`. The game server answers it with the error message 100001. */
export class Refused extends Error {
  constructor(readonly code: Refusal) {
    super(`refused: ${code}`);
  }
}

/** Ends a request with an error toast. Nothing is rolled back, so call it before changing any state. */
export function refuse(code: Refusal): never {
  throw new Refused(code);
}
