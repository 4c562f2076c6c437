import { EFuncType as F } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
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

/** Each screen that a notification opens can be jumped to; its jump has the same number. */
const screens = Object.values(EEvent)
  .filter(event => /^\d{6}$/.test(event) && event !== EEvent.MeunSelect)
  .map((event): Seed<'InterfaceIdCfg'> => {
    const functionId = OWNERS[event] ?? Math.floor(Number(event) / 100);
    return { id: Number(event), interfaceId: Number(event), functionId, desId: names.get(functionId) };
  });

/** The shops share a screen. The jump of that screen itself names no shop. */
const shops = [...SHOPS, ...MORE_SHOPS]
  .filter(shop => shop * 100 + 1 !== Number(EEvent.ShopMain))
  .map(
    (functionId): Seed<'InterfaceIdCfg'> => ({
      id: functionId * 100 + 1,
      interfaceId: Number(EEvent.ShopMain),
      parameter: { funType: functionId },
      functionId,
      desId: names.get(functionId),
    }),
  );

/** A feature whose jump needs more, such as a parameter, writes that row in its own file. */
export default fallback({ InterfaceIdCfg: [...shops, ...screens] });
