import { GLTFLoader } from 'three/examples/jsm/loaders/GLTFLoader.js';
import { expect, test } from 'vitest';
import type { ClipExtras } from '#formats/show';
import { CACHED_MODELS, UNCACHED_MODELS } from '../art/models/catalogue';
import { tables } from '../server/tables';

const MODELS = 'res/assets/model3d/';

test('every effect that a table names is drawn, and every hero of five stars has a skill effect of its own', () => {
  const files = [...tables.SkilleffectCfg.values()].map(row => row.source);
  expect(files.filter(file => !UNCACHED_MODELS[`${MODELS}effect/battle/${file}.lh`])).toEqual([]);

  const ownEffects = new Map<unknown, string>();
  for (const { star, heroId, skill, isShow } of tables.HeroCfg.values()) {
    const [active] = skill as { skillId: number }[];
    if (Number(star) < 5 || !isShow) continue;
    const event = tables.SkilleventCfg.get(Number(tables.SkillCfg.get(active.skillId)!.skilleventid))!;
    ownEffects.set(heroId, String((event.acteffectid as number[]).at(-1)));
  }
  expect(ownEffects.size).toBeGreaterThan(30);
  expect(new Set(ownEffects.values()).size).toBe(ownEffects.size);
});

/** Fights play clips at this share of their speed. */
const PACE = 0.7;

test.each(['h01', 'h03', 'h02', 'h28', 'h35', 'colossus_lava', 'boar_brown', 'wyvern_green'])(
  'the clips of %s strike when the events of its skills do',
  async figure => {
    const file = CACHED_MODELS[`${MODELS}hero/${figure}.lh`]();
    const { animations } = await new GLTFLoader().parseAsync(file.buffer as ArrayBuffer, '');
    const { norSkill, skill } = [...tables.HeroCfg.values()].find(
      ({ model }) => tables.ModeCfg.get(model)!.res === figure,
    )!;
    for (const [clip, id] of [
      ['attack', norSkill],
      ['skill', (skill as { skillId: number }[])[0].skillId],
    ]) {
      const event = tables.SkilleventCfg.get(Number(tables.SkillCfg.get(Number(id))!.skilleventid))!;
      const strike = Number(event.ballistickey) || (event.hitkey as number[])[0];
      const { hit = 0 } = animations.find(({ name }) => name === clip)!.userData as ClipExtras;
      expect([clip, Math.round((hit * 1000) / PACE)]).toEqual([clip, strike]);
    }
  },
);
