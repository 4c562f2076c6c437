import { complete } from '#formats/messageDefaults';
import { responses } from '#generated/messages';
import type { Message, PackData } from '../message';
import type { StreamMgr } from '../StreamMgr';

export enum ParseEunm {
  PARSE_JSON = 1,
  PARSE_PROTOBUF = 2,
}

/** Turns message bodies into records and back. */
export interface Reader {
  newClazz(id: number): Message;
  /** Loads the schema, if the codec needs one. */
  builder(schema: string): void;
  /** A finished frame, or null when the message cannot be sent. */
  encode(id: number, message: Message): StreamMgr | null;
  /** Null for what cannot be read. */
  decode(message: Uint8Array): PackData | null;
  /** The record is complete: see `completeResponse`. */
  decodeByProtocol(id: number, body: never): unknown;
}

/** Gives the fields that the server left out their defaults, unless they are optional. */
export function completeResponse(id: number, body: unknown): unknown {
  const values = (body ?? {}) as Record<string, unknown>;
  const defaults = responses[id];
  return defaults ? complete(defaults, values) : values;
}
