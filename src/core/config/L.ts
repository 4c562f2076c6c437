import { ELoginDotType } from '#client/net/DotPlatformUtils';
import { Archive, type Entry } from './Archive';
import { bare } from './C';
import { stringFormat } from './stringFormat';

type Id = string | number;
type Texts = Record<Id, string | undefined>;

/** The game's texts by id. A missing text shows its id, so that it is noticed. */
export class L extends Archive {
  static readonly ins = new L();
  static readonly KEY_LAN = 'LanguageCfg';

  protected readonly file = 'language';
  protected readonly loaded = [ELoginDotType.Dot1530, ELoginDotType.Dot13030] as const;
  protected readonly read = [ELoginDotType.Dot1540, ELoginDotType.Dot13040] as const;
  private readonly m_pLan = bare<Record<string, Texts | undefined>>();

  static getLan(id: Id): string {
    return L.ins.find(id) || missing(id);
  }

  /** A text with its placeholders filled in order. */
  static getLanFM(id: Id, ...values: (string | number)[]): string {
    const text = L.ins.find(id);
    return text ? stringFormat(text, ...values) : missing(id);
  }

  /** All texts by id; nothing before the first archive. */
  getObject(): Texts | undefined {
    return this.m_pLan[L.KEY_LAN];
  }

  protected parse({ name, data }: Entry): void {
    const texts = bare<Texts>();
    this.m_pLan[name] = texts;
    for (const [id, text] of data) texts[id as Id] = text as string;
  }

  private find(id: Id): string | undefined {
    return this.getObject()?.[id];
  }
}

const missing = (id: Id): string => `##${id} Not Exist##`;
