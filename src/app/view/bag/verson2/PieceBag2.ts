import { ItemData } from '#app/data/ItemData';
import { composable } from '#app/data/item/pieces';
import { ArraySort, SortTools } from '#app/utils/SortTools';
import { C } from '#core/config/C';
import { ports } from '#core/ports';
import { R } from '#core/R';
import type { Node } from '#engine';
import { TypeSort } from '#enums/ComEnums';
import { ALL_CAMPS, CAMPS } from '#enums/camps';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { PropType } from '#enums/ItemEnums';
import type { GProp } from '#formats/messages/props';
import { PieceItem } from '../comp/PieceItem';
import { BagBaseView2 } from './BagBaseView2';

/** The camp of a piece; skins and artifacts have none. */
const campOf = (propId: number): number => C.PropCfg[propId]?.value[0]?.team ?? 0;

function entryOf(data: GProp) {
  const { type, redPoint, id: propId } = C.PropCfg[data.propId]!;
  // The last digits of a hero's piece are the stars of the hero.
  return { data, type, redPoint, propId, star: type === PropType.HeroPiece ? propId % 100 : 0 };
}

/** The pieces of the bag: of heroes, skins and artifacts. */
export class PieceBag2 extends BagBaseView2 {
  override readonly funType = EFuncType.BagHeroPiece;
  protected override readonly emptyKind = 'heroes';
  override m_pSortType = TypeSort.Team;
  protected override readonly changes = [EEvent.Bag_UpdateProp];

  protected override onCreate(): void {
    this.m_pList.cell = PieceItem;
    this.m_pList.gapY = 16;
    super.onCreate();
  }

  protected override onEnable(): void {
    this.m_pList.isMove = !ports.guide.asks('heroPieces');
  }
  protected override onDisable(): void {
    R.notifyView(EEvent.Bag_PieceDisable);
  }

  override updateList(): void {
    const pieces = ItemData.getProp(true);
    const entries = pieces.filter(({ propId }) => !this.m_pType || campOf(propId) === this.m_pType).map(entryOf);
    const { LOWER } = ArraySort;
    this.fill(SortTools.MoreKeysSorter(entries, ['type', 'star', 'propId'], [LOWER, LOWER, LOWER]));
    this.checkTeamRed(pieces);
  }

  /** Shows red points on the camps with enough pieces, whatever the filter. */
  private checkTeamRed(pieces: readonly GProp[]): void {
    const marks = Object.fromEntries([ALL_CAMPS, ...CAMPS].map(camp => [camp, 0]));
    for (const piece of pieces) if (composable(piece)) marks[campOf(piece.propId)] = 1;
    R.notifyView(EEvent.Bag_CheckTeamRed, marks);
  }

  /** For the guide: the first pieces that are enough. */
  get canComposeNode(): Node | null {
    const index = this.m_pList.array.findIndex(entry => composable((entry as { data: GProp }).data) > 0);
    return this.m_pList.getCell(index) ?? null;
  }
}
