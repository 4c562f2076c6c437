import { afterEach, expect, test, vi } from 'vitest';
import { Stage, TextInput, typeWith } from '#engine';
import type { FieldEvent } from '../host/GameWindow';
import { FieldKeyboard } from './FieldKeyboard';

afterEach(() => TextInput.current?.blur());

/** A focused input, with a host whose field the test types into. */
function openInput() {
  let type!: (text: string, event: FieldEvent) => void;
  const openField = vi.fn((_, typed: typeof type) => {
    type = typed;
  });
  const closeField = vi.fn();
  typeWith(new FieldKeyboard({ openField, closeField }));
  const stage = new Stage();
  const input = stage.addChild(Object.assign(new TextInput('old'), { digitsOnly: true, maxChars: 4 }));
  const inputEvents: string[] = [];
  for (const event of ['input', 'enter', 'blur'] as const) input.on(event, null, () => inputEvents.push(event));
  input.focus();
  return { stage, input, inputEvents, type, openField, closeField };
}

test("text typed into the host's field appears in the input at once", () => {
  const { input, inputEvents, type, openField } = openInput();
  expect(openField.mock.calls[0][0]).toMatchObject({ text: 'old', digitsOnly: true, maxChars: 4 });
  type('12a345', 'input');
  expect([input.text, input.focused, inputEvents]).toEqual(['1234', true, ['input']]);
});

test.each([
  ['enter', ['input', 'enter', 'blur']],
  // Somebody who closes the keyboard does not want to send the text yet.
  ['blur', ['input', 'blur']],
] as const)('%s takes over the text and closes the field', (event, events) => {
  const { input, inputEvents, type, closeField } = openInput();
  type('7', event);
  expect([input.text, input.focused, inputEvents]).toEqual(['7', false, events]);
  expect(closeField).toHaveBeenCalledOnce();
});

test('a line that is sent does not come back when the host reports that its field has closed', () => {
  const { input, inputEvents, type } = openInput();
  input.on('enter', null, () => {
    input.text = '';
  });
  type('7', 'enter');
  type('7', 'blur');
  expect([input.text, inputEvents]).toEqual(['', ['input', 'enter', 'blur']]);
});

test('a tap on another input ends the typing in the first one, which can be focused again', () => {
  const { stage, input, inputEvents, openField } = openInput();
  stage.addChild(new TextInput()).focus();
  expect(inputEvents).toEqual(['blur']);
  input.focus();
  expect([input.focused, openField.mock.calls.length]).toEqual([true, 3]);
});
