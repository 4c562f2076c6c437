/**
 * Completes received messages: a server may leave out the fields that are 0, false, "" or empty. The build writes the
 * defaults of all responses to `src/generated/messages.ts`, from the descriptions in `messages/`.
 */

/** What an absent field reads as. A list holds the default of an entry. */
export type Default = 0 | false | '' | RecordDefaults | Default[];

type Defaults = { readonly [field: string]: Default };
type Values = Record<string, unknown>;

export interface RecordDefaults {
  readonly always: Defaults;
  /** These fields may stay absent. */
  readonly optional: Defaults;
}

export const record = (always: Defaults, optional: Defaults = {}): RecordDefaults => ({ always, optional });

/** Changes and returns the record. Fields without a description stay as they are. */
export function complete({ always, optional }: RecordDefaults, values: Values): Values {
  for (const name in always) values[name] = completeValue(always[name], values[name]);
  for (const name in optional) {
    if (values[name] === null) delete values[name];
    else if (values[name] !== undefined) values[name] = completeValue(optional[name], values[name]);
  }
  return values;
}

function completeValue(absent: Default, value: unknown): unknown {
  if (Array.isArray(absent)) {
    const list = listOf(value);
    for (let i = 0; i < list.length; i++) list[i] = completeValue(absent[0], list[i]);
    return list;
  }
  if (typeof absent === 'object') return complete(absent, (value ?? {}) as Values);
  return absent === 0 && typeof value === 'string' ? readNumber(value) : (value ?? absent);
}

/** A push of one entry may come without its list. Some servers write an empty list as `{}`. */
function listOf(value: unknown): unknown[] {
  if (Array.isArray(value)) return value;
  const isEmpty = !value || (typeof value === 'object' && !Object.keys(value).length);
  return isEmpty ? [] : [value];
}

/** Many servers write 64-bit numbers as text. Digits that a number can't hold exactly stay a text. */
function readNumber(text: string): number | string {
  const number = Number(text);
  return Number.isSafeInteger(number) || !/^-?\d+$/.test(text) ? number || 0 : text;
}
