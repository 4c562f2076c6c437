import type { Default } from '#formats/messageDefaults';
import { type Field, type Fields, isList, isOptional, type RecordType } from '#formats/messages/describe';
import { MESSAGES } from '#formats/schema';

const DEFAULTS = { int32: 0, int64: 0, bool: false, string: '' } satisfies Record<string, Default>;

/** Generates what the client needs of the message descriptions as values. */
export function messageDefaults(catalogue = MESSAGES): string {
  const records = new Map<RecordType, string>();

  const fieldOf = ([name, field]: [string, Field]): string => {
    const [, type] = field;
    const one = typeof type === 'string' ? JSON.stringify(DEFAULTS[type]) : recordOf(type);
    return `${name}: ${isList(field) ? `[${one}]` : one}`;
  };
  const defaultsOf = (fields: Fields): string => {
    const all = Object.entries(fields);
    const always = all.filter(([, field]) => !isOptional(field)).map(fieldOf);
    const optional = all.filter(([, field]) => isOptional(field)).map(fieldOf);
    return `record({ ${always.join(', ')} }${optional.length ? `, { ${optional.join(', ')} }` : ''})`;
  };
  /** The name of the record's constant. It stands below those that it uses. */
  const recordOf = (type: RecordType): string => {
    if (!records.has(type)) records.set(type, `const ${type.name} = ${defaultsOf(type.fields)};`);
    return type.name;
  };

  const responses = Object.entries(catalogue).flatMap(([id, message]) =>
    message?.response ? [`  ${id}: ${defaultsOf(message.response)},`] : [],
  );
  const unanswered = Object.keys(catalogue).filter(id => catalogue[Number(id)]?.hasNoReply);
  return [
    "import { record, type RecordDefaults } from '#formats/messageDefaults';",
    '',
    ...records.values(),
    '',
    'export const responses: Readonly<Record<number, RecordDefaults | undefined>> = {',
    ...responses,
    '};',
    '',
    '/** The requests that get no reply. */',
    `export const unanswered: ReadonlySet<number> = new Set([${unanswered.join(', ')}]);`,
    '',
  ].join('\n');
}
