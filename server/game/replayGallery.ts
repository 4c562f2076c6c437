import { BattleAttrType } from '#enums/battle';
import type { EVideo } from '#enums/replays';
import type { FightReport, ReportCamp, ReportUnit } from '#formats/messages/fights';
import type { FightReportInfo, VedioRoleInfo } from '#formats/messages/replays';
import { REPLAY_DAYS } from '../tables/rules';
import { maxRoundsOf } from './fight';
import { packReport } from './fight/storedReports';
import type { Game } from './Game';
import { homeServerOf } from './guild';
import { share } from './Player';
import { DAY } from './time/calendar';

export interface Replay extends FightReportInfo {
  packed: string;
  /** Role ids. A collected replay is never dropped. */
  collectors: number[];
}

const KEPT_SECONDS = REPLAY_DAYS * DAY;
const KEPT_REPLAYS = 100;

/** Oldest first. */
export const galleryOf = share('replayGallery', () => ({ replays: [] as Replay[] }));

/** The replays that the gallery lists for everybody. */
export const recentReplays = (game: Game): Replay[] =>
  galleryOf(game)
    .replays.slice(-KEPT_REPLAYS)
    .filter(({ time }) => game.now - time < KEPT_SECONDS);

const attributeOf = (unit: ReportUnit, key: BattleAttrType): number => unit.p?.find(({ k }) => k === key)?.v ?? 0;

function sideOf(game: Game, { r: player, f: units = [] }: ReportCamp): VedioRoleInfo {
  const { r: rid = 0, n: name = '', l: level = 0 } = player ?? {};
  const owner = game.find(rid);
  return {
    rid,
    name,
    level,
    serverId: owner ? String(homeServerOf(owner)) : '',
    power: units.reduce((sum, unit) => sum + attributeOf(unit, BattleAttrType.SHOW_POWER), 0),
    heros: units.map(unit => ({
      cardId: unit.t,
      level: unit.l ?? 0,
      guiseTemId: attributeOf(unit, BattleAttrType.HeroSkin),
    })),
  };
}

/** Puts a fight between two players into the replay gallery. */
export function keepReplay(game: Game, type: EVideo, report: FightReport): Replay {
  const roles = [report.a, report.b].map(camp => sideOf(game, camp));
  const replay: Replay = {
    id: game.state.nextId(),
    type,
    time: game.now,
    round: report.r?.length ?? 0,
    maxRound: maxRoundsOf(report.f),
    win: roles[report.a.w ? 0 : 1].rid,
    like: 0,
    share: 0,
    play: 0,
    roles,
    packed: packReport(report),
    collectors: [],
  };
  const gallery = galleryOf(game);
  gallery.replays.push(replay);
  const recent = recentReplays(game);
  gallery.replays = gallery.replays.filter(kept => kept.collectors.length || recent.includes(kept));
  return replay;
}
