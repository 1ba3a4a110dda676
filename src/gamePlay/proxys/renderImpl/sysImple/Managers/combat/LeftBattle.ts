import { localStore } from '#engine';
import { MyLogicData } from '#game';
import type { GridEntry } from '../grid/GridItem';

/** The battle that plays, kept on the device: its page may be closed before the player hears what it has brought. */
export class LeftBattle {
  /** 0 is none. */
  get insid(): number {
    return Number(localStore.get(this._key)) || 0;
  }

  /** What the server has told before it began. */
  get gains(): readonly GridEntry[] {
    const gains = localStore.getJSON(this._gainsKey);
    return Array.isArray(gains) ? gains : [];
  }
  set gains(gains: readonly GridEntry[]) {
    if (gains.length)
      localStore.setJSON(
        this._gainsKey,
        gains.map(({ dwBaseId, dwCount }) => ({ dwBaseId, dwCount })),
      );
    else localStore.remove(this._gainsKey);
  }

  begin(insid: number): void {
    localStore.set(this._key, `${insid}`);
  }

  /** The player has heard of it. */
  end(insid: number): void {
    if (this.insid === insid) localStore.remove(this._key);
  }

  private get _key(): string {
    return `${MyLogicData.roleOnlyId}battle`;
  }
  private get _gainsKey(): string {
    return `${this._key}Gains`;
  }
}
