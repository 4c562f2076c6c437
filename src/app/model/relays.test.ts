import { expect, test } from 'vitest';
import { ServiceBuilder } from '#core/net/ServiceBuilder';
import { ProtoDef } from '#enums/ProtoDef';
import { MODELS } from '../session/models';

test('each model registers the messages that it passes on', () => {
  for (const model of MODELS) model.register();
  const lost = MODELS.flatMap(model =>
    Object.keys(model.relays).filter(id => ServiceBuilder.getProtoModel(Number(id)) !== model),
  );
  expect(lost.map(id => ProtoDef[Number(id)])).toEqual([]);
});
