import { RolePage } from './RolePage';

/** Platforms that take the players' words bring their own form; elsewhere the function that leads here is closed. */
export class RoleFBackView extends RolePage {
  override $viewName = 'RoleFBackView';
}
