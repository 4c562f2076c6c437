import type { Refusal } from '../tables/errors';

/** Why a request is not done. */
export class Refused extends Error {
  constructor(readonly code: Refusal) {
    super(`refused: ${code}`);
  }
}

/** Ends a request with a reason that the player reads. Whoever refuses has not changed anything yet. */
export function refuse(code: Refusal): never {
  throw new Refused(code);
}
