/** What the guild's art, screens and tables agree on. */

/** The flags' pictures are `flag_1.png` and so on. */
export const GUILD_FLAG_COUNT = 12;
