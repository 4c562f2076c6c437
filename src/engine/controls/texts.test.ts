import { beforeEach, expect, test, vi } from 'vitest';
import { clock, Node, PictureCanvas, pictures, RichText, STEP, Stage, TextInput, Touch } from '#engine';
import { type LoadedPicture, Sheet } from '../load/Sheet';
import { typeWith } from '../text/keyboard';

let stage: Stage;
let touch: Touch;
const tap = (x: number, y: number) => {
  touch.down(x, y);
  touch.up(x, y);
};

/** Pending picture loads, by address. */
const coming = new Map<string, (picture: LoadedPicture) => void>();

beforeEach(() => {
  stage = new Stage();
  touch = new Touch(stage);
  vi.spyOn(pictures, 'load').mockImplementation((address, _owner, done) => void coming.set(address, done));
});

function arrive(address: string, width: number, height: number): LoadedPicture {
  const surface = { width, height, image: null, upload: async () => {}, texture: () => null, destroy: () => {} };
  const picture = new Sheet(address, surface, 1).add(address).pictures.get(address)!;
  coming.get(address)!(picture);
  return picture;
}

test('rich text measures words, bold text and pictures, also those that load late', () => {
  const text = new RichText("一二<img src='a.png' width='50' height='60'></img><span color='#ff0000'>三</span>");
  text.fontSize = 20;
  expect([text.contentWidth, text.contentHeight]).toEqual([110, 60]);
  text.width = 100;
  expect([text.contentWidth, text.height]).toEqual([90, 84]);

  text.content = "<img src='face.png'></img>一";
  expect(text.contentWidth).toBe(40);
  const face = arrive('face.png', 30, 30);
  expect([text.contentWidth, text.contentHeight, face.count]).toEqual([50, 30, 1]);
  text.content = '';
  expect([text.contentWidth, face.count]).toEqual([0, 0]);
});

test('a tap on a link reports it before the row hears the tap; beside it only the row hears', () => {
  const events: string[] = [];
  const row = stage.addChild(new Node().resize(750, 100));
  row.on('click', events, () => events.push('row'));
  const text = row.addChild(new RichText("一二<span href='hero'>三</span>四五六<span href='far'>七</span>"));
  text.fontSize = 20;
  text.on('link', events, (link: string) => events.push(link));
  tap(50, 10);
  tap(90, 10);
  expect(events).toEqual(['hero', 'row', 'row']);
});

test('a finger that trembles follows the link that it has pressed', () => {
  const text = stage.addChild(new RichText("<span href='upper'>一</span><br><span href='lower'>二</span>"));
  const links: string[] = [];
  text.fontSize = 20;
  text.on('link', links, (link: string) => links.push(link));
  touch.down(10, 15);
  touch.up(10, 30);
  expect(links).toEqual(['upper']);
});

test('a picture canvas fits its pictures, and clearing drops those that are still loading', () => {
  const canvas = new PictureCanvas();
  canvas.draw('1.png');
  canvas.draw('2.png', 30, 5, 10, 10);
  const first = arrive('1.png', 20, 40);
  expect([canvas.width, canvas.height, first.count]).toEqual([20, 40, 1]);
  arrive('2.png', 20, 40);
  expect([canvas.width, canvas.height]).toEqual([40, 40]);
  canvas.clear();
  expect([canvas.width, first.count]).toEqual([0, 0]);
});

test("an input reports only the player's edits, and accepts only allowed characters", () => {
  const input = stage.addChild(new TextInput()).resize(300, 50);
  const events: string[] = [];
  for (const event of ['focus', 'input', 'blur'] as const)
    input.on(event, events, () => events.push(`${event} ${input.text}`));
  input.text = '7';
  tap(10, 10);
  input.digitsOnly = true;
  input.maxChars = 3;
  input.edit('a12\n345');
  input.edit('123');
  expect(events).toEqual(['focus 7', 'input 123']);

  input.digitsOnly = false;
  input.edit('ni', true);
  input.edit('你');
  input.locked = true;
  tap(10, 10);
  expect(events.slice(2)).toEqual(['input 你', 'blur 你']);
});

test('text that is still being composed when typing ends is filtered, too', () => {
  const input = stage.addChild(Object.assign(new TextInput(), { maxChars: 3 }));
  const onInput = vi.fn();
  input.on('input', null, onInput);
  input.focus();
  input.edit('zhong', true);
  input.blur();
  expect([input.text, onInput.mock.calls.length]).toEqual(['zho', 1]);
});

test('typing ends when the input leaves the screen', () => {
  const close = vi.fn();
  typeWith({ showsText: true, open: () => {}, follow: () => {}, close });
  const window = stage.addChild(new Node());
  const input = window.addChild(new TextInput());
  input.focus();
  window.visible = false;
  clock.tick(STEP);
  expect([input.focused, close.mock.calls.length]).toEqual([false, 1]);
  window.visible = true;
  input.focus();
  window.removeSelf();
  expect([input.focused, close.mock.calls.length]).toEqual([false, 2]);
});
