import type { ItemIcon } from '#app/components/extend/ItemIcon';
import { PathMgr } from '#core/utils/PathMgr';
import { Skeleton } from '#engine';
import { onceAt } from './onceAt';

/** Hides an icon and turns it face up in a flash. The turning card takes the icon's own frame and picture. */
export function flipIcon(icon: ItemIcon, done?: () => void): void {
  const turn = icon.parent!.addChildAt(new Skeleton(PathMgr.getDragonbone('PropTurnEff')), 0);
  turn.moveTo(icon.x + icon.width / 2, icon.y + icon.height / 2);
  turn.setPicture('replace1', icon.img_color.src);
  if (icon.img_icon.src) turn.setPicture('replace', icon.img_icon.src);
  icon.visible = false;
  onceAt(turn, 'showInfo', () => {
    icon.visible = true;
  });
  turn.on('completed', turn, () => {
    turn.destroy();
    done?.();
  });
  turn.play(0);
}
