import { getHeroIconPath, getStarByCardId } from '#app/data/hero/cards';
import { standIn } from '#app/data/item/kinds';
import { sayError } from '#core/common/log';
import { C, type Table } from '#core/config/C';
import { ConfigUtils } from '#core/config/ConfigUtils';
import { PathMgr } from '#core/utils/PathMgr';
import { PropType } from '#enums/ItemEnums';
import { RoleAttrEnum as Kind } from '#enums/RoleAttrEnum';
import type { Cfg, GItem, TableName } from '#formats/records';

/** A picture upon a picture. */
interface Sign {
  src: string;
  /** From the middle. */
  x?: number;
  y?: number;
  size?: number;
}

/** What an item icon shows. What is left out does not show. */
export interface ItemLook {
  /** Of the frame; 0 is the plain one. */
  quality?: number;
  picture?: string;
  /** The picture is a face, which fills the whole frame. */
  isFace?: boolean;
  /** Moves the picture from the middle. */
  shift?: readonly number[];
  /** Upon the picture. */
  sign?: Sign;
  amount?: number;
  camp?: number;
  job?: number;
  /** In a row below the picture. */
  stars?: number;
  /** In a column beside it. */
  column?: { star: string; count: number };
  /** At the corner. */
  badge?: { src: string; size: number; sign?: Sign };
  /** Of an inscription. */
  level?: number;
  /** Whether light runs round the frame. */
  glow?: boolean;
}

/** The quality whose props glow. */
const GLOWING = 7;
const BADGE = 40;

const star = (name: string): string => PathMgr.getComMainPath(name);
const badge = (src: string) => ({ src, size: BADGE });

const BADGES: Partial<Record<PropType, string>> = {
  [PropType.HeroPiece]: 'com_piece1',
  [PropType.HeroPieceGift]: 'com_piece1',
  [PropType.ShenqiPiece]: 'com_piece1',
  [PropType.ShenqiPieceGift]: 'com_piece1',
  [PropType.SkinPiece]: 'com_skin',
  [PropType.SkinPieceGift]: 'com_skin',
  [PropType.SkinPieceAll]: 'com_skin',
};

const qualityOfStar = (stars: number): number => C.HeroStarCfg[stars]?.qua ?? 0;

function hero(card: Cfg<'HeroCfg'>, amount: number): ItemLook {
  const base = C.HeroBaseCfg[card.heroId];
  const picture = PathMgr.getPropIcon(getHeroIconPath(card));
  return { quality: qualityOfStar(card.star), picture, isFace: true, amount, camp: base?.team, job: base?.job };
}

/** The look of any hero of a star and camp. */
export const anyHero = (stars: number, camp: number): ItemLook => ({
  quality: qualityOfStar(stars),
  picture: PathMgr.getPropIcon('hero0.png'),
  isFace: true,
  camp,
});

/** The stars of what a prop becomes. */
function starsOfProp({ stars, cardId, giftId }: Record<string, number>): number {
  if (stars) return stars;
  const gift = C.GiftCfg[giftId]?.item[0];
  return getStarByCardId(cardId || (gift?.attr === Kind.Hero ? gift.id : 0));
}

function prop(row: Cfg<'PropCfg'>, amount: number): ItemLook | null {
  const { type, quality } = row;
  const value = row.value[0] ?? {};
  const card = C.HeroCfg[value.cardId];
  if (value.cardId && !card) {
    sayError('heroCfg == null', value.cardId);
    return null;
  }
  const mark = BADGES[type as PropType];
  const isFace = type === PropType.HeroPiece && card !== undefined;
  return {
    quality,
    picture: PathMgr.getPropIcon(isFace ? getHeroIconPath(card) : row.icon),
    isFace,
    shift: type === PropType.HeadFrame ? C.HeadBoxCfg[value.id]?.pos1 : undefined,
    amount,
    camp: value.team,
    stars: starsOfProp(value),
    badge: mark ? badge(star(mark)) : undefined,
    glow: quality >= GLOWING,
  };
}

