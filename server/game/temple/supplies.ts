import { ProtoDef } from '#enums/ProtoDef';
import { RewardType } from '#enums/RewardType';
import { EDungeonEvent, FULL } from '#enums/temple';
import type { GProp } from '#formats/messages/props';
import { Refusal } from '../../tables/errors';
import { Item } from '../../tables/items';
import { templeRefusals } from '../../tables/temple';
import { takeFrom } from '../features/props';
import { reward } from '../goods';
import type { Player } from '../Player';
import { refuse } from '../refuse';
import { fighterOf, levelOf, monsterUnits, passLevel, pushMerchant, type Run, startedRun, stockGoods } from './run';

const MERCHANTS = [EDungeonEvent.Businessman1, EDungeonEvent.Businessman2, EDungeonEvent.Businessman3];

export const isSupply = (propId: number): boolean => propId >= Item.TempleHealth && propId <= Item.TempleToken;

/** Tokens can be used many at once, the other supplies one by one. */
export function useSupply(player: Player, stack: Readonly<GProp>, num: number): void {
  const run = startedRun(player);
  if (stack.propId === Item.TempleToken) {
    takeFrom(player, stack, num);
    pushMerchant(
      player,
      run,
      Array.from({ length: num }, () => stockGoods(player, run, MERCHANTS)),
    );
  } else if (num !== 1) refuse(Refusal.BadRequest);
  else if (stack.propId === Item.TemplePoison) poison(player, run, stack);
  else restore(player, run, stack);
}

function restore(player: Player, run: Run, stack: Readonly<GProp>): void {
  const { unit } = fighterOf(run);
  const value = stack.propId === Item.TempleHealth ? 'curHp' : 'curEnergy';
  if (unit[value] >= FULL) refuse(templeRefusals.codes.Full);
  takeFrom(player, stack, 1);
  unit[value] = FULL;
  player.push(ProtoDef.DungeonUpdateRetainHeroResp, {
    isEnermy: false,
    useGrid: run.useGrid,
    retainHero: unit,
    monsterHero: [],
    event: [],
    templeBuffs: [],
    pokers: [],
    curLevel: run.level,
  });
}

/** Passes the level without a fight. */
function poison(player: Player, run: Run, stack: Readonly<GProp>): void {
  fighterOf(run);
  takeFrom(player, stack, 1);
  reward(player, RewardType.DUNGEON_PASSLEVEL, levelOf(run).trreward);
  const events = passLevel(player, run);
  player.push(ProtoDef.DungeonUpdateRetainHeroResp, {
    ...events,
    isEnermy: true,
    useGrid: run.useGrid,
    curLevel: run.level,
    monsterHero: monsterUnits(run),
    templeBuffs: run.buffs,
  });
}
