import { EEvent } from '#enums/event/EEvent';
import { PropType } from '#enums/ItemEnums';
import { artifacts } from './artifacts';
import { heads } from './heads';
import { heroes } from './heroes';
import type { Seed, Seeds } from './seeds';

/** The first prop ids of skin pieces and artifact pieces. */
const SKINS = 14_000;
const ARTIFACTS = 14_100;

/** Artifacts are numbered from 1. */
export const artifactPiece = (artifact: number): number => ARTIFACTS + artifact;

const piece = (id: number, type: PropType, more: Seed<'PropCfg'>): Seed<'PropCfg'> => ({
  id,
  type,
  showInBag: 1,
  showNum: 1,
  ...more,
});

/** So many pieces make a hero of that star. */
const ofHeroes = heroes
  .HeroCfg!.filter(({ star }) => star === 4 || star === 5)
  .map(({ cardId, heroId, star }) => {
    const { name, team } = heroes.HeroBaseCfg!.find(hero => hero.heroId === heroId)!;
    return piece(Number(cardId), PropType.HeroPiece, {
      name: `${name}碎片`,
      quality: Number(star),
      des: '集齐后可以合成这名英雄。',
      value: [{ cardId, team }],
    });
  });

const ofSkins = heads.HeroSkinCfg!.map(({ skinId, nameId, skinIcon, quality }) =>
  piece(SKINS + Number(skinId), PropType.SkinPiece, {
    icon: skinIcon,
    name: `${nameId}碎片`,
    quality: Number(quality) + 3,
    des: '集齐后可以合成这件皮肤。',
    value: [{ skinId }],
  }),
);

const ofArtifacts = artifacts
  .ChuringaCfg!.filter(({ starLv }) => starLv === 1)
  .map(({ churId, churName, icon, quality }, i) =>
    piece(artifactPiece(i + 1), PropType.ShenqiPiece, {
      icon,
      name: `${churName}碎片`,
      quality,
      des: '集齐后可以合成这件神器。',
      value: [{ churingaId: churId }],
      getPath: EEvent.TowerMain,
    }),
  );

/** Pieces that compose into a hero, skin or artifact. */
export const pieces: Seeds = { PropCfg: [...ofHeroes, ...ofSkins, ...ofArtifacts] };

export default pieces;
