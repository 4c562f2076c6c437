import { ItemBox } from '#core/component/ItemBox';
import { L } from '#core/config/L';
import type { AthleteInfo, AthletePairsInfo } from '#formats/messages/crossArena';
import type { Nodes } from '#generated/nodes';
import { MatchSource, openMatch, showResult } from './matchResult';

export interface JJCCrossDiamondListItemView extends Nodes<'jjc/cross/JJCCrossDiamondListItem'> {}

const TEXT_MATCH = 1091070;

/** Two matches of the round of eight. */
export interface PairCard {
  users: AthleteInfo[];
  pairs: AthletePairsInfo[];
}

export class JJCCrossDiamondListItemView extends ItemBox<PairCard> {
  private get sides() {
    return [
      {
        name: this.lbl_left,
        button: this.btn_left,
        cards: [this.card_1, this.card_2],
        paths: [this.path_1, this.path_2],
      },
      {
        name: this.lbl_right,
        button: this.btn_right,
        cards: [this.card_3, this.card_4],
        paths: [this.path_3, this.path_4],
      },
    ];
  }

  protected override onCreate(): void {
    for (const [side, { button }] of this.sides.entries())
      button.on('click', this, () => openMatch(this.item.users, this.item.pairs[side], MatchSource.PairCard));
  }

  protected override dataChanged(): void {
    const { users, pairs } = this.item;
    for (const [side, { name, button, cards, paths }] of this.sides.entries()) {
      const pair: AthletePairsInfo | undefined = pairs[side];
      const winner = showResult(pair, button, paths[0], paths[1]);
      name.text = L.getLanFM(TEXT_MATCH, 2 * this.index + side + 1);
      for (const [i, id] of [pair?.a, pair?.b].entries()) {
        cards[i].setData(users.find(({ rid }) => rid === id));
        cards[i].setGray(winner !== 0 && winner !== id);
      }
    }
  }
}
