import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import { command } from '../../server/game/commands';
import { heroesOf, pushHeroes } from '../../server/game/features/heroes';
import { PlayerAction, recordAction } from '../../server/game/playerActions';
import { tables } from '../../server/tables';
import { artifactId } from '../../server/tables/gearIds';
import { give } from '../../server/tables/give';
import * as game from '../quietGame';

/** Gives the player everything that the buttons need, so that their requests succeed. */
export async function prepare(): Promise<void> {
  await game.giveRiches();
  await game.giveGoods(give(RoleAttrEnum.Vip, 1e7));
  const player = game.me();
  for (const line of ['@activity', '@mail 2', '@luck', '@guildRisk 2']) command(player, line);
  // Completes a task in each of the carnival's groups.
  recordAction(player, PlayerAction.Login, { amount: 20 });
  recordAction(player, PlayerAction.Recharge, { amount: 1000 });
  Object.assign(player.record.kept, { payments: { rmb: 1000, unseen: [] } });
  const finest = [1, 2, 3, 4].map(bestPiece);
  const heroes = heroesOf(player);
  for (const hero of heroes) {
    hero.crisId = 1;
    hero.crisAttrId = [...tables.AttrCrisCfg.values()].find(({ crisId }) => crisId === 1)!.attrId;
    hero.churingaId = artifactId(1);
    hero.equipSpirits = [{ id: 1, num: 0 }];
  }
  heroes[0].equipId = finest;
  pushHeroes(player, heroes);
  // Without the windows that rewards and a new VIP level open.
  await game.enterAs();
}

const bestPiece = (part: number): number =>
  [...tables.EquipCfg.values()]
    .filter(({ equipPart }) => equipPart === part)
    .reduce((best, piece) => (piece.quality * 10 + piece.starLevel > best.quality * 10 + best.starLevel ? piece : best))
    .equipId;
