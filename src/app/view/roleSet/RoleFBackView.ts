import { RolePage } from './RolePage';

/** The feedback page. Its function is closed unless the platform supplies a form. */
export class RoleFBackView extends RolePage {
  override $viewName = 'RoleFBackView';
}
