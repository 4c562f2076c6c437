import { battlePreview as battle } from './battle';
import { campaign } from './campaign';
import { city } from './city';
import { heads } from './heads';
import { heroes } from './heroes';
import { kit } from './kit';
import { loading } from './loading';
import type { Preview } from './preview';

export const PREVIEWS: Record<string, Preview> = { kit, heroes, heads, loading, city, battle, campaign };
