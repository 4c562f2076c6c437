import { expect, test, vi } from 'vitest';
import { Stage, TextInput, typeWith } from '#engine';
import { FieldKeyboard } from './FieldKeyboard';

test("text typed into the host's field appears in the input at once", () => {
  let type!: (text: string, isDone: boolean) => void;
  const openField = vi.fn((_, typed: typeof type) => {
    type = typed;
  });
  const closeField = vi.fn();
  typeWith(new FieldKeyboard({ openField, closeField }));
  const input = new Stage().addChild(Object.assign(new TextInput('old'), { digitsOnly: true, maxChars: 4 }));
  const heard: string[] = [];
  for (const event of ['input', 'enter', 'blur']) input.on(event, null, () => heard.push(event));

  input.focus();
  expect(openField.mock.calls[0][0]).toMatchObject({ text: 'old', digitsOnly: true, maxChars: 4 });
  type('12a345', false);
  expect([input.text, heard]).toEqual(['1234', ['input']]);
  type('7', true);
  expect([input.text, heard.slice(1), input.focused]).toEqual(['7', ['input', 'enter', 'blur'], false]);
  expect(closeField).toHaveBeenCalledOnce();
});
