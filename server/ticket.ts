import { createHmac } from 'node:crypto';
import type { State } from './State';

/** The signature that the platform issues at login and the game server checks. */
export const signTicket = ({ secret }: State, openId: string, time: number): string =>
  createHmac('md5', secret).update(`${openId}:${time}`).digest('hex');
