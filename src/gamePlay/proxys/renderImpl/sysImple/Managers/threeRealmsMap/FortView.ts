import { Point, Sprite, timer } from '#engine';
import { TeamStatus, ThreeRealmsTools } from '#game';
import type { FortBox } from './FortBox';
import type { Side } from './FortData';
import type { FortEvents, FortManager } from './FortManager';
import { MapRoleModel } from './MapRoleModel';
import type { March } from './Marches';

/** Places of the left side; the right one mirrors them. */
const SLOTS = [
  ...([
    [-50, -50],
    [-100, -100],
    [-100, -50],
    [-100, 0],
    [-150, -125],
  ] as const),
  ...([
    [-150, -75],
    [-150, -25],
    [-150, 25],
    [-200, -100],
    [-200, 0],
  ] as const),
];
const State = { NONE: 0, CIRCLE: 1, BEZIER: 2, LINE: 3 } as const;
const states: Readonly<Record<number, number>> = {
  [TeamStatus.TS_FIGHTING]: State.BEZIER,
  [TeamStatus.TS_READY_FIGHT]: State.BEZIER,
  [TeamStatus.TS_OCCUPYING]: State.LINE,
  [TeamStatus.TS_MAINTAINING]: State.LINE,
};
const RED = '#ff0000';
const GREEN = '#00ff00';
const STROKE = 2;
const ARRIVES = 50;

/** The teams at a fort, and what goes on there: they circle it, fight, or work on its walls. */
export class FortView {
  private _angle = 0;
  private _step = 0;
  private _controlOffset = 0;
  private _currentState = -1;
  private readonly _radius = 100;
  private readonly _boxes = { left: new Sprite(), right: new Sprite() };
  private readonly _aniBoxes = { left: new Sprite(), right: new Sprite() };

  constructor(
    private readonly _fortId: number,
    private readonly _ui: FortBox,
    private readonly _manager: FortManager,
  ) {
    const { _aniBoxes, _boxes } = this;
    for (const box of [_boxes.left, _boxes.right, _aniBoxes.left, _aniBoxes.right]) {
      box.mouseEnabled = false;
      // Whoever circles the fort leaves its name in sight.
      _ui.addChildAt(box, _ui.children.indexOf(_ui.nodes.bg2));
      box.x = this._centerX;
      box.y = this._centerY;
    }
    const own =
      <K extends keyof FortEvents>(handle: (event: FortEvents[K][0]) => void) =>
      (event: FortEvents[K][0]): void => {
        if (event.fortId === this._fortId) handle.call(this, event);
      };
    _manager.on('roleUpdate', this, own<'roleUpdate'>(this.onRoleAdd));
    _manager.on('roleRemove', this, own<'roleRemove'>(this.onRoleRemove));
    _manager.on('fortStateUpdate', this, own<'fortStateUpdate'>(this.onFortStateUpdate));
    _manager.on('roleMoving', this, own<'roleMoving'>(this.onRoleMoving));
    _manager.on('roleMovingSpeedChange', this, own<'roleMovingSpeedChange'>(this.onRoleMoving));
    _manager.on(
      'fortContainerUpdate',
      this,
      own<'fortContainerUpdate'>(({ side }) => this.arrangeRoles(side)),
    );
    _manager.on(
      'fortViewUpdate',
      this,
      own<'fortViewUpdate'>(({ data }) => (_ui.dataSource = data)),
    );
    _manager.on(
      'fortRoleUpdate',
      this,
      own<'fortRoleUpdate'>(() => _ui.refreshListTeam()),
    );
  }

  get leftBox(): Sprite {
    return this._boxes.left;
  }
  get rightBox(): Sprite {
    return this._boxes.right;
  }
  get leftAniBox(): Sprite {
    return this._aniBoxes.left;
  }
  get rightAniBox(): Sprite {
    return this._aniBoxes.right;
  }
  private get _centerX(): number {
    return this._ui.width / 2;
  }
  private get _centerY(): number {
    return this._ui.height / 2;
  }

