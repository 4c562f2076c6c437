import { WarSpiritSetting } from '#enums/warSpirits';
import { prop } from './give';
import { Item } from './items';
import type { Seeds } from './seeds';
import { PIECE_KINDS, piece, SPIRIT_SOUL } from './warSpirits';

/** Of each one-star piece, by quality. With the materials the weights add up to 1000. */
const WEIGHTS: Record<number, number> = { 3: 30, 4: 12, 5: 2 };

const prizes = [
  ...PIECE_KINDS.filter(({ star }) => star === 1).map(kind => ({ rew: piece(kind), weight: WEIGHTS[kind.quality] })),
  { rew: prop(Item.SpiritStone, 20), weight: 200 },
  { rew: prop(Item.SpiritStone, 60), weight: 50 },
  { rew: prop(SPIRIT_SOUL, 40), weight: 180 },
  { rew: prop(SPIRIT_SOUL, 150), weight: 42 },
];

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
    {
      id: WarSpiritSetting.PrizePreview,
      jsonValue: [rare(1, 1), rare(2, 2), rare(3, 3), rare(1, 4), prop(SPIRIT_SOUL, 150), prop(Item.SpiritStone, 60)],
    },
  ],
} satisfies Seeds;
