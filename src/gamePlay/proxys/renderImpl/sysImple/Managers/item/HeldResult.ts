import { localStore, onReset } from '#engine';
import { LoginInfo } from '#src/game/orv/login/business/LoginInfo';
import type { ItemEntry } from '#src/game/resource/pattern/resource/templates/ItemEntry';
import { MyLogicData } from '#src/gamePlay/proxys/logicImpl/MyLogicData';
import { readServerItem } from '#src/gamePlay/proxys/logicImpl/readServerItem';
import type { Got } from './GainPanel';

/** By kind. */
type Kept = Readonly<Record<string, readonly ItemEntry[]>>;

const keyOf = (): string => `${LoginInfo.sid}${LoginInfo.qid}${MyLogicData.roleOnlyId}.heldResults`;

const kept = (): Kept => (localStore.getJSON(keyOf()) ?? {}) as Kept;

/** What earlier pages have held to their end; null before this one has looked. */
let left: Kept | null = null;
onReset(() => {
  left = null;
});

function findLeft(): Kept {
  if (left) return left;
  left = kept();
  localStore.remove(keyOf());
  return left;
}

/**
 * What has come and can't be seen yet, such as a draw's result while its effect plays. The device keeps it: who closes the
 * page meanwhile sees it on the next one.
 */
export class HeldResult {
  private _show: (() => void) | null = null;

  /** One for each kind. */
  constructor(private readonly _kind: string) {}

  /** Gives what earlier pages have held to their end, once. */
  static takeLeft(): Kept {
    const all = findLeft();
    left = {};
    return all;
  }

  get isHeld(): boolean {
    return !!this._show;
  }

  /** One that is still held shows first. */
  hold(items: readonly Got[], show: () => void = () => {}): void {
    this.show();
    this._show = show;
    // Some heroes and pets are no items.
    const entries = items.map(readServerItem).filter(({ dwBaseId }) => dwBaseId);
    // The server tells again what it hasn't heard to be read.
    left = Object.fromEntries(Object.entries(findLeft()).filter(([, others]) => !isSame(others, entries)));
    this._keep(entries);
  }

  /** Once. */
  show(): void {
    const show = this._show;
    if (!show) return;
    this._show = null;
    this._keep([]);
    show();
  }

  private _keep(entries: readonly ItemEntry[]): void {
    const { [this._kind]: _, ...others } = kept();
    localStore.setJSON(keyOf(), entries.length ? { ...others, [this._kind]: entries } : others);
  }
}

const isSame = (some: readonly ItemEntry[], others: readonly ItemEntry[]): boolean =>
  JSON.stringify(some) === JSON.stringify(others);
