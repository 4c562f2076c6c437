import { at, type Svg } from '../draw/svg';
import { type GlyphIconStyle, glyphIcon, type Materials } from './glyphIcon';
import { ICON, type IconName, icon } from './icon';

/** One item: its glyph, its material, and whether two materials are split from top to bottom. */
type ItemIcon = readonly [glyph: string, matter: Materials, upright?: 'upright'];

/** Items of bags and shops, by the name of their picture. */
const ITEM_ICONS: Record<string, ItemIcon> = {
  // Materials for heroes.
  dust: ['dust-cloud', 'sea'],
  feather: ['feather', 'paper'],
  dew: ['drop', 'sea'],
  leaf: ['oak-leaf', 'leaf'],
  mushroom: ['mushroom', ['ruby', 'bone', 0.55], 'upright'],
  moon_shell: ['spiral-shell', 'rose'],
  honey: ['honey-jar', 'gold'],
  // Crafting.
  gold_bar: ['gold-bar', 'gold'],
  thread: ['sewing-string', 'rose'],
  robe: ['robe', ['ruby', 'gold', 0.7]],
  anvil: ['anvil', 'steel'],
  ink: ['ink-swirl', 'night'],
  quill: ['quill-ink', ['sea', 'gold', 0.62]],
  parchment: ['tied-scroll', 'paper'],
  wax_seal: ['wax-seal', 'ruby'],
  // Stones and shards.
  rune_night: ['rune-stone', 'violet'],
  crystal: ['crystal-cluster', 'sea'],
  star_shard: ['star-swirl', 'gold'],
  moon_stone: ['moon', 'paper'],
  sun_stone: ['sun', 'gold'],
  // Tickets and keys.
  ticket: ['ticket', 'ruby'],
  ticket_gold: ['ticket', 'gold'],
  star_key: ['star-key', 'gold'],
  skeleton_key: ['skeleton-key', 'bone'],
  portal_stone: ['magic-portal', 'violet'],
  horn: ['hunting-horn', ['bone', 'gold', 0.5]],
  bell: ['ringing-bell', 'gold'],
  compass: ['compass', ['gold', 'sea', 0.5]],
  map: ['treasure-map', 'paper'],
  lantern: ['lantern-flame', ['steel', 'ember', 0.45]],
  torch: ['torch', ['ember', 'wood', 0.5], 'upright'],
  relic_oil: ['magic-lamp', 'gold'],
  hourglass: ['hourglass', 'gold'],
  crystal_ball: ['crystal-ball', ['violet', 'gold', 0.66], 'upright'],
  heart: ['hearts', 'rose'],
  clover: ['clover', 'leaf'],
  // Medals and keepsakes.
  medal: ['star-medal', 'gold'],
  laurels: ['laurel-crown', 'leaf'],
  trophy: ['trophy', 'gold'],
  flag: ['tattered-banner', 'ruby'],
  mine_cart: ['mine-wagon', 'wood'],
  totem_piece: ['totem', 'wood'],
  dragon_scale: ['dragon-head', 'ember'],
};

/** An item, at the size that fills its frame. */
export const drawItemIcon = ([glyph, matter, upright]: ItemIcon, style: GlyphIconStyle = {}): Svg =>
  glyphIcon(glyph, matter, { size: 86, upright: upright !== undefined, ...style });
export const itemIcons = (): Record<string, Svg> =>
  Object.fromEntries(Object.entries(ITEM_ICONS).map(([name, good]) => [name, drawItemIcon(good)]));

/** A hand-built icon or an item, by its name. Centred. */
export const namedIcon = (name: string, size: number): Svg =>
  name in ICON ? icon(name as IconName, size) : at(0, 0, drawItemIcon(ITEM_ICONS[name]), size / 88);
