import { EFuncType as F } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { MainBtnType } from '#enums/MainEnums';
import { functions } from './functions';
import { fallback, type Seed } from './seeds';

const names = new Map(functions.FunctionOpenCfg!.map(({ functionId, name }) => [functionId, name]));

/** Screens that belong to another function than their number says. */
const OWNERS: Partial<Record<EEvent, F>> = {
  [EEvent.ShopMain]: F.Shop,
  [EEvent.chat_OpenChatView]: F.WorldChatLook,
  [EEvent.MailView]: F.Mail,
  [EEvent.RoleModifyHeadView]: F.ChangeHead,
  [EEvent.GuildChangeNameOpen]: F.Guild,
  [EEvent.ActRankView6230]: F.Activity,
  [EEvent.ActRankRewardView6230]: F.Activity,
};
const SHOPS = [
  F.Sacred_Shop,
  F.ResolveShop,
  F.Sum_Shop,
  F.SuperShop,
  F.EternityTowerShop,
  F.JJC_Shop,
  F.YuanZheng_Shop,
];
const MORE_SHOPS = [F.FountainShop, F.MineShop, F.TaskShop, F.VipShop, F.GuildShop];

/** Pages of the main menu. A jump there goes through the menu, which closes the windows above it. */
const PAGES: Partial<Record<EEvent, MainBtnType>> = {
  [EEvent.HeroBag]: MainBtnType.Hero,
  [EEvent.Bag_BagView]: MainBtnType.Bag,
};

/** Each screen that a notification opens can be jumped to; its jump has the same number. */
const screens = Object.values(EEvent)
  .filter(event => /^\d{6}$/.test(event) && event !== EEvent.MeunSelect)
  .map((event): Seed<'InterfaceIdCfg'> => {
    const functionId = OWNERS[event] ?? Math.floor(Number(event) / 100);
    const row = { id: Number(event), interfaceId: Number(event), functionId, desId: names.get(functionId) };
    const btnType = PAGES[event];
    return btnType ? { ...row, interfaceId: Number(EEvent.MeunSelect), parameter: { btnType } } : row;
  });

/** The shops share a screen. The jump of that screen itself names no shop, so the first shop takes the next number. */
export const shopJump = (shop: F): number => shop * 100 + (shop === F.Sacred_Shop ? 2 : 1);

const shops = [...SHOPS, ...MORE_SHOPS].map(
  (functionId): Seed<'InterfaceIdCfg'> => ({
    id: shopJump(functionId),
    interfaceId: Number(EEvent.ShopMain),
    parameter: { funType: functionId },
    functionId,
    desId: names.get(functionId),
  }),
);

/** The summon opens with the high one. */
export const TO_NORMAL_SUMMON = F.NormalMatrix * 100 + 1;

const normalSummon: Seed<'InterfaceIdCfg'> = {
  id: TO_NORMAL_SUMMON,
  interfaceId: Number(EEvent.MatrixView),
  parameter: { funType: F.NormalMatrix },
  functionId: F.NormalMatrix,
  desId: names.get(F.NormalMatrix),
};

/** A feature whose jump needs more, such as a parameter, writes that row in its own file. */
export default fallback({ InterfaceIdCfg: [...shops, ...screens, normalSummon] });
