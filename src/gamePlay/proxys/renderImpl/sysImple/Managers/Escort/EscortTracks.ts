import type { Sprite } from '#engine';
import { Pool, timer } from '#engine';
import { MyLogicData, oneOf } from '#game';
import { EscortCell } from './EscortCell';
import { isOwn, secondsLeft } from './lootRules';
import type { EscortInfo } from './RET_ESCORTSIMPLEINFO_CUS';

/** One of two places of a track. */
export interface TrackSlot {
  readonly index: number;
  readonly id: number;
  readonly key: string;
  /** A sprite shows it. */
  isMove: boolean;
  /** The convoy as it was when it was placed, and the server second of that. */
  data: { readonly addTime: number; readonly data: EscortInfo } | null;
}

const POOL = 'EscortBox';
const TRACKS = [0, 1, 2];
/** Ms between two convoys. */
const PACE = 10_000;
/** Seconds between two on the same track. */
const GAP = 30;
/** Seconds: who is about to arrive doesn't set out any more. */
const ARRIVING = 60;

const emptySlot = (index: number, id: number): TrackSlot => ({
  index,
  id,
  key: `${index}_${id}`,
  isMove: false,
  data: null,
});

/** Convoys that cross the screen on three tracks: a picture of the road, in which each takes its turn. */
export class EscortTracks {
  /** The player has just sent a convoy: it comes first. */
  ownFirst = false;
  private _slots = new Map<string, TrackSlot>();
  private _isPlacing = false;

  constructor(
    private readonly _convoys: ReadonlyMap<string, EscortInfo>,
    /** Their boxes, once the screen is built. */
    private readonly _boxes: () => readonly Sprite[],
  ) {
    this._empty();
  }

  get slots(): readonly TrackSlot[] {
    return [...this._slots.values()];
  }

  setTrackPreFabs(key: string, slot: TrackSlot): void {
    this._slots.set(key, slot);
  }

  /** Convoys set out from now on, if they don't yet. */
  start(): void {
    if (this._isPlacing) return;
    this._isPlacing = true;
    this.addTrackPrefab();
    timer.loop(PACE, this, this.addTrackPrefab);
  }

  /** Others take their places. */
  restart(): void {
    timer.clear(this, this.addTrackPrefab);
    this._isPlacing = true;
    this.closeTrackAll();
    timer.loop(PACE, this, this.addTrackPrefab);
  }

  stop(): void {
    timer.clear(this, this.addTrackPrefab);
    this._isPlacing = this.ownFirst = false;
    this._empty();
  }

  closeTrackAll(): void {
    this._empty();
    this.addTrackPrefab();
  }

  /** Sprites show how their convoys stand now. */
  redraw(): void {
    for (const box of this._boxes())
      for (const sprite of box.children) if (sprite instanceof EscortCell) sprite.renderConvoy();
  }

  addTrackPrefab(): void {
    const candidates = this.refReshTrackList();
    const own = candidates.find(isOwn);
    const isShown = this.slots.some(({ data }) => data && isOwn(data.data));
    // One that is about to arrive won't come: the others needn't wait for it.
    if (!own && !isShown) this.ownFirst = false;
    if (!this._boxes().length || !candidates.length) return;
    const drawn = oneOf(candidates);
    const now = MyLogicData.data.srvSysSec;
    const isBusy = (track: number): boolean =>
      this.slots.some(({ data, index }) => index === track && data && now - data.addTime < GAP);
    const open = TRACKS.filter((track) => !isBusy(track));
    if (!open.length) return;
    const track = oneOf(open);
    const slot = this.slots.find(({ data, index }) => index === track && !data);
    if (!slot) return;
    slot.data = { addTime: now, data: (this.ownFirst && own) || drawn };
    this.refReshTrackPrefabs();
  }

  /** Who could set out now. */
  refReshTrackList(): EscortInfo[] {
    const shown = new Set(this.slots.flatMap(({ data }) => (data ? [`${data.data.playeronlyid}`] : [])));
    return [...this._convoys.values()].filter(
      (convoy) => !shown.has(`${convoy.playeronlyid}`) && secondsLeft(convoy) > ARRIVING,
    );
  }

  /** The next sprite begins its way. */
  refReshTrackPrefabs(): void {
    const slot = this.slots.find(({ data, isMove }) => data && !isMove && (!this.ownFirst || isOwn(data.data)));
    const box = slot && this._boxes()[slot.index];
    if (!box) return;
    slot.isMove = true;
    this.ownFirst = false;
    const sprite = Pool.take(POOL, EscortCell);
    box.addChild(sprite);
    sprite.setOut(slot, () => {
      this._free(sprite);
      this.setTrackPreFabs(slot.key, emptySlot(slot.index, slot.id));
    });
  }

  private _empty(): void {
    for (const box of this._boxes())
      for (const sprite of [...box.children]) if (sprite instanceof EscortCell) this._free(sprite);
    const slots = [0, 1].flatMap((id) => TRACKS.map((index) => emptySlot(index, id)));
    this._slots = new Map(slots.map((slot) => [slot.key, slot]));
  }

  private _free(sprite: EscortCell): void {
    sprite.rest();
    sprite.removeSelf();
    Pool.give(POOL, sprite);
  }
}
