import { HeroData } from '#app/data/HeroData';
import { RewardShowData } from '#app/data/RewardShowData';

/** Ends a summon, and shows what its resolved heroes have given back. */
export function endCalling(): void {
  HeroData.isCalling = false;
  RewardShowData.showDecomposeRew();
}
