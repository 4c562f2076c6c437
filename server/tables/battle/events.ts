import { HitAcionType as Hurt, ModelAttackAni, BattleSkillMoveType as Move } from '#enums/battle';
import type { Seed, Seeds } from '../seeds';
import { effect } from './effects';

type Event = Omit<Seed<'SkilleventCfg'>, 'skilleventid'>;

/** The time of the hit in each job's clips, in milliseconds: normal attack, and ultimate skill. */
const STRIKES = [[], [400, 900], [400, 900], [560, 920], [440, 1340], [440, 1340]];
const FLIGHT = 260;
/** Milliseconds by which a swing's effect precedes the hit. */
const SWING = 120;

const blow = (camp: number, strike: number): Event => ({
  position: Move.MoveFront,
  ackaction: ModelAttackAni.Attack,
  actactionkey: strike - SWING,
  acteffectid: [effect('slash', camp)],
  hitkey: [strike],
  hiteffectid: effect('hit', camp),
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
const WAYS = [0, Move.Shadow, Move.MoveFront, Move.ShadowVir, Move.Flash, Move.Reverse, Move.Shadow];

const cast = (strike: number, more: Event): Event => ({
  position: Move.Situ,
  ackaction: ModelAttackAni.Skill,
  hitkey: [strike],
  hutaction: Hurt.Anima,
  ...more,
});

/** The events of each job's ultimate skill. */
const GREAT: ((camp: number, strike: number) => Event)[] = [
  () => ({}),
  (camp, strike) => cast(strike, { ...blow(camp, strike), position: WAYS[camp], ackaction: ModelAttackAni.Skill }),
  (camp, strike) =>
    cast(strike, {
      position: camp % 2 ? Move.SideCenter : Move.MoveCenter,
      explosioneffectid: effect('burst', camp),
      ballistickey: strike,
      hutaction: Hurt.AnimaFly,
    }),
  (camp, strike) =>
    cast(strike, {
      ballistickey: strike,
      ballisticeffect: effect(camp % 2 ? 'bolt' : 'ray', camp),
      bounce: [FLIGHT, 200, 200],
      hiteffectid: effect('hit', camp),
    }),
  (camp, strike) =>
    cast(strike, {
      position: camp === 6 ? Move.MoveCenterSc : Move.Situ,
      storingForceKey: 300,
      storingForceeffect: effect('heal', camp),
      ballistickey: strike,
      explosioneffectid: effect('rain', camp),
      hitkey: [strike, strike + 200, strike + 400],
    }),
  (camp, strike) => cast(strike, { hiteffectid: effect('heal', camp), hutaction: Hurt.None }),
];

/** Totems: one heals, one leaps among its enemies, one calls down a storm. */
const BEAST_STRIKE = 1000;
const BEASTS: Event[] = [
  cast(BEAST_STRIKE, { hiteffectid: effect('heal', 3), hutaction: Hurt.None }),
  cast(BEAST_STRIKE, {
    position: Move.TTDive,
    ballistickey: BEAST_STRIKE,
    explosioneffectid: effect('burst', 4),
    hutaction: Hurt.AnimaFly,
  }),
  cast(BEAST_STRIKE, { ballistickey: BEAST_STRIKE, explosioneffectid: effect('rain', 6) }),
];

export const attackEvent = (job: number, camp: number): number => 100 * job + camp;
export const greatEvent = (job: number, camp: number): number => 1000 + attackEvent(job, camp);
export const beastEvent = (totem: number): number => 2000 + totem;
/** A second blow, right after the first. */
export const FOLLOW_UP = 3001;

const JOBS = [1, 2, 3, 4, 5];
const CAMPS = [1, 2, 3, 4, 5, 6];
const ofAll = (make: (job: number, camp: number) => Seed<'SkilleventCfg'>) =>
  JOBS.flatMap(job => CAMPS.map(camp => make(job, camp)));

const events: Seeds = {
  SkilleventCfg: [
    ...ofAll((job, camp) => ({
      skilleventid: attackEvent(job, camp),
      ...(job < 3 ? blow : shot)(camp, STRIKES[job][0]),
    })),
    ...ofAll((job, camp) => ({ skilleventid: greatEvent(job, camp), ...GREAT[job](camp, STRIKES[job][1]) })),
    ...BEASTS.map((event, i) => ({ skilleventid: beastEvent(i + 1), ...event })),
    { skilleventid: FOLLOW_UP, ...blow(4, STRIKES[1][0]) },
  ],
};

export default events;
