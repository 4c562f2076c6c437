import { JJCCrossData } from '#app/data/JJCCrossData';
import { AComponent } from '#core/component/AComponent';
import { L } from '#core/config/L';
import { TimeUtils } from '#core/utils/TimeUtils';
import type { Node } from '#engine';
import { type BracketKind, ROUNDS_OF, runningStateOf } from '#enums/arenas';
import type { ArenaPromotedViewInfo, AthleteInfo, AthletePairsInfo } from '#formats/messages/crossArena';
import type { Nodes } from '#generated/nodes';
import { MatchSource, openMatch, showResult } from './matchResult';

export interface JJCCrossKingView extends Nodes<'jjc/cross/JJCCrossKing'> {}

/** The matches of the round of eight, the semi-finals and the final. */
const MATCHES = [4, 2, 1];
const TEXTS_OF_ROUNDS = [1091048, 1091049, 1091050];
/** The other weekdays follow it. */
const TEXT_SUNDAY = 1091051;

function weekdayAndTime(seconds: number): string {
  const day = new Date(seconds * 1000).getDay();
  return `${L.getLan(TEXT_SUNDAY + day)} ${TimeUtils.dateFormat('hh:mm', seconds)}`;
}

/** A knock-out bracket of eight players. */
export class JJCCrossKingView extends AComponent {
  private users: AthleteInfo[] = [];
  /** The seven matches, round after round. */
  private pairs: (AthletePairsInfo | undefined)[] = [];

  private get cards() {
    return [this.card_1, this.card_2, this.card_3, this.card_4, this.card_5, this.card_6, this.card_7, this.card_8];
  }

  /** The button of each match, with the paths of its two players. */
  private get matches(): [button: Node, pathA: Node, pathB: Node][] {
    return [
      [this.btn_A, this.path_a1, this.path_a2],
      [this.btn_B, this.path_a3, this.path_a4],
      [this.btn_C, this.path_a5, this.path_a6],
      [this.btn_D, this.path_a7, this.path_a8],
      [this.btn_left, this.path_b1, this.path_b2],
      [this.btn_right, this.path_b3, this.path_b4],
      [this.btn_final, this.path_c1, this.path_c2],
    ];
  }

  protected override onCreate(): void {
    for (const [i, [button]] of this.matches.entries())
      button.on('click', this, () => openMatch(this.users, this.pairs[i]!, MatchSource.Bracket));
    this.showPairs();
  }

  /** Later rounds are drawn only once the stored phase has reached them. */
  setData({ users, groupInfos }: ArenaPromotedViewInfo, kind: BracketKind): void {
    this.users = users;
    this.pairs = ROUNDS_OF[kind].flatMap((window, round) => {
      const isDue = round === 0 || JJCCrossData.matchState >= runningStateOf(window);
      const pairs = isDue ? groupInfos.find(({ type }) => type === window)?.pairs : undefined;
      return Array.from({ length: MATCHES[round] }, (_, i) => pairs?.[i]);
    });
    this.showPairs();
    for (const [round, label] of [this.lbl_time_1, this.lbl_time_2, this.lbl_time_3].entries()) {
      const window = JJCCrossData.getMatchTime(ROUNDS_OF[kind][round]);
      label.text = window ? L.getLanFM(TEXTS_OF_ROUNDS[round], weekdayAndTime(window.begin)) : '';
    }
  }

  private showPairs(): void {
    const userOf = (id?: number) => this.users.find(({ rid }) => rid === id);
    for (const [i, card] of this.cards.entries()) card.setData(userOf(this.pairs[i >> 1]?.[i % 2 ? 'b' : 'a']));
    const winners = this.matches.map((nodes, i) => showResult(this.pairs[i], ...nodes));
    const champion = userOf(winners.at(-1));
    this.card_winner.setData(champion);
    this.card_winner.visible = champion !== undefined;
    this.box_vacant.visible = !champion;
  }
}
