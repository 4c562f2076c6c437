/** Checks the bodies of messages against their descriptions in `src/formats/messages/`. */
import { ProtoDef } from '#enums/ProtoDef';
import type { RequestId, RequestOf } from '#formats/messages';
import { type Field, type Fields, type FieldType, isList, isOptional } from '#formats/messages/describe';
import { MESSAGES } from '#formats/schema';
import { Refusal } from '../tables/errors';
import { refuse } from './refuse';

type Values = Record<string, unknown>;

const EMPTY = { int32: 0, int64: 0, bool: false, string: '' };

const FITS: Record<keyof typeof EMPTY, (value: unknown) => boolean> = {
  int32: value => typeof value === 'number' && value === (value | 0),
  int64: Number.isSafeInteger,
  bool: value => typeof value === 'boolean',
  string: value => typeof value === 'string',
};

const isObject = (value: unknown): value is Values => typeof value === 'object' && value !== null;

// --- Requests ------------------------------------------------------------------------------------

/**
 * The described fields of a request, and no others. A missing field is 0, "", false or an empty list, unless it is
 * optional. A value of another type, and a missing record, refuse the request.
 */
export function readRequest<Id extends RequestId>(id: Id, body: unknown): RequestOf<Id> {
  return readFields(MESSAGES[id]?.request ?? refuse(Refusal.NotOpen), body) as RequestOf<Id>;
}

function readFields(fields: Fields, body: unknown): Values {
  if (!isObject(body)) refuse(Refusal.BadRequest);
  const read: Values = {};
  for (const [name, field] of Object.entries(fields)) {
    const value = body[name] ?? undefined;
    if (value !== undefined || !isOptional(field)) read[name] = readField(field, value);
  }
  return read;
}

function readField(field: Field, value: unknown): unknown {
  if (!isList(field)) return readValue(field[1], value);
  const list = value ?? [];
  return Array.isArray(list) ? list.map(one => readValue(field[1], one)) : refuse(Refusal.BadRequest);
}

function readValue(type: FieldType, value: unknown): unknown {
  if (typeof type !== 'string') return readFields(type.fields, value);
  // Ids may also arrive as strings.
  const found = typeof EMPTY[type] === 'number' && typeof value === 'string' ? Number(value) : (value ?? EMPTY[type]);
  return FITS[type](found) ? found : refuse(Refusal.BadRequest);
}

// --- Responses -----------------------------------------------------------------------------------

/**
 * The described fields of a reply or push, so that both encodings carry the same. It logs what the compiler cannot
 * see: a fraction, a number too large for its type, and an unknown field of the body itself, such as a misspelt
 * optional one. Records inside may be stored objects with more fields; those stay on the server.
 *
 * Like many servers it leaves out empty fields that are not optional, so that every test plays against such a server.
 */
export function writeResponse(id: number, body: object): object {
  const fields = MESSAGES[id]?.response;
  if (!fields) throw new Error(`${ProtoDef[id]} has no described response`);
  for (const name of Object.keys(body)) if (!(name in fields)) console.error(`${ProtoDef[id]} has no field ${name}`);
  return writeFields(fields, body as Values, ProtoDef[id]);
}

function writeFields(fields: Fields, body: Values, path: string): Values {
  const written: Values = {};
  for (const [name, field] of Object.entries(fields)) {
    const value = body[name];
    if (value === undefined) continue;
    const write = (one: unknown) => writeValue(field[1], one, `${path}.${name}`);
    const all = isList(field) ? (value as unknown[]).map(write) : write(value);
    if (isOptional(field) || !isEmpty(all)) written[name] = all;
  }
  return written;
}

/** Whether the value is 0, "", false, an empty list, or a record without fields. */
const isEmpty = (value: unknown): boolean => (isObject(value) ? !Object.keys(value).length : !value);

function writeValue(type: FieldType, value: unknown, path: string): unknown {
  if (typeof type !== 'string') return writeFields(type.fields, value as Values, path);
  if (!FITS[type](value)) console.error(`${path} is no ${type}: ${value}`);
  return value;
}
