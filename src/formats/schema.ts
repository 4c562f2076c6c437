/** The descriptions of all messages as values, for the local server and the build. The client never imports this. */
import { ProtoDef } from '#enums/ProtoDef';
import { mergeDefaults } from './folder';
import { type Fields, isList, type MessageType, type RecordType } from './messages/describe';
import { schemaName } from './schemaName';

export type Side = 'request' | 'response';
type Catalogue = Readonly<Record<number, MessageType | undefined>>;

export const SCHEMA_ADDRESS = 'res/assets/protobuf/game.proto';

export const MESSAGES: Catalogue = mergeDefaults<MessageType>(
  'message',
  import.meta.glob(['./messages/*.ts', '!./messages/*.test.ts'], { eager: true }),
);

/** `LoginReq_101001`. Readers take the id from behind the only underscore, and the side from "Req_". */
export function typeName(id: number, side: Side): string {
  const name = ProtoDef[id].replace(/^on|_\d*/g, '').replace(/(Req|Resp|Resq)$/, '');
  return `${name[0].toUpperCase()}${name.slice(1)}${side === 'request' ? 'Req' : 'Resp'}_${id}`;
}

/** The text of `game.proto`. Throws for a field number that is used twice, and for two records of one name. */
export function writeSchema(catalogue: Catalogue = MESSAGES): string {
  const records = new Map<string, RecordType>();
  const blocks: string[] = [];

  function addRecord(type: RecordType): void {
    const { name } = type;
    if (records.get(name) === type) return;
    if (records.has(name)) throw new Error(`record ${name} is described twice`);
    if (!/^[A-Z][A-Za-z0-9]*$/.test(name))
      throw new Error(`record ${name}: a name is letters and digits, a capital first`);
    records.set(name, type);
    addBlock(name, type.fields);
  }

  function addBlock(name: string, fields: Fields): void {
    const numbers = new Set<number>();
    const lines = Object.entries(fields).map(([key, field]) => {
      const [number, type] = field;
      if (numbers.has(number)) throw new Error(`${name}: field number ${number} is used twice`);
      numbers.add(number);
      if (typeof type !== 'string') addRecord(type);
      const rule = isList(field) ? 'repeated' : 'optional';
      return `  ${rule} ${typeof type === 'string' ? type : type.name} ${schemaName(key)} = ${number};\n`;
    });
    blocks.push(`message ${name} {\n${lines.join('')}}\n`);
  }

  for (const [id, message] of Object.entries(catalogue))
    for (const side of ['request', 'response'] as const)
      if (message?.[side]) addBlock(typeName(Number(id), side), message[side]);
  return ['syntax = "proto2";\n', ...blocks].join('\n');
}
