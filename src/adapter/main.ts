import '#engine/draw/pixi/bare';
import { storage } from '#engine/base/storage';
import { screen } from '#engine/host/screen';
import { openWindow } from '#engine/host/window';
import { miniGame } from './miniGame';

/** The entry of the mini-game adapter, loaded after the launcher, and before the host logs in. */
storage.store = miniGame()!.store;
screen.open = () => openWindow(miniGame()!);
