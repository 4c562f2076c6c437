import type { Refusal } from '../tables/errors';

/**
 * A misbehaviour, for tests: what the game server does to the next messages of one name of `ProtoDef`.
 * Under the name "connect" it meets new connections, which can be delayed and dropped.
 */
export interface GameFault {
  /** How many messages it meets; without a number all of them. */
  times?: number;
  /** Milliseconds before the request is looked at; others may overtake it. */
  delay?: number;
  /** Breaks the connection, and the request is not done. */
  drop?: boolean;
  /** Breaks the connection, and the request is done: only its answer is lost. */
  lose?: boolean;
  /** Refuses the request. */
  refuse?: Refusal;
  /** Cuts the answer in the middle. */
  garble?: boolean;
  /** Sends the answer twice. */
  repeat?: boolean;
  /** Fields that replace those of the answer. */
  reply?: Record<string, unknown>;
}
