import { HitAcionType as Hurt, ModelAttackAni, BattleSkillMoveType as Move } from '#enums/battle';
import { CAMPS } from '#enums/camps';
import { type RosterHero, roster } from '../heroes';
import type { Seed, Seeds } from '../seeds';
import { effect, hasOwnSkill, skillEffect } from './effects';

export type Event = Omit<Seed<'SkilleventCfg'>, 'skilleventid'>;

/** Milliseconds until the hit in each job's attack clip (`art/models/hero/clips/clips.ts`), and in all skill clips. */
const STRIKES = [0, 300, 300, 300, 250, 250];
export const GREAT_STRIKE = 650;
const WARRIOR = 1;
const GUARD = 2;
const FLIGHT = 160;
/** Milliseconds by which a swing's effect precedes the hit. */
const SWING = 80;

const blow = (camp: number, strike: number): Event => ({
  position: Move.MoveFront,
  ackaction: ModelAttackAni.Attack,
  actactionkey: strike - SWING,
  acteffectid: [effect('slash', camp)],
  hitkey: [strike],
  hiteffectid: effect('cut', camp),
  hutaction: Hurt.AnimaBack,
});

const shot = (camp: number, strike: number): Event => ({
  position: Move.Situ,
  ackaction: ModelAttackAni.Attack,
  ballistickey: strike,
  ballisticeffect: effect('bolt', camp),
  hitkey: [strike + FLIGHT],
  hiteffectid: effect('hit', camp),
  hutaction: Hurt.Anima,
});

/** How the warriors of each camp move to the targets of their ultimate skill. */
const WAYS = [0, Move.MoveFront, Move.MoveFront, Move.SideCenter, Move.Flash, Move.Flash, Move.Flash];

/** A skill from where its owner stands. */
export const cast = (strike: number, more: Event): Event => ({
  position: Move.Situ,
  ackaction: ModelAttackAni.Skill,
  hitkey: [strike],
  hutaction: Hurt.Anima,
  ...more,
});

/** The events of each job's ultimate skill. */
const GREAT: ((camp: number) => Event)[] = [
  () => ({}),
  // Shadows would each darken the field, so only heroes without a skill of their own send them.
  camp => ({ ...blow(camp, GREAT_STRIKE), position: Move.Shadow }),
  camp => ({
    position: Move.ShadowVir,
    explosioneffectid: effect('burst', camp),
    ballistickey: GREAT_STRIKE,
    hiteffectid: effect('hit', camp),
    hutaction: Hurt.AnimaFly,
  }),
  camp => ({
    ballistickey: GREAT_STRIKE,
    ballisticeffect: effect(camp % 2 ? 'bolt' : 'ray', camp),
    bounce: [FLIGHT, 200, 200],
    hiteffectid: effect('hit', camp),
  }),
  camp => ({
    ballistickey: GREAT_STRIKE,
    explosioneffectid: effect('rain', camp),
    hiteffectid: effect('hit', camp),
    hitkey: [GREAT_STRIKE, GREAT_STRIKE + 200, GREAT_STRIKE + 400],
  }),
  camp => ({ hiteffectid: effect('heal', camp), hutaction: Hurt.None }),
];

/** The hero gathers light while the field darkens. Then the skill's own effect strikes the whole side, once. */
const own = ({ place, job, camp }: RosterHero): Event => ({
  ...(job === WARRIOR && { position: WAYS[camp] }),
  ...(job === GUARD && { position: camp % 2 ? Move.SideCenter : Move.MoveCenter }),
  actactionkey: 0,
  acteffectid: [effect('cast', camp), skillEffect(place)],
  explosioneffectid: 0,
  hitkey: [GREAT_STRIKE],
});

const great = (hero: RosterHero): Event =>
  cast(GREAT_STRIKE, {
    ...GREAT[hero.job](hero.camp),
    ackaction: ModelAttackAni.Skill,
    ...(hasOwnSkill(hero) && own(hero)),
  });

const BEAST_STRIKE = 700;
/** Milliseconds until the first shards of a rain reach the ground. */
const RAIN_FALLS = 500;
/** Milliseconds until a burst is at its brightest. */
const BURST_OPENS = 250;
const beast = (camp: number, more: Event): Event =>
  cast(BEAST_STRIKE, { actactionkey: 0, acteffectid: [effect('cast', camp)], ...more });
/** Totems: one heals, one leaps into the middle and throws its enemies up, one calls down a storm. */
const BEASTS: Event[] = [
  beast(3, { hiteffectid: effect('heal', 3), hutaction: Hurt.None }),
  beast(4, {
    position: Move.MoveCenter,
    ballistickey: BEAST_STRIKE - BURST_OPENS,
    explosioneffectid: effect('burst', 4),
    hutaction: Hurt.AnimaFly,
  }),
  beast(6, { ballistickey: BEAST_STRIKE - RAIN_FALLS, explosioneffectid: effect('rain', 6) }),
];

export const attackEvent = (job: number, camp: number): number => 100 * job + camp;
export const greatEvent = ({ place }: RosterHero): number => 1000 + place;
export const beastEvent = (totem: number): number => 2000 + totem;
/** A second blow, right after the first. */
export const FOLLOW_UP = 3001;

const JOBS = [1, 2, 3, 4, 5];
const ofAll = (make: (job: number, camp: number) => Seed<'SkilleventCfg'>) =>
  JOBS.flatMap(job => CAMPS.map(camp => make(job, camp)));

const events: Seeds = {
  SkilleventCfg: [
    ...ofAll((job, camp) => ({
      skilleventid: attackEvent(job, camp),
      ...(job < 3 ? blow : shot)(camp, STRIKES[job]),
    })),
    ...roster.map(hero => ({ skilleventid: greatEvent(hero), ...great(hero) })),
    ...BEASTS.map((event, i) => ({ skilleventid: beastEvent(i + 1), ...event })),
    {
      skilleventid: FOLLOW_UP,
      ...blow(4, STRIKES[WARRIOR]),
      // Extra effects have no `actactionkey`, so the swing comes as an explosion.
      acteffectid: [],
      ballistickey: STRIKES[WARRIOR] - SWING,
      explosioneffectid: effect('slash', 4),
    },
  ],
};

export default events;
