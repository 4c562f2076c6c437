import { beforeAll, expect, test } from 'vitest';
import { GuideControll } from '#app/view/guide/GuideControll';
import { GuideId, GuideStartType } from '#enums/guide';
import { ProtoDef } from '#enums/ProtoDef';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import { TEMPLE, timesOf } from '../server/game/features/clocks';
import { guideOf } from '../server/game/features/guide';
import { roleOf } from '../server/game/role';
import { tables } from '../server/tables';
import { gold } from '../server/tables/give';
import * as game from './quietGame';

game.useGame({ isNew: true });

// The temple and the world boss are open then, and their guides wait for that.
beforeAll(() => game.setTime(timesOf(TEMPLE, game.server.game.now).opens));

const later = [...tables.GuideCfg.values()]
  .filter(({ startType, start }) => startType === GuideStartType.Level && start > 1)
  .sort((a, b) => a.start - b.start);

test.each(later.map(({ id, start }) => [GuideId[id], start, id] as const))(
  'the guide %s starts when a player reaches level %i, and leads to its last step',
  async (_, level, id) => {
    guideOf(game.me()).largeGuide = [...tables.GuideCfg.keys()].map(Number).filter(other => other !== id);
    // The totem's guide leaves out the upgrade that a player can't make, or is too new for.
    await game.setGoods(gold(100_000));
    roleOf(game.me()).vipLevel = 2;
    await game.setLevel(level - 1);
    await game.giveGoods({ attr: RoleAttrEnum.Exp, id: 0, num: tables.RoleUpCfg.get(level - 1)!.exp });
    // The player taps away the windows of the login and of the new level.
    for (let taps = 0; taps < 10 && !GuideControll.isGuideStep(id); taps++) {
      if (game.topView()) game.tapAt({ x: 4, y: 4 });
      await game.pass(2000);
    }
    expect((await game.followGuide(id)).at(-1)).toBe(game.lastStepOf(id));
    await game.pass(3000);
    expect([GuideControll.isGuiding, game.toasts]).toEqual([false, []]);
  },
);

test('one more touch between the work of the smithy and its reward does not end the lesson', async () => {
  guideOf(game.me()).largeGuide = [...tables.GuideCfg.keys()].map(Number).filter(id => id !== GuideId.EquipCompose);
  await game.setGoods(gold(100_000));
  await game.setLevel(10);
  while (!game.sees('btn_compose')) {
    if (!(await game.obeyGuide()) && game.topView()) game.tapAt({ x: 4, y: 4 });
    await game.pass(500);
  }
  await game.until(game.isAsking);
  const place = await game.placeOf('btn_compose');
  game.tapAt(place);
  await game.until(() => game.sent(ProtoDef.onEquipCompose).length);
  game.tapQuickly(place);
  await game.pass(500);
  expect([game.toasts, game.topView(), GuideControll.isGuiding]).toEqual([[], 'AwardTips', true]);
});
