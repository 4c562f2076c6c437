import type { Game } from '../game/Game';
import type { State } from '../State';
import { downloadArchive } from './archives';
import { listServers, login } from './login';
import { getNotice } from './notice';
import { orderGoods, settleOrder } from './pay';
import { shareScene } from './share';

/** One HTTP request to the platform. */
export interface Request {
  query: Record<string, string>;
  state: State;
  /** The game server, which checks and delivers orders. */
  game: Game;
  /** The name and the port by which the client has reached this server. */
  host: string;
  /** The port on which it listens. */
  port: number;
  /** In seconds. */
  now: number;
}

/** Returns a record to send as JSON, or the bytes of a file. */
export type Handler = (request: Request) => object | Uint8Array;

/** The actions of the platform, by the value of the key "action". */
export const ACTIONS: Record<string, Handler> = {
  'user.login': login,
  'server.lists': listServers,
  'pay.order': orderGoods,
  'pay.settle': settleOrder,
  'game.getNotice': getNotice,
  'game.share_scene': shareScene,
  'game.share_scene_wxxcx': shareScene,
  'game.h5Download': downloadArchive,
};
