import type { Refusal } from '../tables/errors';

/**
 * A fault that a test injects into the next messages of one `ProtoDef` name.
 * Under the name "connect" it affects new connections, which can be delayed and dropped.
 */
export interface GameFault {
  /** How many messages it affects. By default all. */
  times?: number;
  /** Milliseconds before the request is handled. Later requests may overtake it. */
  delay?: number;
  /** Breaks the connection before the request is handled. */
  drop?: boolean;
  /** Breaks the connection, but handles the request: only the answer is lost. */
  lose?: boolean;
  /** Refuses the request. */
  refuse?: Refusal;
  /** Truncates the answer. */
  garble?: boolean;
  /** Sends the answer twice. */
  repeat?: boolean;
  /** Fields that replace those of the answer. */
  reply?: Record<string, unknown>;
}
