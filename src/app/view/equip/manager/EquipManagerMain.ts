import type { HeroInfo } from '#app/data/HeroData';
import { HeroModel } from '#app/model/HeroModel';
import { ManagerPage } from './ManagerPage';

export class EquipManagerMain extends ManagerPage {
  protected override isListed({ level, equipId }: HeroInfo): boolean {
    return level !== 1 || equipId.length > 0;
  }

  protected override takeOffAll(heroIds: number[]): void {
    HeroModel.TakeOffAllReq_1241030(heroIds);
  }
}
