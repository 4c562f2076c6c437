export { findGuild, type Guild, guildOf, guildsOf, type Member, ownGuild } from './guilds';
export * from './members';
