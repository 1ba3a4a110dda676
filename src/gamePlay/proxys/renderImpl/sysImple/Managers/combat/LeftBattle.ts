import { localStore } from '#engine';
import { MyLogicData } from '#game';
import type { GridEntry } from '../grid/GridItem';

/** The battle that plays, kept on the device: its page may be closed before the player hears what it has brought. */
export class LeftBattle {
  /** Whoever will show the gains that are kept. */
  private _teller: object | null = null;

  /** 0 is none. */
  get insid(): number {
    return Number(localStore.get(this._key)) || 0;
  }

  /** What the server has told before it began. */
  get gains(): readonly GridEntry[] {
    const gains = localStore.getJSON(this._gainsKey);
    return Array.isArray(gains) ? gains : [];
  }

  keep(gains: readonly GridEntry[], teller: object): void {
    this._teller = teller;
    const items = gains.map(({ dwBaseId, dwCount }) => ({ dwBaseId, dwCount }));
    localStore.setJSON(this._gainsKey, items);
  }

  /** Nothing is left to tell of this one's battle. Another one may have begun meanwhile. */
  told(teller: object): void {
    if (this._teller === teller) localStore.remove(this._gainsKey);
  }

  begin(insid: number): void {
    localStore.set(this._key, `${insid}`);
  }

  /** The player has heard of it. */
  end(insid: number): void {
    if (this.insid !== insid) return;
    localStore.remove(this._key);
    localStore.remove(this._gainsKey);
  }

  private get _key(): string {
    return `${MyLogicData.roleOnlyId}battle`;
  }
  private get _gainsKey(): string {
    return `${this._key}Gains`;
  }
}
