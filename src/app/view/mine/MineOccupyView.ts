import { MsgTips } from '#app/components/pop/MsgTips';
import { getHeroCfgByGroupId, getNameByCardId } from '#app/data/hero/cards';
import { MineConfig } from '#app/data/MineConfig';
import { MineData } from '#app/data/MineData';
import { AView } from '#core/base/AView';
import { R } from '#core/R';
import { EEvent } from '#enums/event/EEvent';
import type { Nodes } from '#generated/nodes';
import { attackMine, checkLeader } from './attack';
import { maxLevelOf } from './comp/MineHeroListComp';
import { TEXT_OWN_MINE, TEXT_PROTECTED } from './shared';

export interface MineOccupyView extends Nodes<'mine/MineOccupyView'> {}

/** A mine that its monsters hold. The data is the mine's id. */
export class MineOccupyView extends AView<number> {
  protected override onCreate(): void {
    const temId = this.data;
    const row = MineConfig.getConfig(temId);
    this.btn_attack.on('click', this, this.onAttack, [temId]);
    if (!row) return;
    const cardId = getHeroCfgByGroupId(row.npcId)?.cardId;
    this.popUp.title = MineData.getMineName(row.type);
    this.img_mine.src = MineData.getMinePackRes(`item/mine_item_${row.type}`);
    this.com_role.setName(cardId ? getNameByCardId(cardId) : '');
    this.com_role.setLevel(cardId ? maxLevelOf(cardId) : '');
    this.com_role.setHeroCards(MineData.getHeroCardsByNpcId(row.npcId));
  }

  private onAttack(temId: number): void {
    if (!MineData.getMapMineData(temId) || !checkLeader()) return;
    if (MineData.getInBattleCD(temId)) MsgTips.tipsError2Tag(TEXT_PROTECTED);
    else if (MineData.getOccupyIsMy(temId)) MsgTips.tipsError2Tag(TEXT_OWN_MINE);
    else if (MineData.getIsOccupyFull()) R.notifyView(EEvent.Mine_GiveUpViewOpen, temId);
    else attackMine(this, temId);
  }
}
