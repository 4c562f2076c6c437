import { expect, test, vi } from 'vitest';
import { SoundUtils } from '#core/utils/SoundUtils';
import { Stage } from '#engine';
import { Node3D, Scene3D } from '#engine/three';
import { BattleEffectType, BattleEffHangPoint, BattleScriptType } from '#enums/battle';
import { rows } from '../../../../tests/rows';
import { BattleResLoad } from '../load/BattleResLoad';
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

test('the first shot of a chain is as loud as the others, also in an effect from the pool', () => {
  vi.spyOn(BattleResLoad, 'getSprite').mockReturnValue({} as never);
  vi.spyOn(BattleResLoad, 'create3dSprite').mockImplementation(() => new Node3D() as never);
  const play = vi.spyOn(SoundUtils, 'play').mockReturnValue();
  const { Foot } = BattleEffHangPoint;
  rows('SkilleffectCfg', { effectid: 1, scripttype: BattleScriptType.Trajectory, effecthang: Foot, music: 7 });
  const unit = { pos: { x: 0, y: 0, z: 0 } } as BattleUnit;
  const effects = new FieldEffects(new Stage().addChild(new Scene3D()).root);
  for (const _ of [1, 2]) {
    effects.play(1, { attacker: unit }, { leaps: { through: [unit], intervals: [100] } });
    effects.clear();
  }
  // The newest sound silences the one before.
  expect(play.mock.calls).toEqual([[7], [7, 1], [7], [7, 1]]);
});
