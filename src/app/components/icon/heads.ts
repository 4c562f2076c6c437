import { getHeroIconPath } from '#app/data/hero/cards';
import { C } from '#core/config/C';
import { PathMgr } from '#core/utils/PathMgr';
import { PropType } from '#enums/ItemEnums';
import type { Cfg } from '#formats/records';

/** What a head shows. */
enum HeadType {
  Hero = 1,
  Skin = 2,
  Own = 3,
}

const FIRST = 10001;

function fileOf({ type, mateId, value }: Cfg<'CharIconCfg'>): string | undefined {
  const card = C.HeroCfg[mateId];
  if (type === HeadType.Hero) return card && getHeroIconPath(card);
  return type === HeadType.Skin ? C.HeroSkinCfg[mateId]?.skinIcon : value?.icon;
}

/** The picture of a head; the first head's for an unknown id. */
export function headPicture(headId: number): string {
  const row = C.CharIconCfg[headId];
  const file = row && fileOf(row);
  return PathMgr.getHeroIcon(file || getHeroIconPath(C.HeroCfg[C.CharIconCfg[FIRST]?.mateId ?? 0]));
}

/** The picture of a frame; pieces of a hero show the hero. */
export function framePicture(id: number): string {
  const frame = C.HeadBoxCfg[id];
  if (frame) return frame.head && PathMgr.getPropIcon(frame.head);
  const prop = C.PropCfg[id];
  if (prop?.type !== PropType.HeroPiece) return '';
  return PathMgr.getPropIcon(getHeroIconPath(C.HeroCfg[prop.value[0]?.cardId]));
}
