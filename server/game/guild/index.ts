export { findGuild, type Guild, guildOf, guildsOf, homeServerOf, type Member, ownGuild } from './guilds';
export * from './members';
