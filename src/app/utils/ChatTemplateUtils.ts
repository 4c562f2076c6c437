import { ItemData } from '#app/data/ItemData';
import { RoleData } from '#app/data/RoleData';
import { C } from '#core/config/C';
import { L } from '#core/config/L';
import { PathMgr } from '#core/utils/PathMgr';
import { ChatTemplateType } from '#enums/chat';
import { PropType } from '#enums/ItemEnums';
import { JumpType } from '#enums/JumpType';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import type { GChatMsg } from '#formats/messages/chat';
import { TemplateText } from './TemplateText';
import { TextUtils } from './TextUtils';

const { fromPlayer, setClkFormat, setColorString } = TextUtils;

/** What a template is filled for. */
export interface FillOptions {
  /** A `ChatTemplateType`. */
  kind?: number;
  /** The player who sent the line. Without one the line is the server's own. */
  senderId?: number;
  /** For the main screen's dark strip: bright colours, and names in place of icons. */
  isDark?: boolean;
}

/** Their links end in one id, and the name before it may hold "_". */
const NAMED_GROUPS: ReadonlySet<number> = new Set([JumpType.GuildRecruit, JumpType.JJCTeam, JumpType.MineTeam]);
/** In these a `Str` segment without a text shows its first argument. */
const SHOWS_ARGUMENT: ReadonlySet<number | undefined> = new Set([
  ChatTemplateType.HeroShare,
  ChatTemplateType.TeamCopy,
  ChatTemplateType.GuildRecruit,
  ChatTemplateType.VideoShare,
]);
/** By the kind of replay. */
const TEXTS_REPLAY: Partial<Record<string, number>> = { 1: 1400004, 2: 1400005, 3: 1400003, 4: 1400002 };
const BEST_QUALITY = 7;

/** Fills the templates of chat lines. A segment is "code_text_argument_…", and its link is that without the text. */
export class ChatTemplateUtils {
  /** The text for the chat window, and the one for the main screen. The message's template must exist. */
  static analyzeTemplateMsg({ chatMsg }: { chatMsg: GChatMsg }): { str1: string; str2: string } {
    const { templateId = 0, templateFiters = [], role } = chatMsg;
    const { type: kind, content, content2 } = C.MessageCfg[templateId]!;
    const senderId = role?.rid;
    return {
      str1: ChatTemplateUtils.fill(L.getLan(content[0]), templateFiters, { kind, senderId }),
      str2: ChatTemplateUtils.fill(L.getLan(content2[0]), templateFiters, { kind, senderId, isDark: true }),
    };
  }

  /** Each segment fills at most one placeholder, in order. The result is markup. */
  static fill(template: string, segments: readonly string[], options: FillOptions = {}): string {
    const text = new TemplateText(template);
    for (const segment of segments) parseSeg(text, segment, options);
    return text.toString();
  }

  static linkOf(segment: string): string {
    return split(segment).link;
  }
}

function split(segment: string): { code: number; shown: string; args: string[]; link: string } {
  const [first, ...rest] = segment.split('_');
  const code = Number(first);
  const shownParts = NAMED_GROUPS.has(code) ? Math.max(1, rest.length - 1) : 1;
  const args = rest.slice(shownParts);
  // The tail of a name with "_" ends up among the arguments of other codes.
  return { code, shown: rest.slice(0, shownParts).join('_'), args, link: fromPlayer([first, ...args].join('_')) };
}

function parseSeg(text: TemplateText, segment: string, { kind, senderId, isDark = false }: FillOptions): void {
  const { code, shown, args, link } = split(segment);
  const numbers = args.map(Number);
  switch (code) {
    case JumpType.Str: {
      const words = shown || (SHOWS_ARGUMENT.has(kind) ? (args[0] ?? '') : null);
      if (words !== null) text.fill(senderId === undefined ? words : fromPlayer(words));
      break;
    }
    case JumpType.ItemMore:
      text.fill(parseItems(numbers, isDark));
      break;
    case JumpType.Hero:
    case JumpType.GuildRecruit:
    case JumpType.Video_Data:
      text.fill(link);
      break;
    case JumpType.HeroName:
      text.fillColour(colourOf(RoleAttrEnum.Hero, numbers[0], isDark));
      text.fill(getHeroName(numbers[0]));
      break;
    case JumpType.Video_Type: {
      const name = TEXTS_REPLAY[args[0]];
      text.fill(name ? L.getLan(name) : '');
      break;
    }
    case JumpType.SendCoupon:
      text.fill(setClkFormat(link, getCouponStr(numbers[0], isDark)));
      break;
    case JumpType.Item:
      text.fill(setClkFormat(link, getItemName(numbers[0], numbers[1], isDark)));
      break;
    case JumpType.OGift:
      text.fill(args[0] ? addGetOGift(numbers, isDark) : '');
      break;
    default: {
      const isOwn = senderId !== undefined && RoleData.checkIsMy(senderId);
      if (!shown) text.fill(link);
      else text.fill(isOwn ? fromPlayer(shown) : setClkFormat(link, fromPlayer(shown)));
    }
  }
}

/** Quality 0 has the colours of quality 1. */
const colourOf = (kind: RoleAttrEnum, id: number, isDark: boolean): string =>
  ItemData.getColorByQua(Math.min(BEST_QUALITY, ItemData.getItemQuality(kind, id) || 1), isDark);

const iconOf = (kind: RoleAttrEnum, id: number): string => `[img]${PathMgr.getIconJSON(kind, id)}#40#40[/img]`;

const getItemName = (kind: RoleAttrEnum, id: number, isDark: boolean): string =>
  setColorString(ItemData.getItemNameByJson({ attr: kind, id }), colourOf(kind, id, isDark));

const getHeroName = (cardId: number): string => L.getLan(C.HeroBaseCfg[C.HeroCfg[cardId]?.heroId ?? 0]?.name ?? 0);

const getCouponStr = (propId: number, isDark: boolean): string =>
  (isDark ? '' : iconOf(RoleAttrEnum.Prop, propId)) + getItemName(RoleAttrEnum.Prop, propId, isDark);

const addGetOGift = ([kind, id, count]: number[], isDark: boolean): string =>
  isDark ? getItemName(kind, id, true) : `${iconOf(kind, id)} X${count}`;

/** `values` are triples of kind, id and count. */
function parseItems(values: readonly number[], isDark: boolean): string {
  const entries: string[] = [];
  for (let i = 0; i < values.length; i += 3) {
    const [kind, id, count] = values.slice(i, i + 3);
    const isHero = kind === RoleAttrEnum.Hero;
    const name = ItemData.getItemNameByJson({ attr: kind, id });
    const words = isHero ? `${C.HeroCfg[id]?.star}星${name}` : `${name}x${count}`;
    const cardId = isHero ? id : cardOfPiece(kind, id);
    const entry = cardId ? setClkFormat(`${JumpType.HeroInfo}_${cardId}`, words) : words;
    entries.push(setColorString(entry, colourOf(kind, id, isDark)));
  }
  return entries.join('、');
}

function cardOfPiece(kind: RoleAttrEnum, id: number): number | undefined {
  const prop = kind === RoleAttrEnum.Prop ? C.PropCfg[id] : undefined;
  return prop?.type === PropType.HeroPiece ? prop.value[0]?.cardId : undefined;
}
