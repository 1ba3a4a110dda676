import { localStore } from '#engine';
import { LoginInfo } from '#src/game/orv/login/business/LoginInfo';
import type { ItemEntry } from '#src/game/resource/pattern/resource/templates/ItemEntry';
import { MyLogicData } from '#src/gamePlay/proxys/logicImpl/MyLogicData';
import { readServerItem } from '#src/gamePlay/proxys/logicImpl/readServerItem';
import type { Got } from './GainPanel';

type Kept = Readonly<Record<string, readonly ItemEntry[]>>;

const keyOf = (): string => `${LoginInfo.sid}${LoginInfo.qid}${MyLogicData.roleOnlyId}.heldResults`;

const kept = (): Kept => (localStore.getJSON(keyOf()) ?? {}) as Kept;

/** What came of a draw, while its effect still plays. The device keeps it: who closes the page meanwhile sees it on the next one. */
export class HeldResult {
  private _show: (() => void) | null = null;

  /** Each kind of draw holds one. */
  constructor(private readonly _kind: string) {}

  /** Gives what earlier pages have held to the end, by kind, and forgets it. */
  static takeAll(): Kept {
    const all = kept();
    localStore.remove(keyOf());
    return all;
  }

  get isHeld(): boolean {
    return !!this._show;
  }

  /** One that is still held shows first. */
  hold(items: readonly Got[], show: () => void = () => {}): void {
    this.show();
    this._show = show;
    localStore.setJSON(keyOf(), { ...kept(), [this._kind]: items.map(readServerItem) });
  }

  /** Once. */
  show(): void {
    const show = this._show;
    if (!show) return;
    this._show = null;
    const { [this._kind]: _, ...others } = kept();
    localStore.setJSON(keyOf(), others);
    show();
  }
}
