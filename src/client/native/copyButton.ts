import { nativeRuntime } from '#adapter/nativeRuntime';

const ID = 'htmlBtnCopy';

/** Shares of the canvas's width and height. */
export interface Area {
  x: number;
  y: number;
  width: number;
  height: number;
}

async function writeClipboard(text: string): Promise<boolean> {
  try {
    await navigator.clipboard.writeText(text);
    return true;
  } catch {
    // Pages without HTTPS have no such clipboard, and the web views of some apps always refuse it.
  }
  const field = document.body.appendChild(document.createElement('textarea'));
  field.value = text;
  field.select();
  const isCopied = document.execCommand('copy');
  field.remove();
  return isCopied;
}

/**
 * Lays an invisible page button over the canvas: browsers write to the clipboard only inside a real click. It does
 * nothing on hosts without a page.
 */
export function showCopyButton(area: Area, text: () => string, onCopied: () => void): HTMLElement | null {
  const canvas = nativeRuntime() ? null : globalThis.document?.querySelector?.('canvas');
  if (!canvas?.parentElement) return null;
  const button = document.getElementById(ID) ?? canvas.parentElement.appendChild(document.createElement('button'));
  const { left, top, width, height } = canvas.style;
  button.id = button.className = ID;
  button.onclick = async () => text() && (await writeClipboard(text())) && onCopied();
  Object.assign(button.style, {
    display: 'inline',
    position: 'fixed',
    fontSize: '28px',
    color: '#ffffff',
    opacity: '0',
    left: `calc(${left} + ${area.x} * ${width})`,
    top: `calc(${top} + ${area.y} * ${height})`,
    width: `calc(${area.width} * ${width})`,
    height: `calc(${area.height} * ${height})`,
  });
  return button;
}

export function hideCopyButton(): void {
  const button = globalThis.document?.getElementById?.(ID);
  if (button) button.style.display = 'none';
}
