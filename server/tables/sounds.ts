import { SoundIds as S, SoundType1, SoundTypes } from '#enums/sound';
import { fallback, type Seed } from './seeds';

const MUSIC: Partial<Record<S, string>> = {
  [S.Music_Main]: 'music_city',
  [S.Music_Battle]: 'music_battle',
  [S.Music_Arena]: 'music_arena',
};

const EFFECTS: Record<string, S[]> = {
  click: [S.Sound_1001, S.Sound_1002, S.Sound_1006, S.Sound_1008],
  open: [S.Sound_1003, S.Sound_2000],
  error: [S.Sound_1005],
  reward: [S.Sound_2010, S.Sound_2013],
  treasure: [S.Sound_1009, S.Sound_2003],
  level: [S.Sound_1004, S.Sound_1012, S.Sound_1013],
  coins: [S.Sound_1010, S.Sound_1011, S.Sound_1014, S.Sound_1055],
  forge: [S.Sound_1007, S.Sound_1044, S.Sound_1056],
  win: [S.Sound_2007],
  lose: [S.Sound_2008],
  appear: [S.Sound_1000, S.Sound_2011, S.Sound_2015],
  summon: [S.Sound_3005, S.Sound_3006],
  card: [S.Sound_3007, S.Sound_3008],
};

const music = Object.entries(MUSIC).map(([id, res]) => ({ id: Number(id), type: SoundTypes.Music, res, volume: 60 }));
const effects = Object.entries(EFFECTS).flatMap(([res, ids]) =>
  ids.map((id): Seed<'SoundCfg'> => ({ id, type: SoundTypes.Sound, res, type1: SoundType1.UI, volume: 100 })),
);

/** General sounds. A feature with a sound of its own for one of these ids writes that row in its own file. */
export default fallback({ SoundCfg: [...music, ...effects] });
