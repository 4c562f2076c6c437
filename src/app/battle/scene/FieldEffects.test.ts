import { expect, test } from 'vitest';
import { Node3D } from '#engine/three';
import { BattleEffectType, BattleEffHangPoint } from '#enums/battle';
import { rows } from '../../../../tests/rows';
import type { BattleUnit } from '../units/BattleUnit';
import { FieldEffects } from './FieldEffects';

test('an effect is attached to its attacker, and that of a hit to its target', () => {
  const attached: string[] = [];
  const unit = (name: string) =>
    ({ bindEffNode: () => attached.push(name), clearEff: () => {} }) as unknown as BattleUnit;
  const effects = new FieldEffects(new Node3D());
  for (const effecttype of [BattleEffectType.Attack, BattleEffectType.Hit]) {
    rows('SkilleffectCfg', { effectid: 1, effecttype, effecthang: BattleEffHangPoint.Foot });
    effects.play(1, { attacker: unit('attacker'), target: unit('target') });
  }
  expect(attached).toEqual(['attacker', 'target']);
});
