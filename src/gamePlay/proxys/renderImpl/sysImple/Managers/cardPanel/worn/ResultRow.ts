import type { Label, PointerInput } from '#engine';
import { Box, Tween } from '#engine';
import { toneOf } from './wornChanges';

/** A line of what a thing gives: an attribute, an entry, a skill. */
export interface ResultLine {
  /** Lines of one kind are compared. */
  readonly key: number;
  readonly name: string;
  readonly value: number;
  /** The value as players read it. */
  readonly words: string;
  /** It does nothing where it is now. */
  readonly isIdle?: boolean;
  /** Colour of the words. */
  readonly tone?: string;
  /** Tells what it does, where the name doesn't. */
  explain?(): void;
}

/** An old line and the new one that takes its place; either may be missing. */
export interface ResultPair {
  readonly old: ResultLine | null;
  readonly now: ResultLine | null;
}

/** Old and new side by side: lines of one kind first, then what takes the place of what. */
export function pairsOf(old: readonly ResultLine[], now: readonly ResultLine[]): ResultPair[] {
  const same = old.flatMap((line) => {
    const other = now.find(({ key }) => key === line.key);
    return other ? [{ old: line, now: other }] : [];
  });
  const lost = old.filter(({ key }) => !now.some((line) => line.key === key));
  const won = now.filter(({ key }) => !old.some((line) => line.key === key));
  const rest = Array.from({ length: Math.max(lost.length, won.length) }, (_, i) => ({
    old: lost[i] ?? null,
    now: won[i] ?? null,
  }));
  return [...same, ...rest];
}

/** What stands beside things that can't be raised any more. */
const AT_TOP = '已满';

/** The same for a step up, where what is new begins at nothing. Null: there is none above. */
export function risePairs(old: readonly ResultLine[], next: readonly ResultLine[] | null): ResultPair[] {
  if (!next) return old.map((line) => ({ old: line, now: { ...line, words: AT_TOP } }));
  const fresh = next.filter(({ key }) => !old.some((line) => line.key === key));
  return pairsOf([...old, ...fresh.map((line) => ({ ...line, value: 0, words: '0' }))], next);
}

/** Where there is nothing to compare with. */
const NOTHING = '—';
const PLAIN = '#242424';
const NEW = '#AD4800';
/** Between one row and the next, when a result is new. */
const LATER = 60;

/** Such a pair in a list: what was on the left, what could be on the right. */
export class ResultRow extends Box<ResultPair> {
  override get dataSource(): ResultPair | null {
    return super.dataSource;
  }
  override set dataSource(pair: ResultPair | null) {
    super.dataSource = pair;
    if (!pair) return;
    const { now, old } = pair;
    const more = now && old?.key === now.key ? now.value - old.value : 0;
    this._text(this.nodes.oldName, old?.name ?? NOTHING);
    this._text(this.nodes.oldValue, old?.words ?? '');
    // What wasn't there before stands out.
    this._text(this.nodes.newName, now?.name ?? NOTHING).color = now && old?.key !== now.key ? NEW : PLAIN;
    this._text(this.nodes.newValue, now?.words ?? '').color = more ? toneOf(more) : PLAIN;
    this.nodes.gain.visible = more > 0;
    this.nodes.up.visible = more > 0;
    this.nodes.down.visible = more < 0;
  }

  override onTap({ stageX, stageY }: PointerInput): void {
    const { now, old } = this.dataSource ?? {};
    const isOld = this.globalToLocal(stageX, stageY).x < this.width / 2;
    (isOld ? old : now)?.explain?.();
  }

  /** The new side appears, one row after the other. */
  reveal(index: number): void {
    for (const label of [this.nodes.newName, this.nodes.newValue]) {
      label.alpha = 0;
      Tween.to(label, { alpha: 1 }, 200, { delay: LATER * index, coverBefore: true });
    }
  }

  private _text(label: Label, text: string): Label {
    return Object.assign(label, { text });
  }
}