const equipment = (row: Cfg<'EquipCfg'>, amount: number): ItemLook => ({
  quality: row.quality,
  picture: PathMgr.getEquipIcon(row.icon),
  amount,
  column: { star: star('com_star6'), count: row.starLevel },
  badge: row.specialType ? badge(PathMgr.getHeroJobIcon(row.specialType)) : undefined,
});

const artifact = (row: Cfg<'ChuringaCfg'>, amount: number): ItemLook => ({
  quality: row.quality,
  picture: PathMgr.getShenqiIcon(row.icon),
  amount,
  column: { star: star('com_star7'), count: row.starLv },
  badge: row.spechurType ? badge(PathMgr.getHeroTeamIcon(row.spechurType)) : undefined,
});

const crystal = (row: Cfg<'CrisCfg'>): ItemLook => ({
  quality: row.quality,
  picture: PathMgr.getCrystalIcon(row.icon),
  column: { star: star('com_star7'), count: row.starLv },
});

/** Signs that are not drawn round their middle. */
const LEANING: ReadonlySet<string> = new Set(['icon_ming_3_3.png', 'icon_ming_3_4.png', 'icon_ming_3_5.png']);

const inscription = ({ quality, type, icon, lv }: Cfg<'MingCfg'>, amount: number): ItemLook => ({
  quality,
  picture: PathMgr.getMingIcon(`icon_ming_bg${quality}_${type}.png`),
  sign: {
    src: PathMgr.getMingIcon(icon),
    x: LEANING.has(icon) ? (type === 2 ? 2 : 4) : 0,
    y: type === 5 ? -4 : 0,
  },
  amount,
  level: lv,
});

function warSpirit(row: Cfg<'WarSpiritEquipCfg'>): ItemLook {
  const suit = ConfigUtils.getWarSpiritSuitMap(row.suitId, row.starLevel);
  return {
    quality: row.quality,
    picture: PathMgr.getWarSpiritIcon(row.icon),
    column: { star: star('com_star6'), count: row.starLevel },
    badge: {
      src: PathMgr.getWarSpiritPic('warSpiritEquip_1.png'),
      size: 50,
      sign: suit && { src: PathMgr.getWarSpiritIcon(`${suit.suitPicture1}.png`), size: 40 },
    },
  };
}

type Look = (id: number, amount: number) => ItemLook | null;

/** Looks up what is drawn in its table. */
function from<T extends TableName>(table: T, draw: (row: Cfg<T>, amount: number) => ItemLook | null): Look {
  return (id, amount) => {
    const row = (C[table] as Table<Cfg<T>>)[id];
    if (row) return draw(row, amount);
    sayError(`${table} == null,id`, id);
    return null;
  };
}

/** The kinds whose items have their own ids. */
const THINGS: Partial<Record<Kind, Look>> = {
  [Kind.Hero]: from('HeroCfg', hero),
  [Kind.Prop]: from('PropCfg', prop),
  [Kind.DungeonBuff]: from('PropCfg', prop),
  [Kind.Equip]: from('EquipCfg', equipment),
  [Kind.Shenqi]: from('ChuringaCfg', artifact),
  [Kind.Crystal]: from('CrisCfg', crystal),
  [Kind.Ming]: from('MingCfg', inscription),
  [Kind.WarSpirit]: from('WarSpiritEquipCfg', warSpirit),
};

/** What an entry looks like; nothing where its kind has no look or its row is missing. */
export const itemLook = ({ attr, id, num }: GItem): ItemLook | null => THINGS[attr as Kind]?.(id, num) ?? null;

/** The prop that represents a currency; 0 for other kinds, and where there is none. */
export const propOf = (kind: Kind): number => (kind in THINGS ? 0 : standIn(kind));

/** As `itemLook`, but a currency looks like the prop that represents it. */
export function lookOf(entry: GItem): ItemLook | null {
  const id = propOf(entry.attr);
  return itemLook(id ? { ...entry, attr: Kind.Prop, id } : entry);
}
