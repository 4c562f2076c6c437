import '#engine/draw/pixi/bare';
import { screen } from '#engine/host/screen';
import { openWindow } from '#engine/host/window';
import { miniGame } from './miniGame';

/** The entry of the mini-game adapter, loaded after the launcher. */
screen.open = () => openWindow(miniGame()!);
