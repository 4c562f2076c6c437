import { MsgTips } from '#app/components/pop/MsgTips';
import { GuildData } from '#app/data/GuildData';
import { HeroData } from '#app/data/HeroData';
import { getHeroByTeam } from '#app/data/hero/lists';
import { ItemData } from '#app/data/ItemData';
import { composable, PIECE_TYPES } from '#app/data/item/pieces';
import { MoonCardData } from '#app/data/MoonCardData';
import { RoleSetData } from '#app/data/RoleSetData';
import { ItemModel } from '#app/model/ItemModel';
import { FuncUtils } from '#app/utils/FuncUtils';
import { C } from '#core/config/C';
import { L } from '#core/config/L';
import { setting, settingList } from '#core/config/setting';
import { ports } from '#core/ports';
import { R } from '#core/R';
import { TimeUtils } from '#core/utils/TimeUtils';
import { BountySetting } from '#enums/bounty';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { GuildSetting } from '#enums/guild';
import { PClkSource, PropType as T } from '#enums/ItemEnums';
import type { Cfg } from '#formats/records';
import type { TipsProp } from './ItemTips';

const TEXT_PREVIEW = 2021021;
const TEXT_BAG_FULL = 4000105;
const TEXT_COMPOSE = 1020005;
const TEXT_SELL = 2021008;
const TEXT_USE = 1897004;

// What a player can do with a prop: its kind decides, and where it was tapped.

export interface PropAction {
  text: string;
  /** False leaves the tips open: it could not be done. */
  run(): unknown;
}

type Row = Cfg<'PropCfg'>;
type Actions = [other: PropAction | null, main: PropAction | null];

const USABLE: ReadonlySet<T> = new Set([
  T.CommonGift,
  T.SelectGift,
  T.PayGift,
  T.RechargeCard,
  T.SpIconItem,
  T.RiskItem,
  T.Coupon,
  T.AutoOpenGift,
]);

const isExpired = ({ overDueTime }: TipsProp): boolean =>
  Boolean(overDueTime) && overDueTime! <= TimeUtils.getServerTime();

/** A prop's secondary and primary action. */
export function propActions(prop: TipsProp, source: PClkSource): Actions {
  const row = C.PropCfg[prop.id];
  if (!row) return [null, null];
  if (PIECE_TYPES.has(row.type)) return [preview(row), source === PClkSource.Bag ? compose(prop, row) : null];
  if (row.type === T.TotemPreview) return [previewTotem(row), null];
  if (source === PClkSource.SendView)
    return [giveAway(prop, row, source), row.type === T.GuaJi ? use(prop, row) : null];
  if (source === PClkSource.XuanShang) return [null, buyMonthCard(prop)];
  return source === PClkSource.Bag ? [giveAway(prop, row, source), use(prop, row)] : [null, null];
}

/** For a prop that stands for a month card. */
function buyMonthCard({ id }: TipsProp): PropAction | null {
  const card = settingList(BountySetting.PrivilegeProps).indexOf(id) + 1;
  if (!card) return null;
  const isActive = MoonCardData.isActive(card);
  return {
    text: isActive ? '前往续期' : '前往激活',
    run: () => void ports.activities.openFunction(EFuncType.MoonCard),
  };
}

// --- Pieces ----------------------------------------------------------------------------------

const looks = (event: EEvent, body: object): PropAction => ({
  text: L.getLan(TEXT_PREVIEW),
  run: () => R.notifyView(event, body),
});

function preview({ type, value }: Row): PropAction | null {
  const { cardId, skinId, churingaId } = value[0] ?? {};
  if (type === T.HeroPiece) return looks(EEvent.HeroTujianPreview, { arrCardId: [cardId], cardId });
  if (type === T.ShenqiPiece) return looks(EEvent.ChurInfo, { itemData: { churId: churingaId } });
  if (type !== T.SkinPiece) return null;
  const data = { id: 0, guiseId: skinId, heroId: 0 };
  return looks(EEvent.HeroSkinInfoView, { data, type: 3 });
}

const previewTotem = ({ value }: Row): PropAction => ({
  text: L.getLan(TEXT_PREVIEW),
  run: () =>
    FuncUtils.FuncOpen(EFuncType.Totem, true) && R.notifyView(EEvent.TotemMain, { totemId: value[0]?.totemId }),
});

/** Composes from pieces. A dialog asks for the count when they are enough for several. */
function compose(prop: TipsProp, { type }: Row): PropAction | null {
  const { id, num, propCode = 0 } = prop;
  const times = composable({ propId: id, num });
  if (!times) return null;
  const needed = ItemData.getComposeNum(id);
  const isHero = type === T.HeroPiece || type === T.HeroPieceGift;
  const run = () => {
    if (times > 1) return R.notifyView(EEvent.ItemCall, { itemData: prop, num: times, sNum: needed });
    if (isHero && HeroData.bagNum <= getHeroByTeam().length) {
      MsgTips.tipsError(L.getLanFM(TEXT_BAG_FULL, 0));
      return false;
    }
    ItemModel.use(id, propCode, needed);
  };
  return { text: L.getLan(TEXT_COMPOSE), run };
}

// --- Everything else -------------------------------------------------------------------------

/** Giving it to another player, or selling it. */
function giveAway(prop: TipsProp, { canSend, onSale }: Row, source: PClkSource): PropAction | null {
  const { attr, id, num, propCode: code } = prop;
  if (canSend && !isExpired(prop) && FuncUtils.FuncOpen(EFuncType.SendCoupon))
    return {
      text: '赠送',
      run: () =>
        source === PClkSource.SendView
          ? R.notifyView(EEvent.SendPropNotify)
          : R.notifyView(EEvent.SendPropPlayerView, prop),
    };
  if (!onSale.length) return null;
  return { text: L.getLan(TEXT_SELL), run: () => R.notifyView(EEvent.ItemSellTips, { attr, id, num, code }) };
}

function use(prop: TipsProp, row: Row): PropAction | null {
  const { type, interid } = row;
  const isFresh = !isExpired(prop);
  if (isFresh && interid.length) return { text: '前往使用', run: () => mayUse(prop) && goAndUse(prop, row) };
  if (type !== T.GuaJi && !(isFresh && USABLE.has(type))) return null;
  return { text: L.getLan(TEXT_USE), run: () => mayUse(prop) && useUp(prop, type) };
}

function mayUse({ id }: TipsProp): boolean {
  if (GuildData.hasGuild() || id !== setting(GuildSetting.RenameCard)) return true;
  MsgTips.tipsError2Tag(5000255);
  return false;
}

/** The screen that it leads to uses it, unless it is a gift. */
function goAndUse(prop: TipsProp, { type, interid }: Row): boolean {
  if (type === T.SpIconItem) RoleSetData.ItemTipsFuncType = EFuncType.SpHead;
  return FuncUtils.funJump2Arr(interid, prop) && useUp(prop, type) !== false;
}

function useUp(prop: TipsProp, type: T): unknown {
  const { id, num, propCode = 0 } = prop;
  switch (type) {
    case T.CommonGift:
    case T.AutoOpenGift:
    case T.GuaJi:
      return num > 1 ? R.notifyView(EEvent.ItemUseView, prop) : ItemModel.use(id, propCode, 1);
    case T.SelectGift:
      return R.notifyView(EEvent.SelectGiftView, prop);
    case T.PayGift:
    case T.RechargeCard:
    case T.RiskItem:
      return ItemModel.use(id, propCode, 1);
    default:
      return undefined;
  }
}
