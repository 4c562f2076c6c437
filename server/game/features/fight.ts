import { BattleType } from '#enums/battle';
import { FormationType } from '#enums/formation';
import { ProtoDef } from '#enums/ProtoDef';
import { RewardType } from '#enums/RewardType';
import { TRAINING } from '../../tables/battle/fights';
import { Refusal } from '../../tables/errors';
import { gold, prop } from '../../tables/give';
import { Item } from '../../tables/items';
import { withNumbers } from '../commands';
import type { Feature } from '../feature';
import { campOf, fight, fightSeries, lastReportOf, monstersOf, sendFight, sendReplay } from '../fight';
import type { Player } from '../Player';
import { refuse } from '../refuse';

const FRIENDLY = { type: BattleType.FRIEND_FRIGHT, formation: FormationType.THRESHOLD_ATK };

/** Shows the player's last fight again. */
export const replay = (player: Player): void => sendReplay(player, lastReportOf(player));

/** A series against training monsters; the higher the step, the stronger they are. */
export function train(player: Player, step = 0, count = 1): void {
  const challenges = Array.from({ length: count }, () => ({ ...FRIENDLY, enemy: monstersOf(TRAINING + step) }));
  const { battles, isWon } = fightSeries(player, challenges);
  sendFight(player, battles, [RewardType.THRESHOLD_Pass, isWon ? [gold(10_000), prop(Item.Spirit, 500)] : []]);
}

const fights: Feature = {
  commands: { fight: withNumbers(train), replay: withNumbers(replay) },
  answers: {
    // The console's test battle.
    [ProtoDef.FightResult]: (player, { t = 0 }) => {
      if (!player.game.options.isTest) refuse(Refusal.NoRight);
      const other = player.game.find(t);
      if (other) sendFight(player, fight(player, { ...FRIENDLY, enemy: campOf(other, FormationType.ARENA_DEF) }));
      else train(player);
      return null;
    },
  },
};

export default fights;
