import type { HeroInfo } from '#app/data/HeroData';
import { checkPup } from '#app/data/hero/cards';
import { MingModel } from '#app/model/MingModel';
import { ManagerPage } from '#app/view/equip/manager/ManagerPage';
import { setting } from '#core/config/setting';
import { Setting } from '#enums/settings';
import { mingWearLevel } from './rules';

export class MingManager extends ManagerPage {
  protected override isListed({ cardId, star, level }: HeroInfo): boolean {
    const leastStar = setting(Setting.InscriptionStar);
    return !checkPup(cardId) && star >= leastStar && level >= mingWearLevel();
  }

  protected override takeOffAll(heroIds: number[]): void {
    MingModel.AllEpigraphOffReq_1320005(heroIds);
  }
}
