const SHEET = 'border: 0; border-radius: 8px; padding: 20px 24px; font: 18px sans-serif; text-align: center;';
const BUTTON = 'margin: 0 8px; padding: 8px 24px; font: inherit;';

/** Shows a dialog, where a real host would open its own screen. Resolves to whether its last button was pressed. */
export function ask(question: string, buttons: readonly string[] = ['取消', '确定']): Promise<boolean> {
  const sheet = document.createElement('dialog');
  sheet.style.cssText = SHEET;
  sheet.append(Object.assign(document.createElement('p'), { textContent: question }));
  for (const text of buttons) {
    const button = Object.assign(document.createElement('button'), { textContent: text });
    button.style.cssText = BUTTON;
    button.onclick = () => sheet.close(text);
    sheet.append(button);
  }
  document.body.append(sheet);
  sheet.showModal();
  return new Promise(answered => {
    sheet.onclose = () => {
      sheet.remove();
      answered(sheet.returnValue === buttons.at(-1));
    };
  });
}
