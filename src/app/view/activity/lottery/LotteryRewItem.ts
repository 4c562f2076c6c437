import { ItemData } from '#app/data/ItemData';
import { AComponent } from '#core/component/AComponent';
import { R } from '#core/R';
import { PathMgr } from '#core/utils/PathMgr';
import { Skeleton } from '#engine';
import { EClkSource } from '#enums/EquipEnums';
import { EEvent } from '#enums/event/EEvent';
import { PClkSource } from '#enums/ItemEnums';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import { SClkSource } from '#enums/ShenqiEnums';
import type { Cfg } from '#formats/records';
import type { Nodes } from '#generated/nodes';

export interface LotteryRewItem extends Nodes<'activity/lottery/LotteryRewItem'> {}

type Prize = Cfg<'BusActDrawCfg'>;

/** The number of the picture, by a row's `tag` or `table`. */
const GRADES: Partial<Record<number, number>> = { 1: 3, 2: 2 };

const picture = (name: string): string => PathMgr.getRes(`activity/lottery/lottery_${name}.png`);

function showPrizeTips({ con: { attr, id }, showWt }: Prize): void {
  const param = { showWt };
  if (attr === RoleAttrEnum.Equip)
    R.notifyView(EEvent.EquipInfo, { itemData: { equipId: id }, clkSource: EClkSource.Lottery, param });
  else if (attr === RoleAttrEnum.Shenqi)
    R.notifyView(EEvent.ChurInfo, { itemData: { churId: id }, clkSource: SClkSource.Lottery, param });
  else ItemData.showItemInfo(attr, id, 0, PClkSource.Lottery, param);
}

/** A slot of the lottery's ring. */
export class LotteryRewItem extends AComponent {
  /** Call it once. Without a prize the slot is hidden. */
  setInfo(prize: Prize | undefined, index: number): void {
    this.visible = prize !== undefined;
    if (!prize) return;
    const { itemIcon, img_q, img_tb, img_mark, box_light } = this;
    const badge = GRADES[prize.tag];
    itemIcon.setItemJSON(prize.con);
    itemIcon.addClickListener(this, () => showPrizeTips(prize));
    img_q.src = badge ? picture(`q_${badge}`) : '';
    img_tb.src = picture(`tb_${GRADES[prize.table] ?? 1}`);
    img_mark.visible = index === 0;
    if (index === 0) box_light.addChild(new Skeleton(PathMgr.getDragonbone('LightEff'))).play('2', true);
  }

  set isLit(isLit: boolean) {
    this.img_eff.visible = isLit;
  }
}
