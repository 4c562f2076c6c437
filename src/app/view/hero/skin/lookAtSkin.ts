import { R } from '#core/R';
import { EEvent } from '#enums/event/EEvent';

export enum SkinInfoMode {
  Owned = 2,
  LookOnly = 3,
}

/** Opens the details of a kind of skin, owned or not. */
export function lookAtSkin(guiseId: number): void {
  R.notifyView(EEvent.HeroSkinInfoView, { data: { id: 0, guiseId, heroId: 0 }, type: SkinInfoMode.LookOnly });
}
