import { openPage } from './page';

/** Opens the screen. A host without a DOM replaces `open` before the game starts. */
export const screen = { open: (): Promise<void> => openPage() };
