const SHEET = 'border: 0; border-radius: 8px; padding: 20px 24px; font: 18px sans-serif; text-align: center;';
const BUTTON = 'margin: 0 8px; padding: 8px 24px; font: inherit;';

/** Shows a yes/no dialog, where a real host would open its own screen. */
export function ask(question: string): Promise<boolean> {
  const sheet = document.createElement('dialog');
  sheet.style.cssText = SHEET;
  sheet.append(Object.assign(document.createElement('p'), { textContent: question }));
  for (const text of ['取消', '确定']) {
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
      answered(sheet.returnValue === '确定');
    };
  });
}
