import { expect, test, vi } from 'vitest';
import { GameConst } from '#client/GameConst';
import { RichText } from '#engine';
import { readMarkup } from '#engine/text/markup';
import { json, protocolBuffers } from '../../server/game/encodings';
import * as game from '../quietGame';
import { tour } from './tour';

GameConst.isProto = true;
game.useGame();

/** The message fields that hold what players type: names of players, guilds and teams, notices and comments. */
const TYPED = /^(n|nicks?|name|\w+Name|sendRname|notice|commont)$/;
/** Activity templates name their table in such a field. */
const TABLE = /^\w+Cfg$/;
const HOSTILE = '<clk=evil>x</clk>';

function poison(key: string, value: unknown): unknown {
  if (!TYPED.test(key)) return value;
  if (Array.isArray(value)) return value.map(entry => poison(key, entry));
  return typeof value === 'string' && value && !TABLE.test(value) ? HOSTILE : value;
}

const evilLinks = (): string[] =>
  game
    .shownNodes()
    .filter(node => node instanceof RichText && readMarkup(node.content).some(({ link }) => link === 'evil'))
    .map(node => `a player's text is markup in ${game.topView()}: ${node.parent?.constructor.name}.${node.name}`);

test('every feature works with protocol buffers and hostile names, which are never parsed as markup', async () => {
  const { encode } = protocolBuffers;
  const encodeJson = vi.spyOn(json, 'encode');
  vi.spyOn(protocolBuffers, 'encode').mockImplementation((id, body) =>
    encode(id, JSON.parse(JSON.stringify(body, poison))),
  );
  await game.enterAs();
  expect(await tour({ inspect: evilLinks })).toEqual([]);
  expect(encodeJson).not.toHaveBeenCalled();
});
