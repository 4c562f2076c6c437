import {
  EffType,
  BattleEffHangPoint as Hang,
  BattleScriptType as Script,
  BattleEffectType as Type,
} from '#enums/battle';
import { CAMPS } from '#enums/camps';
import { SoundIds, SoundTypes } from '#enums/sound';
import { type RosterHero, roster } from '../heroes';
import type { Seed, Seeds } from '../seeds';

/** Sounds of battle, by their files. */
enum Noise {
  blade = 5001,
  blow = 5002,
  shot = 5003,
  blast = 5004,
  cure = 5005,
  gather = 5006,
  smash = 5007,
}

type Effect = Seed<'SkilleffectCfg'>;

/** Milliseconds for which a hero gathers light, before the skill's own effect begins. That one hits 250 later. */
const CAST_MS = 400;
/** Milliseconds between the flash of a hit and the recoil: for that moment both fighters stand still. */
const HIT_STOP_MS = 100;

/** Battle effects. Each exists in the colours of every camp. */
const EFFECTS = {
  slash: { effecttype: Type.Attack, effecthang: Hang.Chest, music: Noise.blade },
  hit: { effecttype: Type.Hit, effecthang: Hang.Chest, many: 1, actionkey: HIT_STOP_MS, music: Noise.blow },
  bolt: {
    effecttype: Type.Trajectory,
    effecthang: Hang.Weapon,
    effecfinish: Hang.Chest,
    scripttype: Script.Trajectory,
    flytime: 160,
    many: 1,
    music: Noise.shot,
  },
  burst: { effecttype: Type.Explosion, effecthang: Hang.Foot, many: 1, music: Noise.blast },
  heal: { effecttype: Type.Hit, effecthang: Hang.Foot, many: 1, music: Noise.cure },
  aura: { effecttype: Type.LoopBuff, effecthang: Hang.Foot, scale: 80 },
  entrance: { effecttype: Type.Hit, effecthang: Hang.Foot, many: 1 },
  ray: {
    effecttype: Type.Trajectory,
    effecthang: Hang.Weapon,
    effecfinish: Hang.Chest,
    scripttype: Script.Laser,
    music: Noise.shot,
  },
  cast: { effecttype: Type.Attack, effecthang: Hang.Origin, actionkey: CAST_MS, music: Noise.gather },
  rain: { effecttype: Type.Attack, effecthang: Hang.Foot, scripttype: Script.Aoe, music: Noise.blast },
  /** The hit of a blade, which reaches no higher than a giant's waist. */
  cut: { effecttype: Type.Hit, effecthang: Hang.Waist, many: 1, actionkey: HIT_STOP_MS, music: Noise.blow },
} satisfies Record<string, Effect>;

export type EffectName = keyof typeof EFFECTS;
const NAMES = Object.keys(EFFECTS) as EffectName[];

/** The id of an effect in a camp's colours. */
export const effect = (name: EffectName, camp: number): number => 1000 + 10 * NAMES.indexOf(name) + camp;

const row = (name: EffectName, camp: number): Effect => ({
  scale: 100,
  source: `${name === 'cut' ? 'hit' : name}_${camp}`,
  effectsubtype: EffType.Particle,
  animator: 'particle',
  ...EFFECTS[name],
});

/** Heroes who can reach five stars. */
export const hasOwnSkill = ({ rarity }: RosterHero): boolean => rarity >= 3;
/** The id of the effect of a hero's own skill. */
export const skillEffect = (place: number): number => 2100 + place;

const HEALER = 5;
const skillRow = ({ place, job }: RosterHero): Effect => ({
  effectid: skillEffect(place),
  scale: 100,
  source: `skill_h${String(place).padStart(2, '0')}`,
  effectsubtype: EffType.Particle,
  animator: 'particle',
  effecttype: Type.Attack,
  effecthang: job === HEALER ? Hang.AttackCenter : Hang.BeAttackCenter,
  music: job === HEALER ? Noise.cure : Noise.smash,
});

/** The effect for a fighter that enters or revives. */
const ARRIVAL = 2004;

const effects: Seeds = {
  SkilleffectCfg: [
    ...NAMES.flatMap(name => CAMPS.map(camp => ({ effectid: effect(name, camp), ...row(name, camp) }))),
    ...roster.filter(hasOwnSkill).map(skillRow),
    { effectid: ARRIVAL, ...row('entrance', 4) },
  ],
  SoundCfg: Object.entries({ ...Noise, appear: SoundIds.Sound_2011 })
    .filter(([, id]) => typeof id === 'number')
    // Each is a group of its own. In a common one, a blow would silence the blade or the arrow that strikes with it.
    .map(([res, id]) => ({ id, type: SoundTypes.Sound, type1: id, res, volume: 70 })),
};

export default effects;
