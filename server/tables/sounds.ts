import { SoundIds as S, SoundTypes } from '#enums/sound';
import { fallback } from './seeds';
import { MUSIC_VOLUME, type SoundKind, soundRow } from './soundRows';

const MUSIC = {
  music_city: S.Music_Main,
  music_battle: S.Music_Battle,
  music_arena: S.Music_Arena,
};

const EFFECTS: Record<SoundKind, Record<string, S[]>> = {
  tap: {
    click: [S.Sound_1001, S.Sound_1002],
    open: [S.Sound_1003],
    step: [S.Sound_1013],
    quill: [S.Sound_1008],
  },
  effect: {
    error: [S.Sound_1005],
    gather: [S.Sound_1006],
    fountain_fill: [S.Sound_1010],
    fountain_turn: [S.Sound_1011],
    coins: [S.Sound_1014, S.Sound_1055],
    forge: [S.Sound_1044, S.Sound_1056],
    to_arms: [S.Sound_2000],
    appear: [S.Sound_2015],
    summon: [S.Sound_3005],
    card: [S.Sound_3007, S.Sound_3008],
  },
  fanfare: {
    hero_made: [S.Sound_1007],
    reward: [S.Sound_2010, S.Sound_2013],
    treasure: [S.Sound_1009, S.Sound_2003],
    level: [S.Sound_1004, S.Sound_1012],
    win: [S.Sound_2007],
    lose: [S.Sound_2008],
  },
};

const music = Object.entries(MUSIC).map(([res, id]) => ({ id, type: SoundTypes.Music, res, volume: MUSIC_VOLUME }));
const effects = (Object.keys(EFFECTS) as SoundKind[]).flatMap(kind =>
  Object.entries(EFFECTS[kind]).flatMap(([res, ids]) => ids.map(id => soundRow(id, res, kind))),
);

/** General sounds. A feature with a sound of its own for one of these ids writes that row in its own file. */
export default fallback({ SoundCfg: [...music, ...effects] });
