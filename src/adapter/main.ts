import '#engine/draw/pixi/bare';
import { screen } from '#engine/host/screen';
import { openWindow } from '#engine/host/window';
import { miniGame } from './miniGame';

/** What only mini-game hosts need. It follows the launcher. */
screen.open = () => openWindow(miniGame()!);
