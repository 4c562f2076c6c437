import { skeleton } from './skeleton';

/** A spark that runs along the plate of a seven-star task. */
const plateShine = () =>
  skeleton(
    {
      add_glow: { picture: 'glow', colour: '#ffd24a', scale: 0.8 },
      add_spark: { picture: 'spark', colour: '#ffffff', on: 'add_glow', scale: 1.6 },
    },
    {
      '1': {
        length: 2000,
        moves: {
          add_glow: { x: '0 -100, 1400 100 sine.inOut', alpha: '0 0, 300 1, 1100 1, 1400 0' },
          add_spark: { turn: '0 0, 1400 180', alpha: '0 0, 300 1, 1100 1, 1400 0' },
        },
      },
    },
  );

export default { 'XuanShang/XuanShang': plateShine };
