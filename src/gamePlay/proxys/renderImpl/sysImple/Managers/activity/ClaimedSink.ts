import type { List, Sprite } from '#engine';
import { Component, Ease, ProgressBar, scenes, Tween, timer } from '#engine';
import { UITools } from '#src/game/orv/render/sysTools/utils/UITools';
import { whenSeen } from '../../whenSeen';
import { PerkRow } from './PerkRow';

/** Ms in which a claimed row shrinks, and then sinks while the others come up. */
const SHRINKS = 250;
const SINKS = 300;
/** Then the bar of the next goal fills. */
const FILLS = 300;

interface Before {
  readonly y: number;
  readonly height: number;
  readonly isReady: boolean;
  readonly isNext: boolean;
}

/** A row that still stands where it stood. */
interface Held {
  /** Lets it go to its place. */
  readonly go: () => void;
  /** It is there at once. */
  readonly end: () => void;
}

/** In a list of `PerkRow`s: what was claimed shrinks to a slip and sinks to the end, and the others close up. */
export class ClaimedSink extends Component<List<PerkRow>> {
  /** How the rows stood, by their words. */
  private _before: ReadonlyMap<string, Before> | null = null;
  private _held: readonly Held[] = [];
  /** Of rows whose places are out of sight. */
  private readonly _slips = new Set<PerkRow>();
  /** How the rows stood, while they wait to be seen. */
  private _waits: ReadonlyMap<string, Before> | null = null;

  protected override onAwake(): void {
    this.owner.on('change', this, this._changed);
  }

  protected override onDisable(): void {
    this._before = this._waits = null;
    for (const { end } of this._held) end();
    this._held = [];
  }

  /** The rows still show what was there before. */
  private _changed(): void {
    if (!this.owner.onStage || this._before) return;
    const rows = this.owner.children.filter((row) => row.visible && row instanceof PerkRow) as PerkRow[];
    this._before = this._waits ?? new Map(rows.map((row) => [row.look?.text ?? '', stateOf(row)]));
    timer.callLater(this, this._settle);
  }

  private _settle(): void {
    const { _before: before, owner } = this;
    this._before = null;
    if (!before || !owner.onStage) return;
    const rows = owner.cells.filter((row) => row instanceof PerkRow);
    const ready = [...before].filter(([, { isReady }]) => isReady);
    if (!ready.length || !rows.length) return;
    const all = owner.array.map((entry) => ({ entry, look: rows[0].lookAt(entry) }));
    const claimed = ready.flatMap(([text, was]) => {
      const now = all.find(({ look }) => look.text === text && look.state === 'got');
      return now ? { ...now, was } : [];
    });
    if (!claimed.length) return;
    for (const slip of this._slips) slip.destroy();
    /** Those that come into sight follow the row above them. */
    let shift = 0;
    const held = rows.map((row) => {
      const was = before.get(row.look!.text);
      if (was) shift = was.y - row.y;
      return hold(row, was, row.y + shift);
    });
    const isSeen = (text: string): boolean => rows.some(({ look }) => look!.text === text);
    for (const { entry, look, was } of claimed) if (!isSeen(look.text)) held.push(this._sink(entry, was));
    this._held = held;
    this._waits = before;
    whenSeen(owner, () => {
      if (this._held !== held) return;
      this._waits = null;
      for (const { go } of held) go();
    });
  }

  /** Its new place is out of sight: a slip of the same look sinks there. */
  private _sink(entry: object, { height, y }: Before): Held {
    const { owner } = this;
    const slip = scenes.build(owner.cellTemplate!) as PerkRow;
    this._slips.add(slip);
    slip.mouseEnabled = false;
    slip.dataSource = entry;
    slip.x = owner.x;
    slip.y = owner.y + y - owner.scrollBar.value;
    owner.parent!.addChild(slip);
    const back = UITools.getFirstChildByName(slip, 'back')!;
    back.bottom = slip.height - height;
    const end = (): void => {
      this._slips.delete(slip);
      slip.destroy();
    };
    const go = (): void => {
      if (slip.destroyed) return;
      shrink(back);
      const foot = owner.y + owner.height - slip.height;
      Tween.to(slip, { y: foot, alpha: 0 }, SINKS, { delay: SHRINKS, ease: Ease.cubicIn, complete: end });
    };
    return { go, end };
  }
}

/** Keeps a row that has its new look in its old place. */
function hold(row: PerkRow, before: Before | undefined, from: number): Held {
  const { isNext, isReady } = stateOf(row);
  const bar = UITools.getFirstChildByName(row, 'barNext', ProgressBar);
  const [count, need] = row.look!.progress ?? [0, 1];
  const fills = bar && isNext && !before?.isNext;
  if (fills) {
    Tween.clearAll(bar);
    bar.value = 0;
  }
  const back = UITools.getFirstChildByName(row, 'back');
  const shrinks = back && before?.isReady && !isReady;
  if (shrinks) back.bottom = row.height - before.height;
  const { y } = row;
  row.y = from;
  const isThere = (): boolean => row.y === from;
  const end = (): void => {
    row.way?.complete();
    if (isThere()) row.y = y;
  };
  const go = (): void => {
    // Something else has come there since.
    if (!isThere()) return;
    if (shrinks) shrink(back);
    if (y !== from) row.way = Tween.to(row, { y }, SINKS, { delay: SHRINKS, ease: Ease.cubicInOut });
    if (fills) Tween.to(bar, { value: count / need }, FILLS, { delay: SHRINKS + SINKS, ease: Ease.quadOut });
  };
  return { go, end };
}

const shrink = (back: Sprite): Tween => Tween.to(back, { bottom: 0 }, SHRINKS, { ease: Ease.cubicOut });

const stateOf = ({ height, look, nodes, y }: PerkRow): Before => ({
  y,
  height,
  isReady: look?.state === 'ready',
  isNext: !!nodes.backNext?.visible,
});
