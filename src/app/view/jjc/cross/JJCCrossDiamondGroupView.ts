import { JJCCrossData } from '#app/data/JJCCrossData';
import { RoleData } from '#app/data/RoleData';
import { JJCCrossModel } from '#app/model/JJCCrossModel';
import { AView } from '#core/base/AView';
import { L } from '#core/config/L';
import type { Reactions } from '#core/notifications';
import { BracketKind, ROUNDS_OF, runningStateOf } from '#enums/arenas';
import { EEvent } from '#enums/event/EEvent';
import type { ProtoDef } from '#enums/ProtoDef';
import type { Reply } from '#formats/messages';
import type { Nodes } from '#generated/nodes';
import type { PairCard } from './JJCCrossDiamondListItemView';

export interface JJCCrossDiamondGroupView extends Nodes<'jjc/cross/JJCCrossDiamondGroup'> {}

const TEXT_MY_MATCH = 1091071;

/** What the screen is called before the first round, and from each round on. */
const STAGE_TEXTS: Record<BracketKind, number[]> = {
  [BracketKind.Diamond]: [1091077, 1091076, 1091075, 1091074],
  [BracketKind.King]: [1091081, 1091080, 1091079, 1091078],
};

/** The bracket of one diamond group (`teamId`), or of the kings. */
export class JJCCrossDiamondGroupView extends AView<{ type: BracketKind; teamId?: number }> {
  protected override onCreate(): void {
    const { type, teamId = 1 } = this.data;
    const begun = ROUNDS_OF[type].filter(window => JJCCrossData.matchState >= runningStateOf(window));
    this.showBack();
    this.lbl_stage.text = L.getLan(STAGE_TEXTS[type][begun.length]);
    if (type === BracketKind.King) JJCCrossModel.ArenaCrossGetKingInfoReq_261002();
    else JJCCrossModel.ArenaCrossGetGroupInfoReq_261001(teamId);
  }

  protected override reactions(): Reactions {
    return { [EEvent.jjc_261001]: this.showBracket.bind(this) };
  }

  private showBracket({ viewInfos }: Reply<ProtoDef.onArenaCrossGetGroupInfoReq_261001>): void {
    const kind = this.data.type;
    const { users, groupInfos } = viewInfos;
    // The main screen asks for the kings with the same message, also after a reconnect.
    if (groupInfos.length && !groupInfos.some(({ type }) => ROUNDS_OF[kind].includes(type))) return;
    const pairs = groupInfos.find(({ type }) => type === ROUNDS_OF[kind][0])?.pairs ?? [];
    const own = pairs.findIndex(({ a, b }) => RoleData.checkIsMy(a) || RoleData.checkIsMy(b));
    this.bracket.setData(viewInfos, kind);
    this.lbl_myPair.text = own < 0 ? '' : L.getLanFM(TEXT_MY_MATCH, own + 1);
    this.list.array = pairs.flatMap((_, i): PairCard[] => (i % 2 ? [] : [{ users, pairs: pairs.slice(i, i + 2) }]));
  }
}
