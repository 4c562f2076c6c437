import { expect, test } from 'vitest';
import { ProtoDef } from '#enums/ProtoDef';
import { type Fields, record } from './messages/describe';
import { writeSchema } from './schema';

const Data = record('Data', { id: [1, 'int32'] });

test.each<[string, Fields]>([
  ['field number 1 is used twice', { a: [1, 'int32'], b: [1, 'bool'] }],
  ['record Data is described twice', { a: [1, Data], b: [2, record('Data', { num: [1, 'int64'] })] }],
  // A reader would take it for the message of an id.
  ['record Rank_7', { a: [1, record('Rank_7', {})] }],
])('a faulty description is an error: %s', (error, response) => {
  expect(() => writeSchema({ [ProtoDef.onLogin]: { response } })).toThrow(error);
});

test('the schema names the login message as the servers do', () => {
  expect(writeSchema()).toMatch(/message LoginReq_101001 \{[^}]*optional int32 loginType = 2;/);
});
