import { createHmac } from 'node:crypto';
import type { State } from './State';

/** What the platform gives an account at login, and the game server asks for. */
export const signTicket = ({ secret }: State, openId: string, time: number): string =>
  createHmac('md5', secret).update(`${openId}:${time}`).digest('hex');
