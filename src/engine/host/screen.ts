import { openPage } from './page';

/** How the game gets its screen. A host that has no page puts its own way here before the game starts. */
export const screen = { open: (): Promise<void> => openPage() };
