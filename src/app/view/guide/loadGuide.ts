import { PathMgr } from '#core/utils/PathMgr';
import { loadGroup } from '#engine';

/** What the guide's first words and pointers show. */
const PICTURES = [
  PathMgr.getAtlas('guide'),
  PathMgr.getDragonbone('GuideMZ'),
  PathMgr.getDragonbone('DianJi'),
  PathMgr.getUnRes('guild/guide_fro.png'),
];

/** Loads the guide's pictures. They are no part of the main screen, so only players whose guide is due wait for them. */
export function loadGuide(owner: object, isUrgent: boolean): void {
  loadGroup(PICTURES, owner, {}, isUrgent);
}
