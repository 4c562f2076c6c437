import { Mesh, PlaneGeometry } from 'three';
import { Material } from './Material';
import { Node3D } from './Node3D';

/** A picture's origin is at the top, a plane's at the bottom. */
const plane = new PlaneGeometry(1, 1);
const { uv } = plane.attributes;
for (let i = 0; i < uv.count; i++) uv.setY(i, 1 - uv.getY(i));

/** A flat picture in a scene. It looks along +z; turned by -90 degrees about x it lies on the ground. */
export class Quad extends Node3D {
  readonly material = new Material('plain');

  constructor(width: number, height: number, picture = '') {
    super(new Mesh(plane));
    (this.object as Mesh).material = this.material.shader;
    this.scale = { x: width, y: height, z: 1 };
    this.material.picture = picture;
  }

  protected override onDestroy(): void {
    this.material.dispose();
  }
}
