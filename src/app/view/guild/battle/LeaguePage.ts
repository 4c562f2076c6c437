import type { GuildTabInfo } from '#app/components/base/TabInfo';
import { AView } from '#core/base/AView';

/** A page that the tabs of all leagues share. It asks for each league once, and draws only the chosen one. */
export abstract class LeaguePage<Answer> extends AView {
  private readonly replies = new Map<number, Answer>();

  protected abstract request(league: number): void;
  /** Without a reply it empties the page. */
  protected abstract draw(reply?: Answer): void;

  private get league(): number {
    return leagueOf(this);
  }

  override onTabSelect(): void {
    const { league } = this;
    this.draw(this.replies.get(league));
    if (!this.replies.has(league)) this.request(league);
  }

  protected receive(league: number, reply: Answer): void {
    this.replies.set(league, reply);
    if (league === this.league) this.draw(reply);
  }
}

/** The league of the tab that a page shows at the moment. */
export const leagueOf = (page: AView): number => (page.viewInfo as GuildTabInfo | null)?.type ?? 0;