  figures(side: Side): MapRoleModel[] {
    return this._boxes[side].children.filter((child) => child instanceof MapRoleModel);
  }
  figureAt(side: Side, onlyId: string): MapRoleModel | null {
    return this.figures(side).find((figure) => figure.onlyId === onlyId) ?? null;
  }
  countAt(side: Side): number {
    return this._boxes[side].children.length;
  }

  /** Of the first who still stands. */
  getFirstRoleStatus(): number {
    const figures = [...this.figures('left'), ...this.figures('right')];
    return figures.find(({ status }) => status !== TeamStatus.TS_DEAD)?.status ?? 0;
  }

  // --- What the model tells
  onRoleAdd({ role, side, state }: FortEvents['roleUpdate'][0]): void {
    ThreeRealmsTools.logErrorByTpl(role, 'logErrorByTpl_onRoleAdd');
    const figure = this._boxes[side].addChild(new MapRoleModel(role));
    this.arrangeRoles(side);
    figure.face(side === 'left');
    figure.direction = Math.random() < 0.5 ? -1 : 1;
    this._controlOffset = figure.controlOffset;
    this._showState(state);
  }

  onRoleRemove({ mapRoleModel, role, side }: FortEvents['roleRemove'][0]): void {
    ThreeRealmsTools.logErrorByTpl(role, 'logErrorByTpl_onRoleRemove');
    if (role.status !== TeamStatus.TS_DEAD || !mapRoleModel) return;
    mapRoleModel.stopFloating();
    mapRoleModel.removeSelf();
    const fallen = this._aniBoxes[side].addChild(new MapRoleModel(role));
    Object.assign(fallen, { x: side === 'left' ? -50 : 50, y: -50 });
    fallen.face(side === 'left');
    fallen.simulateDieAnimation();
    this._showState(this.getFirstRoleStatus());
  }

  onFortStateUpdate({ side, state }: FortEvents['fortStateUpdate'][0]): void {
    ThreeRealmsTools.logErrorByTpl(side, 'logErrorByTpl_onFortStateUpdate');
    this.arrangeRoles(side);
    this._showState(state);
  }

  /** Who comes while others fight doesn't end that. */
  private _showState(status: number): void {
    const { TS_FIGHTING } = TeamStatus;
    const fights = [...this.figures('left'), ...this.figures('right')].some((figure) => figure.status === TS_FIGHTING);
    this.switchFortState(fights ? TS_FIGHTING : status);
  }

  onRoleMoving({ allLines, moveTime, radians, role }: March): void {
    const goal = this._ui.localToLocal(this._centerX, this._centerY, role.parent!, new Point());
    role.moveAlong(goal, Math.max(ARRIVES, moveTime), allLines, radians);
  }

  /** Each figure on its place; those beyond the last stay where they are. */
  arrangeRoles(side: Side, floats = true): void {
    for (const [i, figure] of this.figures(side).entries()) {
      const slot = SLOTS[i];
      if (!slot) continue;
      if (floats) figure.stopFloating();
      Object.assign(figure, { x: side === 'left' ? slot[0] : -slot[0], y: slot[1] });
      if (floats) figure.startFloating();
    }
  }

  // --- What goes on
  getFortStateByRoleState(status: number): number {
    return states[status] ?? State.CIRCLE;
  }

  switchFortState(status: number): void {
    const state = this.getFortStateByRoleState(status);
    if (status === TeamStatus.TS_DEAD || state === this._currentState) return;
    this._stop();
    this.clearGraphics();
    this.ressetPositions();
    this._currentState = state;
    const loops = {
      [State.CIRCLE]: this.circleUpdate,
      [State.BEZIER]: this.bezierUpdate,
      [State.LINE]: this.lineUpdate,
    };
    const loop = loops[state as keyof typeof loops];
    if (loop) timer.frameLoop(1, this, loop);
  }

  ressetPositions(): void {
    this._angle = this._step = 0;
    for (const side of ['left', 'right'] as const) {
      this._boxes[side].x = this._centerX + (side === 'left' ? -50 : 50);
      this._boxes[side].y = this._centerY;
      this.arrangeRoles(side);
    }
  }

