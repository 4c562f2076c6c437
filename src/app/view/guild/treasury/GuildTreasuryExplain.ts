import type { Nodes } from '#generated/nodes';
import { GuildView } from '../GuildView';

export interface GuildTreasuryExplain extends Nodes<'guild/treasury/GuildTreasuryExplain'> {}

/** Explains the treasury's rewards. Its text and picture stand in its screen. */
export class GuildTreasuryExplain extends GuildView {}
