import { skeleton } from './skeleton';

/** Idle animation of the shopkeeper. */
const keeper = () =>
  skeleton(
    { body: { picture: 'pack/shop/keeper.png', anchor: [0.5, 0.9] } },
    {
      '1': {
        length: 4000,
        moves: {
          body: {
            y: '0 0, 1000 -4 sine.inOut, 2000 0 sine.inOut, 3000 -4 sine.inOut, 4000 0 sine.inOut',
            turn: '0 -1.5, 2000 1.5 sine.inOut, 4000 -1.5 sine.inOut',
          },
        },
      },
    },
  );

export default { 'ShopKeeper/ShopKeeper': keeper };
