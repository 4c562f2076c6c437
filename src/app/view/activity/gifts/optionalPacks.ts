import { Offer } from '#app/components/offers/Offer';
import { EFuncType } from '#enums/EFuncType';
import type { MsgOptionalPack } from '#formats/messages/activityRewards';
import type { Cfg, GItem } from '#formats/records';

export const SLOTS = [0, 1, 2] as const;
export const UNCHOSEN = -1;

export interface OptionalPack {
  actId: number;
  row: Cfg<'OptionalCfg'>;
  data: MsgOptionalPack;
}

/** What the choice opens with. `index` is the first slot to fill. */
export interface PackChoice extends OptionalPack {
  index: number;
}

export const candidatesOf = ({ reward2, reward3, reward4 }: Cfg<'OptionalCfg'>, slot: number): GItem[] =>
  [reward2, reward3, reward4][slot];

/** A new list, with an entry for each slot. */
export const choiceOf = ({ subscript }: MsgOptionalPack): number[] => SLOTS.map(slot => subscript[slot] ?? UNCHOSEN);

export const offerOf = ({ id, shopId }: Cfg<'OptionalCfg'>, actId?: number): Offer =>
  new Offer({ funId: EFuncType.Act6254, cfgId: id, actId, price: () => ({ goodsId: shopId }) });
