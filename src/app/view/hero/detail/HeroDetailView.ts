import { AView } from '#core/base/AView';
import type { ProtoDef } from '#enums/ProtoDef';
import type { Reply } from '#formats/messages';
import type { Nodes } from '#generated/nodes';

export interface HeroDetailView extends Nodes<'hero/HeroDetail'> {}

type SeenHero = Reply<ProtoDef.onSeeHeroReq_1241028>;

/** A hero that somebody has shared in the chat, or a defender of a mine. */
export class HeroDetailView extends AView<Pick<SeenHero, 'cardId' | 'level'> & Partial<SeenHero>> {
  override $viewName = 'HeroDetailView';

  protected override onCreate(): void {
    const { cardId, level, equipId: equips, epigraphId: epigraphs, ...detail } = this.data;
    this.com_info.setData({ cardId, level }, { ...detail, rid: 0, equips, epigraphs });
    this.com_info.popUp.showClose(this, this.close);
    this.height = this.com_info.height;
  }
}
