import { EFuncType } from '#enums/EFuncType';
import { ProtoDef } from '#enums/ProtoDef';
import { RewardType } from '#enums/RewardType';
import { tables } from '../../tables';
import { Refusal } from '../../tables/errors';
import type { Feature } from '../feature';
import { reward } from '../goods';
import { keep, type Player } from '../Player';
import { refuse } from '../refuse';

/** Every card that the player ever had, and whether its reward was taken. */
type Album = Record<number, boolean>;

export const albumOf = keep('album', (): Album => ({}));

const entry = ([cardId, taken]: [string, boolean]) => ({ cardId: Number(cardId), reward: taken });

/** Adds cards to the album, and pushes the new ones. */
export function collect(player: Player, cards: readonly number[]): void {
  const album = albumOf(player);
  const data = [...new Set(cards)].filter(card => !(card in album)).map(cardId => ({ cardId, reward: false }));
  for (const { cardId } of data) album[cardId] = false;
  if (data.length) player.push(ProtoDef.onAddHeroMapResp_1250003, { data });
}

function take(player: Player, cards: readonly number[], type: RewardType): void {
  const prizes = cards.flatMap(card => tables.HeroCfg.get(card)?.reward ?? []);
  for (const card of cards) albumOf(player)[card] = true;
  reward(player, type, prizes);
}

const list = (player: Player) => ({ data: Object.entries(albumOf(player)).map(entry) });

const isOpen = ([card, taken]: [string, boolean]): boolean =>
  !taken && Boolean(tables.HeroCfg.get(Number(card))?.reward.num);

const album: Feature = {
  redPoints: { [EFuncType.HeroTuJian]: player => Object.entries(albumOf(player)).some(isOpen) },
  answers: {
    [ProtoDef.onHeroMapInfoReq_1250001]: list,
    [ProtoDef.onHeroMapRewardReq_1250002]: (player, { cardId }) => {
      const taken = albumOf(player)[cardId];
      if (taken !== false) refuse(taken ? Refusal.Received : Refusal.NotReached);
      take(player, [cardId], RewardType.HERO_HANDBOOK);
      return { cardId };
    },
    [ProtoDef.onHeroMapAllRewardResp_1250004]: player => {
      const open = list(player).data.filter(({ reward }) => !reward);
      take(
        player,
        open.map(({ cardId }) => cardId),
        RewardType.HERO_HANDBOOK_ONE_KEY,
      );
      player.push(ProtoDef.onHeroMapInfoReq_1250001, list(player));
      return {};
    },
  },
};

export default album;
