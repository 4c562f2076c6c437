export type { Point3 } from './three/angles';
export { Camera3D } from './three/Camera3D';
export { Node3D } from './three/Node3D';
export { Scene3D } from './three/Scene3D';
