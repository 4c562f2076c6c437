import type { Openings } from '.';

export default { VipLevelUp: () => ({ oldLevel: 4, newLevel: 6 }) } satisfies Openings;
