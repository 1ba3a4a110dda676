import { randomBelow } from './oneOf';

export interface Place {
  readonly x: number;
  readonly y: number;
}

/** Where each of the eight directions ends, clockwise, and the angle that stands for it. */
const SECTORS = [
  [-165, 6, 180],
  [-105, 7, -135],
  [-75, 0, -90],
  [-15, 1, -45],
  [15, 2, 0],
  [75, 3, 45],
  [105, 4, 90],
  [165, 5, 135],
  [180, 6, 180],
] as const;

const sectorOf = (angle: number) => SECTORS.find(([end]) => angle <= end) ?? SECTORS[0];

/** Angles are degrees from the right, clockwise, above -180 up to 180. Directions are 0, up, to 7, clockwise. */
export class MyMath {
  static getRandomInt(min: number, max: number): number {
    return min + randomBelow(max - min + 1);
  }

  static getRadianByTwoPoint(p1: Place, p2: Place): number {
    return Math.atan2(p2.y - p1.y, p2.x - p1.x);
  }

  static getAngleByTwoPoint(p1: Place, p2: Place): number {
    return (MyMath.getRadianByTwoPoint(p1, p2) * 180) / Math.PI;
  }

  static getDistanceByTwoPoint(p1: Place, p2: Place): number {
    return Math.hypot(p2.x - p1.x, p2.y - p1.y);
  }

  static getDirByAngle(angle: number): number {
    return sectorOf(angle)[1];
  }

  /** The angle of the direction that this one lies in. */
  static getSimilarAngleByAngle(angle: number): number {
    return sectorOf(angle)[2];
  }

  static getDirByTwoPoint(p1: Place, p2: Place): number {
    return MyMath.getDirByAngle(MyMath.getAngleByTwoPoint(p1, p2));
  }

  static getSimilarAngleByTwoPoint(p1: Place, p2: Place): number {
    return MyMath.getSimilarAngleByAngle(MyMath.getAngleByTwoPoint(p1, p2));
  }
}
