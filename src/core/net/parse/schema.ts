/** One field of a message of the schema. */
export interface Field {
  name: string;
  number: number;
  /** int32, int64, bool, string, or the name of another message. */
  type: string;
  repeated: boolean;
}

export type Schema = Map<string, Field[]>;

const MESSAGE = /message\s+(\w+)\s*\{([^}]*)\}/g;
const FIELD = /(repeated|optional|required)?\s*(\w+)\s+(\w+)\s*=\s*(\d+)\s*;/g;

/** Reads the messages of a protocol-buffers schema: flat ones, without packages, options or enumerations. */
export function readSchema(text: string): Schema {
  const schema: Schema = new Map();
  for (const [, name, body] of text.replace(/\/\/.*$/gm, '').matchAll(MESSAGE)) {
    const fields = [...body.matchAll(FIELD)].map(([, rule, type, field, number]) => ({
      name: field,
      number: Number(number),
      type,
      repeated: rule === 'repeated',
    }));
    schema.set(name, fields);
  }
  return schema;
}
