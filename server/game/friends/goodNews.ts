import { EFuncType } from '#enums/EFuncType';
import type { LuckySummon } from '#enums/friends';
import { ProtoDef } from '#enums/ProtoDef';
import type { OuQiData } from '#formats/messages/friends';
import { Template } from '../../tables/chat';
import { LUCKY_SHARE_HOURS } from '../../tables/rules';
import { segment, template, whisper } from '../chat';
import { isOpen } from '../functions';
import { keep, type Player } from '../Player';
import { roleOf } from '../role';
import { HOUR } from '../time/calendar';
import { friendsOf } from './friendLists';

export interface GoodNews extends OuQiData {
  /** The chat line that offered the same share, if the player was online. */
  lineId?: number;
}

const KEPT_ENTRIES = 20;

/** Oldest first. */
export const goodNewsOf = keep('goodNews', (): GoodNews[] => []);

export function addGoodNews(player: Player, lucky: Player, type: LuckySummon, cardId: number, age = 0): GoodNews {
  const { game } = player;
  const { nick: name, level, showHead: head, showFrame: headFrame } = roleOf(lucky);
  const entry = {
    id: game.state.nextId(),
    roleBase: { rid: lucky.rid, name, level, head, headFrame, showModelId: 0 },
    type,
    content: [segment.heroName(cardId)],
    endTime: game.now - age + LUCKY_SHARE_HOURS * HOUR,
    state: false,
    rew: '',
  };
  const news = goodNewsOf(player);
  news.push(entry);
  const dropped = news.length > KEPT_ENTRIES ? news.shift() : undefined;
  game.state.changed();
  player.push(ProtoDef.onOuQiDataUpdateResp, { addOuQiData: entry, deleteId: dropped?.id });
  return entry;
}

/** Offers each friend a share of a lucky summon: in the good news, and to those online in a private line too. */
export function shareLuck(lucky: Player, type: LuckySummon, cardId: number): void {
  for (const friend of friendsOf(lucky)) {
    if (friend.isComputer || !isOpen(friend, EFuncType.OuQi)) continue;
    const entry = addGoodNews(friend, lucky, type, cardId);
    const line = template(Template.LuckShare, segment.heroName(cardId), segment.expiry(entry.endTime));
    if (friend.connection) entry.lineId = whisper(lucky, friend, line).id;
  }
}
