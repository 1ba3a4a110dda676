import { localStore } from '#engine';
import { MyLogicData } from '#game';

/** The battle that plays, kept on the device: its page may be closed before the server has told what it has brought. */
export class LeftBattle {
  /** 0 is none. */
  get insid(): number {
    return Number(localStore.get(this._key)) || 0;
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
}
