import { frame, group, part, row, view } from '../kit';

// Heroes in space: npm run gallery -- Figures

const figure = (model: number, zoom3D = 1) => part('Figure', { width: 230, height: 400, model, zoom3D } as object);

export default view('View', [
  frame('night'),
  row({ centerX: 0, top: 100 }, [figure(1), figure(2), figure(9)]),
  group({ centerX: 0, top: 560 }, [figure(26, 1.6)]),
]);
