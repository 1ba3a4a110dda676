import { localStore, onReset } from '#engine';
import { LoginInfo } from '#src/game/orv/login/business/LoginInfo';
import type { ItemEntry } from '#src/game/resource/pattern/resource/templates/ItemEntry';
import { MyLogicData } from '#src/gamePlay/proxys/logicImpl/MyLogicData';
import { readServerItem } from '#src/gamePlay/proxys/logicImpl/readServerItem';
import { exceptTold } from './exceptTold';
import type { Got } from './GainPanel';

/** How the next page shows it: as what a battle has brought, behind the bell, or as any other gain. */
type Kind = 'battle' | 'bell' | 'gain';
/** By its kind and a number. */
type Kept = Readonly<Record<string, readonly ItemEntry[]>>;

const keyOf = (): string => `${LoginInfo.sid}${LoginInfo.qid}${MyLogicData.roleOnlyId}.heldResults`;

/** Without what is damaged. */
const kept = (): Kept =>
  Object.fromEntries(Object.entries(localStore.getJSON(keyOf()) ?? {}).filter(([, items]) => Array.isArray(items)));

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

let count = 0;

/**
 * What has come and can't be seen yet: a draw's result while its effect plays, or what a battle brings. The device keeps it: who
 * closes the page meanwhile sees it on the next one.
 */
export class HeldResult {
  private readonly _key: string;
  private _show: (() => void) | null = null;
  private _entries: readonly ItemEntry[] = [];

  constructor(kind: Kind = 'gain') {
    this._key = `${kind}${++count}`;
  }

  /** Gives what earlier pages have held to their end, once. */
  static takeLeft(): (readonly [kind: string, items: readonly ItemEntry[]])[] {
    const all = Object.entries(findLeft());
    left = {};
    return all.map(([key, items]) => [key.replace(/\d+$/, ''), items]);
  }

  get isHeld(): boolean {
    return !!this._show;
  }

  /** One that is still held shows first. */
  hold(items: readonly Got[], show: () => void = () => {}): void {
    this.show();
    this._show = show;
    this.holdMore(items);
  }

  /** It shows together with what is held. */
  holdMore(items: readonly Got[]): void {
    // Some heroes and pets are no items.
    const entries = items.map(readServerItem).filter(({ dwBaseId }) => dwBaseId);
    // The server tells again what it hasn't heard to be read.
    left = Object.fromEntries(
      Object.entries(findLeft())
        .map(([key, others]) => [key, exceptTold(others, entries) ?? others] as const)
        .filter(([, others]) => others.length),
    );
    this._entries = [...this._entries, ...entries];
    this._keep(this._entries);
  }

  /** Once. */
  show(): void {
    const show = this._show;
    if (!show) return;
    this._show = null;
    this._entries = [];
    this._keep([]);
    show();
  }

  private _keep(entries: readonly ItemEntry[]): void {
    const { [this._key]: _, ...others } = kept();
    localStore.setJSON(keyOf(), entries.length ? { ...others, [this._key]: entries } : others);
  }
}
