import { Stage } from '#engine';
import { writeSchema } from '#formats/schema';
import { checkLetters } from '../../art/bake/fonts';
import { drawAllSvg } from '../../art/make';
import { GROUND_PICTURES } from '../../art/models/groundPicture';
import { bossDrawings } from '../../art/pictures/heroes';
import { checkSession } from './session';
// Loading the features checks them: a request answered twice or a store name used twice throws.
import '../../server/game/features';
import { UserError } from '#formats/UserError';
import { makeLanguageArchive, makeTableArchive, tables, texts } from '../../server/tables';
import { useComponents } from '../look/game';
import { usePlainClasses } from '../look/plain';
import type { MadeScreens } from '../screens';
import { checkDefaultExports } from './defaults';
import { checkLayout } from './layout';
import { checkNames } from './names';
import { checkOpened } from './opened';
import { checkCodePictures, checkTablePictures } from './pictures';
import { say } from './problem';
import { readSources, withoutComments } from './sources';
import { checkButtons, checkOpeners } from './taps';
import { checkTextIds } from './textIds';

export async function checkAll({ screens, kinds }: MadeScreens): Promise<void> {
  // Throws for a fault in the description of a message.
  writeSchema();
  useComponents(new Stage(), makeTableArchive(), makeLanguageArchive());
  usePlainClasses(Object.fromEntries(screens.map(({ address, scene }) => [address, scene])));
  const known = { kinds, pictures: drawnPictures(), texts: new Set(texts.keys()) };
  const client = readSources('src/app', 'src/core').map(withoutComments);
  const goods = new Set([...tables.HeroCfg.keys(), ...tables.PropCfg.keys()]);
  const problems = [
    ...checkNames(screens, known),
    ...checkOpened(screens, client),
    ...checkTextIds(client, known.texts, goods),
    ...checkCodePictures(client, known.pictures),
    ...checkTablePictures(tables, known.pictures),
    ...checkButtons(tables.MainUiBtnTempalte.values(), client),
    ...checkOpeners(client),
    ...checkSession(readSources('src/app/model', 'src/app/controllers'), readSources('src/app/session')),
    ...checkDefaultExports(readSources('server/game/features', 'server/tables', 'src/formats/messages')),
    ...screens.flatMap(checkLayout),
  ];
  if (problems.length) throw new UserError([...problems.map(say), `${problems.length} faults`].join('\n'));
}

/** The addresses of all pictures, without drawing them. */
function drawnPictures(): Set<string> {
  const { atlases, loose } = drawAllSvg();
  checkLetters();
  const packed = atlases.flatMap(([atlas, sprites]) => Object.keys(sprites).map(name => `pack/${atlas}/${name}.png`));
  const others = [...loose, ...Object.values(GROUND_PICTURES), ...bossDrawings().flatMap(({ files }) => files)];
  return new Set([...packed, ...others.map(({ address }) => address)]);
}
