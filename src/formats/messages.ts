/**
 * The types of all messages, by their ids. Each file in `messages/` adds its own. This module holds no values, so the
 * client's scripts do not grow by it. See `docs/messages.md`.
 */
import type { ProtoDef } from '#enums/ProtoDef';
import type { Body } from './messages/describe';

// biome-ignore lint/suspicious/noEmptyInterface: the files in `messages/` extend it
export interface Messages {}

/** Every id that is described. */
export type MessageId = keyof Messages & ProtoDef;

type IdsWith<Side extends string> = { [Id in MessageId]: Side extends keyof Messages[Id] ? Id : never }[MessageId];
/** The ids that the client can send. */
export type RequestId = IdsWith<'request'>;
/** The ids that the server can send. */
export type ResponseId = IdsWith<'response'>;

/** What a sender gives: its lists are only read. */
export type Given<T> = T extends object ? { readonly [K in keyof T]: Given<T[K]> } : T;

/** The fields of a request. */
export type RequestOf<Id extends MessageId> = Messages[Id] extends { request: infer F } ? Body<F> : never;

/** The fields of a reply or push, as the server sends them. */
export type ResponseOf<Id extends MessageId> = Messages[Id] extends { response: infer F } ? Body<F> : never;

/** What the client's handlers and callbacks get. Without a described response it is empty. */
export type Reply<Id extends MessageId> = Messages[Id] extends { response: infer F } ? Body<F> : Record<string, never>;
