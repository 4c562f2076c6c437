import { NoticeType } from '#enums/chat';
import { ProtoDef } from '#enums/ProtoDef';
import type { RotateNotice } from '#formats/messages/chat';
import { Refusal } from '../../tables/errors';
import type { Feature } from '../feature';
import type { Game } from '../Game';
import { share } from '../Player';
import { refuse } from '../refuse';

/** A client counts a play whose time has passed as made, so the first one lies a little ahead. */
const LEAD_SECONDS = 3;

const noticesOf = share('scrollingNotices', () => ({ list: [] as RotateNotice[] }));

const isRunning = (game: Game, { startTime, playTimes, playInterval = 0 }: RotateNotice): boolean =>
  startTime + (playTimes - 1) * playInterval >= game.now;

/** The operators' notice: it scrolls on every server, and each play shows in the world channel. `content` is markup. */
export function scheduleNotice(
  game: Game,
  content: string,
  { playTimes = 1, playInterval = 60, level = 1 } = {},
): void {
  const startTime = game.now + LEAD_SECONDS;
  const noticeId = game.state.nextId();
  const notice = { noticeId, type: NoticeType.BackOffice, content, startTime, playTimes, playInterval, level };
  const notices = noticesOf(game);
  notices.list = [...notices.list.filter(other => isRunning(game, other)), notice];
  game.state.changed();
  for (const player of game.everybody()) player.push(ProtoDef.AddNewNotice, { notice });
}

function withdrawNotices(game: Game): void {
  for (const { noticeId } of noticesOf(game).list.splice(0))
    for (const player of game.everybody()) player.push(ProtoDef.RemoveNotice, { noticeId });
}

export default {
  answers: {
    [ProtoDef.GetNotices]: ({ game }) => ({ notices: noticesOf(game).list.filter(notice => isRunning(game, notice)) }),
  },
  commands: {
    notice({ game }, ...words) {
      if (!words.length) refuse(Refusal.BadRequest);
      scheduleNotice(game, words.join(' '), { playTimes: 3 });
    },
    noNotice: ({ game }) => withdrawNotices(game),
  },
} satisfies Feature;
