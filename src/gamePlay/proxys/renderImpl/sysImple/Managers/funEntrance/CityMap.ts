import type { Sprite } from '#engine';
import { Ease, Point, pointer, Rectangle, stage, Tween } from '#engine';
import type { zhujiemian1UI } from '#views';
import { partsOf } from './partsOf';

/** What the banner above and the chat below leave free of the map, and where its last sign ends. */
const HEAD = 0;
const FOOT = 236;
const MAP_END = 1110;
/** The size of its picture. */
const SKY = { width: 2000, height: 1334 };
/** A press that moves further scrolls, and opens nothing. */
const TAP = 8;

/** The city as a place: the player pulls it along, and what is nearer moves faster. */
export class CityMap {
  /** How fast the layers follow, the sky last. */
  private readonly _offSetScale: Readonly<Record<number, number>> = { 1: 0.7, 2: 0.85, 3: 1.2, 4: 0.3, 5: 0.4 };
  private readonly _sysMapDragRect = new Rectangle();
  private readonly _transPos = new Point();
  private readonly _press = new Point();

  constructor(private readonly _ui: zhujiemian1UI) {
    const { boxSysMap, imgSysMap } = _ui;
    boxSysMap.on('mousedown', this, this._grip);
    imgSysMap.on('dragmove', this, this._pulled);
    imgSysMap.on('dragend', this, this.onMapMoved);
    boxSysMap.on('resize', this, this.fit);
    this.fit();
  }

  /** After a change of the screen's height. */
  fit(): void {
    const { boxSysMap, imgSysMap, imgScrollBg3 } = this._ui;
    // The sun stays round.
    imgScrollBg3.width = (SKY.width * boxSysMap.height) / SKY.height;
    const rect = this._sysMapDragRect;
    rect.x = boxSysMap.width - imgSysMap.width;
    rect.width = -rect.x;
    const room = boxSysMap.height - FOOT - MAP_END;
    // On a tall screen it stands in the middle.
    rect.y = room < HEAD ? room : (HEAD + room) / 2;
    rect.height = Math.max(0, HEAD - room);
    imgSysMap.x = clamp(imgSysMap.x, rect.x, 0);
    imgSysMap.y = rect.bottom;
    this.onMapMoving();
    this.onMapMoved();
  }

  /** Scrolls until the building stands in the middle. */
  checkTween2Sys(sysOper: Sprite): void {
    stage.emit('dragstart');
    const { boxSysMap, imgSysMap } = this._ui;
    const rect = this._sysMapDragRect;
    const { x, y } = sysOper.localToLocal(sysOper.width / 2, 0, imgSysMap, this._transPos);
    const goal = {
      x: clamp(boxSysMap.width / 2 - x, rect.x, 0),
      y: clamp(boxSysMap.height / 2 - y, rect.y, rect.bottom),
    };
    imgSysMap.stopDrag();
    Tween.to(imgSysMap, goal, 1000, {
      ease: Ease.cubicInOut,
      coverBefore: true,
      update: () => this.onMapMoving(),
      complete: () => this.onMapMoved(),
    });
  }

  onMapMoving(): void {
    const { x } = this._ui.imgSysMap;
    this._layers.forEach((layer, i) => {
      layer.x = x * this._offSetScale[i + 1];
    });
    this._showNames();
  }

  onMapMoved(): void {
    for (const layer of [this._ui.imgSysMap, ...this._layers]) layer.x = Math.round(layer.x);
  }

  /** Names that the edge would cut off wait until there is room for them. */
  private _showNames(): void {
    const { boxSysMap, imgSysMap } = this._ui;
    for (const { content, lock } of imgSysMap.children.map(partsOf))
      for (const name of [content, lock?.nodes.words]) {
        if (!name) continue;
        const from = name.localToLocal(0, 0, boxSysMap).x;
        name.alpha = from >= 0 && from + name.width <= boxSysMap.width ? 1 : 0;
      }
  }

  private get _layers(): readonly Sprite[] {
    const { boxScroll1, boxScroll2, boxScroll3, boxScroll4, imgScrollBg3 } = this._ui;
    return [boxScroll1, boxScroll2, boxScroll3, boxScroll4, imgScrollBg3];
  }

  private _grip(): void {
    const { imgSysMap } = this._ui;
    Tween.clearAll(imgSysMap);
    this._press.set(pointer.x, pointer.y);
    imgSysMap.startDrag({ area: this._sysMapDragRect, inertia: true, elasticDistance: 80, elasticTime: 300 });
  }

  private _pulled(): void {
    this.onMapMoving();
    const { x, y } = this._press;
    if (pointer.pressed && Math.hypot(pointer.x - x, pointer.y - y) > TAP) pointer.cancelClick();
  }
}

const clamp = (value: number, min: number, max: number): number => Math.max(min, Math.min(max, value));
