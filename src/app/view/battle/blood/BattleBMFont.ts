import { ABMFont } from '#app/components/base/ABMFont';
import { PathMgr } from '#core/utils/PathMgr';

/** The numbers of battles: all their fonts lie in one atlas, which is loaded with the battle. */
export class BattleBMFont extends ABMFont {
  static readonly atlas = PathMgr.getAtlas('battlenum');
  override rowSpace = -4;

  protected override atlasOf(): string {
    return BattleBMFont.atlas;
  }
  protected override letterOf(letter: string, font: string): string {
    return PathMgr.getBattleNumRes(`${font}${letter}.png`);
  }
}
