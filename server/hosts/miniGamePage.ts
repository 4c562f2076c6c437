import type { Field, FieldEvent } from '#engine/host/GameWindow';
import type { ToGame, ToPage, Window } from './miniGameMessages';
import { ask } from './question';

const canvas = document.querySelector('canvas')!;
const game = new Worker('package/host.js');
const post = (message: ToGame, transfer: Transferable[] = []) => game.postMessage(message, transfer);

const size = (): Window => ({
  width: canvas.clientWidth,
  height: canvas.clientHeight,
  pixelRatio: devicePixelRatio,
  top: document.querySelector('nav')!.getBoundingClientRect().bottom,
});

const forward = (event: string, what: 'down' | 'moved' | 'up') =>
  canvas.addEventListener(event, pressed => {
    const { isPrimary, offsetX, offsetY } = pressed as PointerEvent;
    if (isPrimary) post([what, offsetX, offsetY]);
  });
forward('pointerdown', 'down');
forward('pointermove', 'moved');
forward('pointerup', 'up');
canvas.addEventListener('pointercancel', () => post(['left']));
addEventListener('resize', () => post(['resized', size()]));
document.addEventListener('visibilitychange', () => post(['turned', document.hidden]));

let field: HTMLInputElement | HTMLTextAreaElement | null = null;

function closeField(): void {
  const old = field;
  field = null;
  old?.remove();
}

function openField({ text, maxChars, multiline, password }: Field): void {
  closeField();
  const made = document.createElement(multiline ? 'textarea' : 'input');
  if (password) (made as HTMLInputElement).type = 'password';
  if (maxChars) made.maxLength = maxChars;
  made.value = text;
  const typed = (event: FieldEvent) => made === field && post(['typed', made.value, event]);
  made.addEventListener('input', () => typed('input'));
  made.addEventListener('blur', () => typed('blur'));
  made.addEventListener('keydown', event => {
    const { key, isComposing } = event as KeyboardEvent;
    if (key !== 'Enter' || isComposing || multiline) return;
    typed('enter');
    // The "done" key also closes a phone's keyboard.
    made.blur();
  });
  field = made;
  document.body.append(made);
  made.focus();
}

function showLoading(text: string | null): void {
  const sign = document.querySelector('output')!;
  sign.textContent = text;
  sign.hidden = text === null;
}

game.onmessage = async ({ data }: MessageEvent<ToPage>) => {
  const [what, first, second, third] = data;
  if (what === 'ask') post(['answer', first, await ask(second, third)]);
  else if (what === 'loading') showLoading(first);
  else if (what === 'openField') openField(first);
  else if (what === 'closeField') closeField();
  else if (what === 'restart') location.reload();
  else if (second === null) localStorage.removeItem(first);
  else localStorage.setItem(first, second);
};

const screen = canvas.transferControlToOffscreen();
const query = Object.fromEntries(new URLSearchParams(location.search));
post(['start', { canvas: screen, ...size(), stored: Object.entries(localStorage), query }], [screen]);
