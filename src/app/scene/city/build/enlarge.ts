import type { CityBuilding } from '../CityBuilding';
import { BuildBase } from './BuildBase';

/** Some buildings are shown larger than their pictures. */
export function enlarge({ node_build }: CityBuilding): void {
  node_build.setScale(1.44);
}

export class BuildLarge extends BuildBase {
  override onCreate(): void {
    enlarge(this.node);
  }
}
