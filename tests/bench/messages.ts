import { JsonParse } from '#core/net/parse/JsonParse';
import { ProtoDef } from '#enums/ProtoDef';
import { headPlain, JSON_HEAD, PLAIN_BODY } from '#formats/frame';
import { compare, type Row } from './row';

const COUNT = 100_000;

/** A hero as a server sends it that leaves out empty fields. */
const message = (i: number) => ({
  hero: [
    {
      id: 4_503_599_627_370 + i,
      cardId: 101_001,
      level: i % 240,
      equipSpirits: [
        { id: 1, num: 12_800 + i },
        { id: 2, num: 960 },
      ],
    },
  ],
});

/** Writes and reads game messages with frames and checks, compared with bare JSON. */
export function measure(): Row[] {
  const reader = new JsonParse();
  const encoder = new TextEncoder();
  const decoder = new TextDecoder();
  const body = encoder.encode(JSON.stringify(message(7)));
  const answer = new Uint8Array(PLAIN_BODY + body.length);
  answer.set(body, PLAIN_BODY);
  headPlain(answer, JSON_HEAD, ProtoDef.onUpdateHero, body.length);

  const ours = () => {
    for (let i = 0; i < COUNT; i++) {
      reader.encode(ProtoDef.onUpdateHero, message(i))!.onDestory();
      reader.decode(answer);
    }
  };
  const bare = () => {
    for (let i = 0; i < COUNT; i++) {
      encoder.encode(JSON.stringify(message(i)));
      JSON.parse(decoder.decode(body));
    }
  };
  const [mine, reference] = compare(5, ours, bare);
  return [{ what: '100,000 messages written and read', ours: mine, reference, unit: 'ms', limit: { times: 2 } }];
}
