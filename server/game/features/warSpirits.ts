import { isDeepStrictEqual } from 'node:util';
import { EFuncType } from '#enums/EFuncType';
import { ProtoDef } from '#enums/ProtoDef';
import { RewardType } from '#enums/RewardType';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import { WarSpiritSetting } from '#enums/warSpirits';
import type { RequestOf } from '#formats/messages';
import type { WarSpiritInfo } from '#formats/messages/warSpirits';
import type { GItem } from '#formats/records';
import { tables } from '../../tables';
import { Refusal } from '../../tables/errors';
import { diamonds, give } from '../../tables/give';
import type { Feature } from '../feature';
import { checkOpen } from '../functions';
import { drawOther } from '../gifts';
import { oneByOne, pay, reward } from '../goods';
import type { Player } from '../Player';
import { refuse } from '../refuse';
import {
  addPieces,
  findPiece,
  findSparePieces,
  makePiece,
  piecesOf,
  pushPieces,
  type Roll,
  removePieces,
  roll,
  rowOf,
  unsavedOf,
} from '../warSpirits/pieces';
import { warSpiritGains } from '../warSpirits/suits';
import { findHero, heroesOf, pushHeroes } from './heroes';

const spare = (player: Player, tid: number): WarSpiritInfo[] =>
  piecesOf(player).filter(piece => piece.tid === tid && !piece.use);

/** Wearing replaces the piece of the same part. */
function use(player: Player, { id, heroid, isUse }: RequestOf<ProtoDef.onWarSpiritUseReq_1362011>): void {
  checkOpen(player, EFuncType.WarSpirit);
  const hero = findHero(player, heroid);
  const piece = findPiece(player, id);
  const old = hero.warSpirits.find(({ tid }) => rowOf(tid).equipPart === rowOf(piece.tid).equipPart);
  if (isUse ? piece.use : old?.id !== id) refuse(Refusal.BadRequest);

  const removed = old ? [findPiece(player, old.id)] : [];
  const added = isUse ? [piece] : [];
  for (const taken of removed) taken.use = false;
  piece.use = isUse;
  hero.warSpirits = [...hero.warSpirits.filter(worn => worn !== old), ...structuredClone(added)];
  pushPieces(player, [...removed, ...added]);
  pushHeroes(player, [hero]);
}

/** A hero's record holds copies of its pieces. */
function pushChanged(player: Player, piece: WarSpiritInfo): void {
  pushPieces(player, [piece]);
  const hero = heroesOf(player).find(({ warSpirits }) => warSpirits.some(({ id }) => id === piece.id));
  if (!hero) return;
  hero.warSpirits = hero.warSpirits.map(worn => (worn.id === piece.id ? structuredClone(piece) : worn));
  pushHeroes(player, [hero]);
}

const baptismCost = ({ tid }: WarSpiritInfo): GItem[] =>
  tables.WarSpiritBaptizeCostCfg.get(rowOf(tid).quality)?.cost ?? [];

function baptize(player: Player, { id, lockAttrId }: RequestOf<ProtoDef.onWarSpiritBaptizeReq_1362007>): Roll {
  checkOpen(player, EFuncType.WarSpiritXiLian);
  const piece = findPiece(player, id);
  const locked = piece.extraAttr.map(attr => (lockAttrId.includes(attr.id) ? attr : undefined));
  if (locked.filter(Boolean).length !== lockAttrId.length) refuse(Refusal.BadRequest);
  if (locked.every(attr => attr && attr.num >= tables.WarSpiritAttrCfg.get(attr.id)!.attrMax)) refuse(Refusal.MaxLevel);
  const fees = tables.GlobalCfg.get(WarSpiritSetting.LockFees)!.mapValue as Record<number, number>;
  pay(player, [...baptismCost(piece), diamonds(fees[lockAttrId.length] ?? 0)]);

  piece.baptize++;
  piece.restitution++;
  const shown = [piece.extraAttr, unsavedOf(player)[id]];
  const result = drawOther(
    () => roll(piece.tid, locked),
    drawn => shown.some(attributes => isDeepStrictEqual(attributes, drawn)),
  );
  unsavedOf(player)[id] = result;
  pushChanged(player, piece);
  return result;
}

