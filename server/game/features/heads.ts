import { ProtoDef } from '#enums/ProtoDef';
import { tables } from '../../tables';
import { Refusal } from '../../tables/errors';
import { prop } from '../../tables/give';
import type { Feature } from '../feature';
import { pay } from '../goods';
import { keep, type Player } from '../Player';
import { refuse } from '../refuse';
import { FIRST_HEAD, listRole, roleOf } from '../role';
import { DAY } from '../time/calendar';
import { albumOf } from './album';
import { skinsOf } from './ownSkins';

/** What a head shows: the portrait of a hero, of a skin, or one that is won for some days. */
enum Kind {
  Hero = 1,
  Skin = 2,
  Limited = 3,
}

interface LimitedHead {
  head: number;
  endTime: number;
}

const limitedOf = keep('limitedHeads', () => ({ list: [] as LimitedHead[] }));

const currentLimited = (player: Player): LimitedHead[] =>
  limitedOf(player).list.filter(({ endTime }) => endTime > player.game.now);

/** A player's permanent heads: one for each hero and each skin. */
export function headsOf(player: Player): number[] {
  const heroes = new Set(Object.keys(albumOf(player)).map(card => tables.HeroCfg.get(Number(card))?.heroId));
  const skins = new Set(skinsOf(player).map(({ guiseId }) => guiseId));
  const rows = [...tables.CharIconCfg.values()].filter(
    ({ headId, type, mateId }) =>
      headId === FIRST_HEAD ||
      (type === Kind.Hero && heroes.has(tables.HeroCfg.get(mateId)?.heroId)) ||
      (type === Kind.Skin && skins.has(mateId)),
  );
  return rows.map(({ headId }) => headId);
}

/** Pushes the heads that are new since `before`. */
export function winHeads(player: Player, before: readonly number[]): void {
  const won = headsOf(player).filter(head => !before.includes(head));
  for (const type of [Kind.Hero, Kind.Skin]) {
    const head = won.filter(id => tables.CharIconCfg.get(id)?.type === type);
    if (head.length) player.push(ProtoDef.AddHeadResp, { type, head });
  }
}

/** The head in use; `msgLimitHead` only while it is a limited one. When that expires, the previous one returns. */
export function shownHead(player: Player) {
  const role = roleOf(player);
  const msgLimitHead = currentLimited(player).find(({ head }) => head === role.showHead);
  const isOver = !msgLimitHead && tables.CharIconCfg.get(role.showHead)?.type === Kind.Limited;
  if (isOver) {
    role.showHead = role.defaultHead;
    listRole(player);
  }
  const { defaultHead, showHead } = role;
  return { defaultHead, showHead, ...(msgLimitHead && { msgLimitHead }) };
}

function show(player: Player, head: number) {
  const role = roleOf(player);
  if (headsOf(player).includes(head)) role.defaultHead = head;
  else if (!currentLimited(player).some(one => one.head === head)) refuse(Refusal.NotReached);
  role.showHead = head;
  listRole(player);
  return shownHead(player);
}

function activate(player: Player, head: number) {
  const row = tables.CharIconCfg.get(head);
  if (row?.type !== Kind.Limited) refuse(Refusal.BadRequest);
  pay(player, [prop(row.value.id)]);
  const limited = limitedOf(player);
  limited.list = [
    ...currentLimited(player).filter(one => one.head !== head),
    { head, endTime: player.game.now + row.value.day * DAY },
  ];
  return show(player, head);
}

const heads: Feature = {
  answers: {
    [ProtoDef.ActivationHeadResp]: player => ({ head: headsOf(player), msgLimitHead: currentLimited(player) }),
    [ProtoDef.ModifyHeadResp]: (player, { head }) => show(player, head),
    [ProtoDef.ActivationLimitHeadResp]: (player, { head }) => activate(player, head),
  },
};

export default heads;
