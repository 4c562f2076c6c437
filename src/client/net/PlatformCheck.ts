import { ClientEnum, GameConst } from '../GameConst';

export const PlatformCheck = {
  /** Inside the WeChat mini-game host, the only one that shows video advertisements. */
  isWx: (): boolean => GameConst.isClient(ClientEnum.Wx),
};
