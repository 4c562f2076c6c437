import { heroes } from './heroes';
import type { Preview } from './preview';

export const PREVIEWS: Record<string, Preview> = { heroes };
