import type { BodyArguments } from '#core/notifications';
import { ports } from '#core/ports';
import { R } from '#core/R';
import type { EEvent } from '#enums/event/EEvent';

export const showUnbuiltTip = (): void => ports.toasts.tipsInfo('这里还在修建，敬请期待');

/** Posts a notification that opens a screen. While no controller routes it, shows a tip and returns false. */
export function openView<Name extends EEvent>(name: Name, ...rest: BodyArguments<Name>): boolean;
export function openView(name: EEvent, body?: unknown): boolean {
  const isBuilt = R.router.m_pObserverMap.has(name);
  if (isBuilt) R.notifyView(name, body);
  else showUnbuiltTip();
  return isBuilt;
}
