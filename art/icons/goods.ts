import type { Svg } from '../draw/svg';
import { type Matter, type RelicStyle, relic } from './relic';

/** One good: its glyph, what it is made of, and whether its materials follow each other from top to bottom. */
type Good = readonly [glyph: string, matter: Matter, upright?: 'upright'];

/** What lies in bags and shops, by the name of its picture. */
const GOODS: Record<string, Good> = {
  // To raise heroes with.
  spirit_flame: ['fire-silhouette', 'ember'],
  dust: ['dust-cloud', 'sea'],
  feather: ['feather', 'paper'],
  wing: ['feathered-wing', 'rose'],
  dew: ['drop', 'sea'],
  seed: ['plant-seed', 'leaf'],
  leaf: ['oak-leaf', 'leaf'],
  mushroom: ['mushroom', ['ruby', 'bone', 0.55], 'upright'],
  moon_shell: ['spiral-shell', 'rose'],
  honey: ['honey-jar', 'gold'],
  meat: ['meat', 'ruby'],
  bread: ['bread', 'wood'],
  apple: ['shiny-apple', 'ruby'],
  // To make and to mend.
  ore: ['ore', 'steel'],
  gold_bar: ['gold-bar', 'gold'],
  timber: ['wood-pile', 'wood'],
  leather: ['animal-hide', 'leather'],
  cloth: ['rolled-cloth', 'violet'],
  thread: ['sewing-string', 'rose'],
  anvil: ['anvil', 'steel'],
  hammer: ['claw-hammer', ['steel', 'wood', 0.45]],
  ink: ['ink-swirl', 'night'],
  quill: ['quill-ink', ['sea', 'gold', 0.62]],
  parchment: ['tied-scroll', 'paper'],
  wax_seal: ['wax-seal', 'ruby'],
  // Stones and shards.
  ruby: ['cut-diamond', 'ruby'],
  sapphire: ['cut-diamond', 'sea'],
  emerald: ['emerald', 'leaf'],
  amethyst: ['gems', 'violet'],
  fire_gem: ['fire-gem', 'ember'],
  rune: ['rune-stone', 'sea'],
  rune_night: ['rune-stone', 'violet'],
  crystal: ['crystal-cluster', 'sea'],
  star_shard: ['star-swirl', 'gold'],
  moon_stone: ['moon', 'paper'],
  sun_stone: ['sun', 'gold'],
  // Ways in: to fights, to summons, to chests.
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
  spell_book: ['spell-book', 'violet'],
  heart: ['hearts', 'rose'],
  clover: ['clover', 'leaf'],
  // Signs of rank and memory.
  medal: ['star-medal', 'gold'],
  laurels: ['laurel-crown', 'leaf'],
  trophy: ['trophy', 'gold'],
  flag: ['tattered-banner', 'ruby'],
  pickaxe: ['war-pick', ['steel', 'wood', 0.5]],
  mine_cart: ['mine-wagon', 'wood'],
  totem_piece: ['totem', 'wood'],
  mask: ['totem-mask', ['wood', 'gold', 0.5], 'upright'],
  dragon_scale: ['dragon-head', 'ember'],
  dress: ['clothes', 'violet'],
};

/** A good at the size in which it fills its frame. */
export const drawGood = ([glyph, matter, upright]: Good, style: RelicStyle = {}): Svg =>
  relic(glyph, matter, { size: 86, upright: upright !== undefined, ...style });
export const goods = (): Record<string, Svg> =>
  Object.fromEntries(Object.entries(GOODS).map(([name, good]) => [name, drawGood(good)]));
