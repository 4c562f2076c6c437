import arenaCell from '../../jjc/formation/JJCBattleSetItem';

export default { ...arenaCell, type: 'app/view/battleSet/multiplex/MultiplexBattleSetItem' };
