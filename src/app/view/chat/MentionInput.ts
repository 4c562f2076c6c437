import type { TextInput } from '#engine';

/** Tracks which players the text of an input mentions. */
export class MentionInput {
  /** Nicks by role id. */
  private readonly nameInfo = new Map<number, string>();
  private oldText = '';

  constructor(private readonly input: TextInput) {
    input.on('input', this, this.onEdit);
  }

  get rids(): number[] {
    return [...this.nameInfo].filter(([, nick]) => this.input.text.includes(`@${nick}`)).map(([rid]) => rid);
  }

  /** False, and nothing changes, when the text would exceed the input's limit. */
  append(words: string): boolean {
    const text = this.input.text + words;
    if (text.length > this.input.maxChars) return false;
    this.setText(text);
    return true;
  }

  mention(rid: number, nick: string): void {
    if (!this.input.text) this.nameInfo.clear();
    if (this.append(`@${nick} `)) this.nameInfo.set(rid, nick);
  }

  /** The names are kept until the next edit or mention: a line that can't be sent comes back. */
  clear(): void {
    this.setText('');
  }

  private setText(text: string): void {
    this.input.text = this.oldText = text;
  }

  /** Deleting the blank after a mention at the end deletes the whole mention. A name typed by hand mentions nobody. */
  private onEdit(): void {
    let { text } = this.input;
    const last = [...this.nameInfo.values()].find(nick => text.endsWith(`@${nick}`));
    if (last !== undefined && text.length < this.oldText.length) text = text.slice(0, -last.length - 1);
    for (const [rid, nick] of this.nameInfo) if (!text.includes(`@${nick}`)) this.nameInfo.delete(rid);
    this.setText(text);
  }
}
