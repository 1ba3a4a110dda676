import { Point, Sprite } from '#engine';
import { ThreeRealmsInfo, ThreeRealmsOtherData, ThreeRealmsTools } from '#game';
import type { Int64 } from '#netData';
import { FOE_STEP, FortLinesStatus } from './FortLinesStatus';
import { MapRoleModel } from './MapRoleModel';
import type { RoleData } from './RoleData';
import type { Dot, Link } from './roads';
import { calculateAngle, drawLine, getDistance, spotOf, stepTexture } from './roads';

type Spot = Pick<Point, 'x' | 'y'>;

/** What decides about a team's pace. */
interface Marcher {
  readonly featureData: readonly number[];
  readonly sectID: Int64;
}

export interface March {
  /** Where it goes. */
  readonly fortId: number;
  /** The figure. */
  readonly role: MapRoleModel;
  readonly allLines: readonly Dot[];
  readonly radians: number;
  /** Ms. */
  readonly moveTime: number;
  readonly roleData: RoleData;
}

const SPACING = 50;

/** Who marches, above the forts of the map. */
export class Marches {
  constructor(private readonly _layer: Sprite) {}

  begin(roleData: RoleData, from: Spot): March | null {
    this.remove(roleData.onlyId);
    const box = new Sprite();
    box.name = roleData.onlyId;
    const path = box.addChild(new Sprite());
    const figure = box.addChild(new MapRoleModel(roleData, path));
    this._layer.addChild(box);
    Object.assign(figure, { x: from.x, y: from.y });
    return this._lead(roleData, figure);
  }

  /** From where it is, at its new pace; null when it doesn't march. */
  hurry(roleData: RoleData): March | null {
    const figure = this._layer.getChildByName(roleData.onlyId)?.children.find((child) => child instanceof MapRoleModel);
    return figure ? this._lead(roleData, figure) : null;
  }

  remove(onlyId: string): void {
    this._layer.getChildByName(onlyId)?.destroy();
  }
  clear(): void {
    for (const march of [...this._layer.children]) march.destroy();
  }

  private _lead(roleData: RoleData, figure: MapRoleModel): March | null {
    const row = ThreeRealmsInfo.getFortTplById(roleData.fortId);
    if (!row) return null;
    const from = new Point(figure.x, figure.y);
    const to = spotOf(row.fortPos);
    figure.stopMoving();
    figure.clearPoint();
    figure.face(to.x > from.x);
    const radians = calculateAngle(from, to);
    const link: Link = { from, to, texture: this.getTextureByClanID(roleData.sectID) };
    figure.graphicsLine.graphics.clear();
    drawLine(figure.graphicsLine.graphics, [link], true, SPACING, radians);
    const moveTime = getMoveTime(from, to, roleData.data);
    return { fortId: roleData.fortId, role: figure, allLines: link.dots ?? [], radians, moveTime, roleData };
  }

  getTextureByClanID(sectID: Int64) {
    const isOwn = Number(sectID) === ThreeRealmsInfo.clanID;
    return stepTexture(isOwn ? FortLinesStatus.getFortLineResByStatus(FortLinesStatus.OWN) : FOE_STEP);
  }
}

/** Ms that a team needs from one point of the map to another. */
export function getMoveTime(from: Spot, to: Spot, { featureData, sectID }: Marcher): number {
  const { race: tpl } = ThreeRealmsOtherData;
  if (!tpl) return 0;
  const speed = ThreeRealmsTools.affectViewBySeasonId('moveSpeedValue', { tpl, featureData, sectID });
  return speed ? (getDistance(from, to) / speed) * 1000 : 0;
}
