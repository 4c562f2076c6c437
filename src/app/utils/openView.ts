import { ports } from '#core/ports';
import { R } from '#core/R';
import type { EEvent } from '#enums/event/EEvent';

export const showUnbuiltTip = (): void => ports.toasts.tipsInfo('这里还在修建，敬请期待');

/** Posts what opens a screen. Where nobody opens it yet, the player is told so, and the answer is no. */
export function openView(name: EEvent, body?: unknown): boolean {
  const isBuilt = R.router.m_pObserverMap.has(name);
  if (isBuilt) R.notifyView(name, body);
  else showUnbuiltTip();
  return isBuilt;
}
