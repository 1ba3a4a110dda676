import { localStore, onReset } from '#engine';
import { LoginInfo } from '#src/game/orv/login/business/LoginInfo';
import type { ItemEntry } from '#src/game/resource/pattern/resource/templates/ItemEntry';
import { MyLogicData } from '#src/gamePlay/proxys/logicImpl/MyLogicData';
import { readServerItem } from '#src/gamePlay/proxys/logicImpl/readServerItem';
import type { Got } from './GainPanel';

type Kept = Readonly<Record<string, readonly ItemEntry[]>>;

const keyOf = (): string => `${LoginInfo.sid}${LoginInfo.qid}${MyLogicData.roleOnlyId}.heldResults`;

const kept = (): Kept => (localStore.getJSON(keyOf()) ?? {}) as Kept;

/** Kinds of which this page holds one. */
const held = new Set<string>();
onReset(() => held.clear());

/** What came of a draw, while its effect still plays. The device keeps it: who closes the page meanwhile sees it on the next one. */
export class HeldResult {
  private _show: (() => void) | null = null;

  /** Each kind of draw holds one. */
  constructor(private readonly _kind: string) {}

  /** Gives what earlier pages have held to the end, by kind, and forgets it. */
  static takeAll(): Kept {
    const all = Object.entries(kept());
    localStore.setJSON(keyOf(), Object.fromEntries(all.filter(([kind]) => held.has(kind))));
    return Object.fromEntries(all.filter(([kind]) => !held.has(kind)));
  }

  get isHeld(): boolean {
    return !!this._show;
  }

  /** One that is still held shows first. */
  hold(items: readonly Got[], show: () => void = () => {}): void {
    this.show();
    this._show = show;
    held.add(this._kind);
    localStore.setJSON(keyOf(), { ...kept(), [this._kind]: items.map(readServerItem) });
  }

  /** Once. */
  show(): void {
    const show = this._show;
    if (!show) return;
    this._show = null;
    held.delete(this._kind);
    const { [this._kind]: _, ...others } = kept();
    localStore.setJSON(keyOf(), others);
    show();
  }
}
