import { FORMATION_SIZE, FormationType } from '#enums/formation';
import { ProtoDef } from '#enums/ProtoDef';
import { tables } from '../../tables';
import { Refusal } from '../../tables/errors';
import type { Feature } from '../feature';
import { keep, type Player } from '../Player';
import { refuse } from '../refuse';
import { startingFormation } from '../startingFormation';
import { heroesOf } from './heroes';

export interface Formation {
  /** Hero ids by formation slot, 0 for an empty one. */
  heroIds: number[];
  totemId: number;
}

/**
 * Modes that anyone may enter with the heroes of the campaign. They stand ready there until the player chooses others,
 * and again once none of those is left: a sweep starts without the editor.
 */
const LIKE_CAMPAIGN: ReadonlySet<number> = new Set([
  FormationType.TOWER_ATK,
  FormationType.WORLD_BOSS_ATK,
  FormationType.DAILY_GOLD_COPY_ATK,
  FormationType.ARENA_ATK,
  FormationType.FACTION_RISK_ATK,
  FormationType.FACTION_EXPLORER_ATK,
  FormationType.FACTION_TASK_ATK,
  FormationType.FACTION_CROSSWAR_ATK,
  FormationType.FRIEND_FRIGHT_ATK,
  FormationType.ACT_BOSS_6210,
  FormationType.EternityTower_ATK,
  FormationType.WarSpiritRisk_ATK,
]);

const ownOf = keep('formations', (): Record<number, Formation | undefined> => ({}));

/** As it was saved: it may name heroes who are no longer owned. */
export const savedFormation = (player: Player, id: number): Formation | undefined =>
  (ownOf(player)[id] ??= startingFormation(player, id));

/** A formation always has six places. The place of a hero who is no longer owned is empty. */
export function formationOf(player: Player, id: number): Formation {
  const own = savedFormation(player, id);
  const owned = new Set(heroesOf(player).map(hero => hero.id));
  const isManned = own?.heroIds.some(heroId => owned.has(heroId));
  const saved = !isManned && LIKE_CAMPAIGN.has(id) ? ownOf(player)[FormationType.THRESHOLD_ATK] : own;
  const { heroIds = [], totemId = 0 } = saved ?? {};
  return {
    heroIds: Array.from({ length: FORMATION_SIZE }, (_, i) => (owned.has(heroIds[i]) ? heroIds[i] : 0)),
    totemId,
  };
}

function isSound(player: Player, { heroIds }: Formation): boolean {
  const placed = heroIds.filter(id => id);
  const own = new Set(heroesOf(player).map(({ id }) => id));
  const isEveryOneOwn = placed.every(id => own.has(id)) && new Set(placed).size === placed.length;
  return placed.length > 0 && heroIds.length <= FORMATION_SIZE && isEveryOneOwn;
}

/** False for a formation that is unknown or not sound. */
export function saveFormation(player: Player, id: number, wanted: Formation): boolean {
  const isTaken = tables.FormationCfg.has(id) && isSound(player, wanted);
  if (isTaken) ownOf(player)[id] = wanted;
  return isTaken;
}

const formation: Feature = {
  answers: {
    [ProtoDef.onFormationReq]: (player, { formationId }) => {
      if (!tables.FormationCfg.has(formationId)) refuse(Refusal.BadRequest);
      return { formationId, ...formationOf(player, formationId) };
    },
    [ProtoDef.onFormationSave]: (player, { formationId, ...wanted }) => {
      return { formationId, result: saveFormation(player, formationId, wanted) ? 0 : 1 };
    },
  },
  /** The client needs all of them at login, so that it doesn't choose their heroes as material. */
  enter(player, isReconnect) {
    if (isReconnect) return;
    for (const [id, own] of Object.entries(ownOf(player)))
      if (own) player.push(ProtoDef.onFormationReq, { formationId: Number(id), ...formationOf(player, Number(id)) });
  },
};

export default formation;
