/** The form in which messages are described, and the types that follow from it. See `docs/messages.md`. */
import type { ProtoDef } from '#enums/ProtoDef';

interface Scalars {
  int32: number;
  /** Exact up to 2^53. For instance ids, milliseconds, power, damage and amounts. */
  int64: number;
  bool: boolean;
  string: string;
}

export type FieldType = keyof Scalars | RecordType;

/** Without a rule a field holds one value, which the sender must give. */
export type FieldRule = 'list' | 'optional' | 'optional list';

export type Field = readonly [number: number, type: FieldType, rule?: FieldRule];
export type Fields = { readonly [name: string]: Field };

/** A named group of fields that stands inside messages. */
export interface RecordType<F extends Fields = Fields> {
  readonly name: string;
  readonly fields: F;
}

/** A push has no `request`. A request that gets a bare success, or only other messages, has no `response`. */
export interface MessageType {
  readonly request?: Fields;
  readonly response?: Fields;
  /** Nothing answers the request, not even a bare success. */
  readonly hasNoReply?: true;
}

export const record = <const F extends Fields>(name: string, fields: F): RecordType<F> => ({ name, fields });

export const messages = <const M extends { readonly [Id in ProtoDef]?: MessageType }>(described: M): M => described;

export const isList = ([, , rule]: Field): boolean => rule === 'list' || rule === 'optional list';
export const isOptional = ([, , rule]: Field): boolean => rule === 'optional' || rule === 'optional list';

// --- Types ---------------------------------------------------------------------------------------

type OptionalField = readonly [number, FieldType, 'optional' | 'optional list'];
type ListField = readonly [number, FieldType, 'list' | 'optional list'];

type One<T> = T extends keyof Scalars ? Scalars[T] : T extends RecordType ? Shape<T> : never;
type Value<F> = F extends ListField ? One<F[1]>[] : F extends Field ? One<F[1]> : never;

/** Merges an intersection, so that errors and hints show one plain object. */
type Flat<T> = { [K in keyof T]: T[K] } & {};

/** An object of the fields `F`. */
export type Body<F> = keyof F extends never
  ? Record<string, never>
  : Flat<
      { -readonly [K in keyof F as F[K] extends OptionalField ? never : K]: Value<F[K]> } & {
        -readonly [K in keyof F as F[K] extends OptionalField ? K : never]?: Value<F[K]>;
      }
    >;

/** The type of a record's values: `type Hero = Shape<typeof Hero>`. */
export type Shape<R extends RecordType> = Body<R['fields']>;

/** What a feature's file adds to `Messages`. An interface can extend this, but not a `typeof`. */
export type Described<M> = M;