function saveRoll(player: Player, id: number): void {
  const piece = findPiece(player, id);
  piece.extraAttr = unsavedOf(player)[id] ?? refuse(Refusal.BadRequest);
  delete unsavedOf(player)[id];
  pushChanged(player, piece);
}

/** The piece's sale, and a part of what its baptisms cost. */
function proceedsOf(piece: WarSpiritInfo): GItem[] {
  const [refund] = tables.GlobalCfg.get(WarSpiritSetting.Refund)!.jsonValue as (GItem & { scale: number })[];
  const spent = baptismCost(piece).find(({ attr, id }) => attr === refund.attr && id === refund.id)?.num ?? 0;
  const amount = Math.floor((piece.restitution * spent * refund.scale) / 100);
  return [...rowOf(piece.tid).sale, give(refund.attr, amount, refund.id)];
}

function compose(player: Player, { tid, costIds, selects }: RequestOf<ProtoDef.onWarSpiritComposeReq_1362008>): void {
  checkOpen(player, EFuncType.WarSpiritCompose);
  const { equipCost, MatericalsCost } = tables.WarSpiritComposeCfg.get(tid) ?? refuse(Refusal.BadRequest);
  const materials = findSparePieces(player, costIds);
  if (materials.length !== equipCost.num || materials.some(piece => piece.tid !== equipCost.id))
    refuse(Refusal.BadRequest);
  const kept = selects.map(
    ({ id, value }) =>
      materials.find(piece => piece.id === id)?.extraAttr.find(attr => attr.id === value) ?? refuse(Refusal.BadRequest),
  );
  const isEachOnce = new Set(kept.map(({ id }) => id)).size === kept.length;
  if (kept.length !== rowOf(tid).specialType || !isEachOnce) refuse(Refusal.BadRequest);
  pay(player, MatericalsCost);

  const piece = makePiece(player, tid, kept);
  piece.restitution = materials.reduce((sum, { restitution }) => sum + restitution, 0);
  removePieces(player, materials);
  addPieces(player, [piece]);
  player.push(ProtoDef.onAwardShowResp, {
    type: RewardType.WarSpiritCompose,
    awards: [{ item: give(RoleAttrEnum.WarSpirit, 1, tid), content: String(piece.id), order: 0 }],
  });
}

export default {
  answers: {
    [ProtoDef.onWarSpiritUseReq_1362011]: (player, request) => {
      use(player, request);
      return { isUse: request.isUse };
    },
    [ProtoDef.onWarSpiritBaptizeQueryReq_1362014]: (player, { id }) => ({
      id,
      extraAttr: unsavedOf(player)[findPiece(player, id).id] ?? [],
    }),
    [ProtoDef.onWarSpiritBaptizeReq_1362007]: (player, request) => ({
      id: request.id,
      extraAttr: baptize(player, request),
    }),
    [ProtoDef.onWarSpiritBaptizeSaveReq_1362015]: (player, { id }) => {
      saveRoll(player, id);
      return { id };
    },
    [ProtoDef.onWarSpiritResolveReq_1362009]: (player, { costIds }) => {
      const pieces = findSparePieces(player, costIds);
      removePieces(player, pieces);
      reward(player, RewardType.DEFAULT, pieces.flatMap(proceedsOf));
      return {};
    },
    [ProtoDef.onWarSpiritComposeReq_1362008]: (player, request) => {
      compose(player, request);
      return {};
    },
  },
  stores: {
    [RoleAttrEnum.WarSpirit]: {
      count: (player, tid) => spare(player, tid).length,
      add: (player, goods) =>
        addPieces(
          player,
          oneByOne(goods).map(tid => makePiece(player, tid)),
        ),
      take: (player, goods) =>
        removePieces(
          player,
          goods.flatMap(({ id, num }) => spare(player, id).slice(0, num)),
        ),
    },
  },
  attributeSources: [warSpiritGains],
  enter: player =>
    player.pushPages(ProtoDef.onWarSpiritPackageReq_1362001, 'warSpirit', { warSpirit: piecesOf(player) }),
} satisfies Feature;
