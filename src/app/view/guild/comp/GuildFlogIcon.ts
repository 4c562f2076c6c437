import { GuildFlog } from './GuildFlog';

/** A guild's flag in the size of a list's row. */
export class GuildFlogIcon extends GuildFlog {}
