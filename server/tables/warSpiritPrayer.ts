import { GUARANTEED_GRADE, WarSpiritSetting } from '#enums/warSpirits';
import { prop } from './give';
import { goodsText, Item } from './items';
import { oddsList } from './odds';
import type { Seeds } from './seeds';
import { gradeOf, PIECE_KINDS, piece, SPIRIT_SOUL, SPIRIT_SOUL_NAME } from './warSpirits';

/** Of each one-star piece, by quality. With the materials the weights add up to 1000. */
const WEIGHTS: Record<number, number> = { 3: 30, 4: 12, 5: 2 };

const ofPieces = PIECE_KINDS.filter(({ star }) => star === 1).map(kind => ({
  ...kind,
  rew: piece(kind),
  weight: WEIGHTS[kind.quality],
}));
const ofMaterials = [
  { rew: prop(Item.SpiritStone, 20), weight: 200 },
  { rew: prop(Item.SpiritStone, 60), weight: 50 },
  { rew: prop(SPIRIT_SOUL, 40), weight: 180 },
  { rew: prop(SPIRIT_SOUL, 150), weight: 42 },
];
export const PRAYER_ODDS = oddsList([
  ...ofPieces.map(({ quality, weight }) => [`战灵（${gradeOf(quality)}）`, weight] as const).reverse(),
  ...ofMaterials.map(({ rew, weight }) => {
    const name = rew.id === SPIRIT_SOUL ? `${SPIRIT_SOUL_NAME}×${rew.num}` : goodsText(rew);
    return [name, weight] as const;
  }),
]);
/** The draw that brings a rare piece for sure, counted from the last one. */
export const SURE_DRAW = 60;

const prizes = [...ofPieces, ...ofMaterials].map(({ rew, weight }) => ({ rew, weight }));

const rare = (suit: number, part: number) => piece({ suit, part, quality: 5, star: 1 });

export default {
  WarSpiritBlessCfg: prizes.map((prize, i) => ({ id: i + 1, ...prize })),
  WarSpiritBlessStarRewardCfg: [
    { id: 1, level: 25, reward: [prop(Item.SpiritStone, 100)] },
    { id: 2, level: 50, reward: [prop(SPIRIT_SOUL, 300), prop(Item.SpiritStone, 100)] },
    { id: 3, level: 75, reward: [prop(Item.SpiritCandle, 5), prop(Item.SpiritStone, 200)] },
    { id: 4, level: 100, reward: [prop(SPIRIT_SOUL, 800), prop(Item.SpiritCandle, 5)] },
  ],
  GlobalCfg: [
    { id: WarSpiritSetting.Guarantee, mapValue: { 10: 1, 30: 2, [SURE_DRAW]: GUARANTEED_GRADE } },
    {
      id: WarSpiritSetting.PrizePreview,
      jsonValue: [rare(1, 1), rare(2, 2), rare(3, 3), rare(1, 4), prop(SPIRIT_SOUL, 150), prop(Item.SpiritStone, 60)],
    },
  ],
} satisfies Seeds;
