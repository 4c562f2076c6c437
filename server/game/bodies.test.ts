import { afterEach, expect, test, vi } from 'vitest';
import { ProtoDef } from '#enums/ProtoDef';
import type { RequestId } from '#formats/messages';
import { Refusal } from '../tables/errors';
import { readRequest, writeResponse } from './bodies';
import type { Feature } from './feature';
import { Refused } from './refuse';

afterEach(() => vi.restoreAllMocks());

test('a request gets its described fields and no others; only optional ones stay absent', () => {
  const read = readRequest(ProtoDef.onUseProp, { propCode: '4503599627370497', num: null, price: 0 });
  expect(read).toStrictEqual({ configId: 0, propCode: 2 ** 52 + 1, num: 0, selects: [] });
});

test.each<[string, RequestId, unknown]>([
  ['a number beyond int32', ProtoDef.onQuickItemBuy, { itemId: 1, num: 2 ** 31 }],
  ['a number beyond exact int64', ProtoDef.onHeroUpgrade, { heroCode: 2 ** 53 }],
  ['a number for a text', ProtoDef.RoleRenameResp, { nick: 5 }],
  ['a number for a list', ProtoDef.onFormationSave, { heroIds: 5 }],
  ['a wrong entry in a list', ProtoDef.onFormationSave, { heroIds: [1, {}] }],
  ['a missing record', ProtoDef.onEquipSell, {}],
  ['a wrong field in a record', ProtoDef.onEquipSell, { equip: { equipId: 1, num: true } }],
  ['no object', ProtoDef.onTotemListReq, null],
])('a request with %s is refused', (_, id, body) => {
  expect(() => readRequest(id, body)).toThrow(new Refused(Refusal.BadRequest));
});

test.each<[ProtoDef, object, object, string[]]>([
  [ProtoDef.onPropertyUpdate, { pro: [{ id: 6, num: 2 ** 40, secret: 1 }] }, { pro: [{ id: 6, num: 2 ** 40 }] }, []],
  [ProtoDef.FitFrameResp, { showframe: 1 }, {}, ['FitFrameResp has no field showframe']],
  [ProtoDef.TotalPowerResp, { power: 2 ** 31 }, { power: 2 ** 31 }, ['TotalPowerResp.power is no int32: 2147483648']],
])('a response keeps to its description, and logs what the compiler missed (%#)', (id, body, written, errors) => {
  const logged = vi.spyOn(console, 'error').mockReturnValue();
  expect(writeResponse(id, body)).toEqual(written);
  expect(logged.mock.calls.flat()).toEqual(errors);
});

// Checked by the compiler: it fails where an expected error is none.
({
  answers: {
    // @ts-expect-error: the request has no `totemId`
    [ProtoDef.onShowTotemReq]: (_, { totemId }) => ({ id: totemId }),
    // @ts-expect-error: the reply lacks `id`
    [ProtoDef.onTotemRebirthReq]: (_, { id }) => ({ totemId: id }),
  },
  enter(player) {
    // @ts-expect-error: the push lacks `exp`
    player.push(ProtoDef.onLevelUp, { level: 2 });
    // @ts-expect-error: `num` is no list
    player.pushPages(ProtoDef.onLoadHero, 'num', { hero: [], num: 0, buyCount: 0 });
  },
}) satisfies Feature;