  clearGraphics(): void {
    for (const figure of [...this.figures('left'), ...this.figures('right')]) {
      figure.clearPoint();
      figure.showName(false);
    }
  }

  circleUpdate(): void {
    this._angle += 0.01;
    const { _angle, _radius, leftBox } = this;
    const x = this._centerX + _radius * Math.cos(_angle);
    leftBox.x = x - leftBox.width / 2 + 50;
    leftBox.y = this._centerY + _radius * Math.sin(_angle) - leftBox.height / 2 + 50;
    for (const figure of this.figures('left')) {
      figure.face(x <= this._centerX);
      figure.showName(false);
    }
  }

  bezierUpdate(): void {
    const left = this.figures('left');
    const right = this.figures('right');
    const high = [150, -50] as const;
    const low = [50, 0] as const;
    for (const [figures, sign, others] of [
      [left, 1, right],
      [right, -1, left],
    ] as const)
      for (const [i, figure] of figures.entries()) {
        const [x, y] = others.length ? high : low;
        figure.face(sign > 0);
        figure.showName(i === 0);
        this.animateBezier(0, 0, sign * x - figure.x, y - figure.y, figure);
      }
    this._step += this._step < 0.3 || this._step > 0.7 ? 0.02 : 0.03;
    if (this._step <= 1) return;
    this._step = 0;
    for (const figure of left) {
      figure.direction = Math.random() < 0.5 ? -1 : 1;
      this._controlOffset = figure.controlOffset;
    }
  }

  /** The stroke grows from the figure to its end. */
  animateBezier(x: number, y: number, endX: number, endY: number, figure: MapRoleModel, colour = RED): void {
    const control = {
      x: (x + endX) / 2 + this._controlOffset,
      y: (Math.min(y, endY) - 100) * figure.direction + this._controlOffset,
    };
    const points: Point[] = [];
    for (let t = 0; t <= this._step; t += 0.02) {
      const a = (1 - t) ** 2;
      const b = 2 * (1 - t) * t;
      const c = t ** 2;
      points.push(new Point(a * x + b * control.x + c * endX, a * y + b * control.y + c * endY));
    }
    this._stroke(figure, points, colour);
  }

  lineUpdate(): void {
    for (const [i, figure] of this._workers.entries()) {
      const sign = figure.parent === this.leftBox ? 1 : -1;
      figure.face(sign > 0);
      figure.showName(i === 0);
      this.animateLine(sign * 50 - figure.x, -figure.y, figure, sign > 0 ? GREEN : RED);
    }
    this._step += 0.03;
    if (this._step > 1) this._step = 0;
  }

  /** Defenders mend the walls; without any, attackers break them. */
  private get _workers(): MapRoleModel[] {
    const left = this.figures('left');
    return left.length ? left : this.figures('right');
  }

  animateLine(endX: number, endY: number, figure: MapRoleModel, colour: string): void {
    this._stroke(figure, [new Point(0, 0), new Point(endX * this._step, endY * this._step)], colour);
  }

  private _stroke({ point }: MapRoleModel, points: readonly Point[], colour: string): void {
    point.visible = true;
    point.graphics.clear();
    if (points.length > 1) point.graphics.strokeLine(points, colour, STROKE);
  }

  private _stop(): void {
    for (const loop of [this.circleUpdate, this.bezierUpdate, this.lineUpdate]) timer.clear(this, loop);
  }

  // --- The end
  empty(): void {
    for (const box of [...Object.values(this._boxes), ...Object.values(this._aniBoxes)])
      for (const figure of [...box.children]) figure.destroy();
  }

  clear(): void {
    this._stop();
    for (const box of [...Object.values(this._boxes), ...Object.values(this._aniBoxes)]) box.destroy();
    this._angle = this._step = this._controlOffset = this._currentState = 0;
    for (const name of eventNames) this._manager.off(name, this);
  }
}

const eventNames = [
  ...(['roleUpdate', 'roleRemove', 'fortStateUpdate', 'roleMoving', 'roleMovingSpeedChange'] as const),
  ...(['fortContainerUpdate', 'fortViewUpdate', 'fortRoleUpdate'] as const),
];
