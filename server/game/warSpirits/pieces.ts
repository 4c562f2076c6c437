import { ProtoDef } from '#enums/ProtoDef';
import type { Hero } from '#formats/messages/heroes';
import type { WarSpiritInfo } from '#formats/messages/warSpirits';
import type { Cfg } from '#formats/records';
import { tables } from '../../tables';
import { Refusal } from '../../tables/errors';
import { PIECE_KINDS, pieceId } from '../../tables/warSpirits';
import { chance } from '../fight/chance';
import { keep, type Player } from '../Player';
import { refuse } from '../refuse';

export type Roll = WarSpiritInfo['extraAttr'];

export const rowOf = (tid: number): Cfg<'WarSpiritEquipCfg'> =>
  tables.WarSpiritEquipCfg.get(tid) ?? refuse(Refusal.BadRequest);

/** Random attributes for a piece, each attribute once. A locked one keeps its place, and its value can only rise. */
export function roll(tid: number, locked: readonly (Roll[number] | undefined)[] = [], random = Math.random): Roll {
  const { specialType, starLevel, equipPart } = rowOf(tid);
  const between = (min: number, max: number) => min + Math.floor(random() * (max - min + 1));
  const taken = locked.map(kept => kept && tables.WarSpiritAttrCfg.get(kept.id)!.attrId);
  const free = [...tables.WarSpiritAttrCfg.values()].filter(
    ({ star, part, attrId }) => star === starLevel && part.includes(equipPart) && !taken.includes(attrId),
  );
  return Array.from({ length: specialType }, (_, i) => {
    const kept = locked[i];
    if (kept) {
      const { attrMax, attrUp } = tables.WarSpiritAttrCfg.get(kept.id)!;
      return { id: kept.id, num: Math.min(attrMax, kept.num + between(1, attrUp)) };
    }
    const [{ id, attrMin, attrMax }] = free.splice(between(0, free.length - 1), 1);
    return { id, num: between(attrMin, attrMax) };
  });
}

export const makePiece = (player: Player, tid: number, extraAttr = roll(tid)): WarSpiritInfo => ({
  id: player.game.state.nextId(),
  tid,
  baptize: 0,
  use: false,
  extraAttr,
  restitution: 0,
});

/** Every one-star kind, the first suit's often enough to compose, and the best quality at every star. */
function samplePieces(player: Player): WarSpiritInfo[] {
  const random = chance(player.rid);
  return PIECE_KINDS.flatMap(kind => {
    const length = kind.star > 1 ? Number(kind.quality === 5) : kind.suit === 1 ? 3 : 1;
    return Array.from({ length }, () => makePiece(player, pieceId(kind), roll(pieceId(kind), [], random)));
  });
}

const ownOf = keep('warSpirits', player => ({
  list: player.isBeginner || player.isComputer ? [] : samplePieces(player),
}));

/** The results of baptisms that are not saved yet, by piece. */
export const unsavedOf = keep('warSpiritRolls', (): Record<number, Roll | undefined> => ({}));

export const piecesOf = (player: Player): WarSpiritInfo[] => ownOf(player).list;

export const findPiece = (player: Player, id: number): WarSpiritInfo =>
  piecesOf(player).find(piece => piece.id === id) ?? refuse(Refusal.NoItem);

/** Refuses an empty list, an id that comes twice, and a worn piece. */
export function findSparePieces(player: Player, ids: readonly number[]): WarSpiritInfo[] {
  const pieces = ids.map(id => findPiece(player, id));
  if (!ids.length || new Set(ids).size < ids.length || pieces.some(({ use }) => use)) refuse(Refusal.BadRequest);
  return pieces;
}

export function addPieces(player: Player, warSpirit: readonly WarSpiritInfo[]): void {
  piecesOf(player).push(...warSpirit);
  player.push(ProtoDef.onGetWarSpiritResp_1362005, { warSpirit });
}

export function removePieces(player: Player, warSpirit: readonly WarSpiritInfo[]): void {
  ownOf(player).list = piecesOf(player).filter(piece => !warSpirit.includes(piece));
  for (const { id } of warSpirit) delete unsavedOf(player)[id];
  player.push(ProtoDef.onCostWarSpiritResp_1362006, { warSpirit });
}

export const pushPieces = (player: Player, warSpirit: readonly WarSpiritInfo[]): void =>
  player.push(ProtoDef.onUpdateWarSpiritResp_1362004, { warSpirit });

/** The pieces of heroes that are gone return to the bag. */
export function releaseWarSpirits(player: Player, gone: readonly Hero[]): void {
  const released = gone.flatMap(hero => hero.warSpirits.map(({ id }) => findPiece(player, id)));
  for (const piece of released) piece.use = false;
  if (released.length) pushPieces(player, released);
}
