import { ModelUtils } from '#app/utils/ModelUtils';
import { Model, type Node3D } from '#engine/three';
import { EffType } from '#enums/battle';
import type { Cfg } from '#formats/records';
import { BattleResLoad } from '../load/BattleResLoad';

type Look = Pick<Cfg<'SkilleffectCfg'>, 'effectsubtype' | 'animator'>;

interface Play {
  /** In milliseconds. */
  animTime: number;
  isLoop: boolean;
}

/** What an effect's row plays in a model: particles of a name, or a clip. Null where there is neither. */
export function playbackOf(node: Node3D, { effectsubtype, animator: name }: Look): Play | null {
  if (effectsubtype === EffType.Particle) {
    const particles = ModelUtils.findParticle(node, name || undefined);
    return particles && { animTime: ModelUtils.particleTime(particles), isLoop: particles.loop };
  }
  const animator = ModelUtils.findAnimator(node);
  return animator && { animTime: ModelUtils.aniDuration(animator, name), isLoop: animator.isLooping(name) };
}

const lengths = new Map<string, number>();

/** The milliseconds of that, by the address of the model; 0 while it is not in memory. */
export function playbackTime(address: string, look: Look): number {
  const key = `${address} ${look.animator}`;
  const known = lengths.get(key);
  const template = BattleResLoad.getSprite(address);
  if (known !== undefined || !template) return template ? known! : 0;
  const copy = new Model(template);
  const ms = playbackOf(copy, look)?.animTime ?? 0;
  copy.destroy();
  lengths.set(key, ms);
  return ms;
}
