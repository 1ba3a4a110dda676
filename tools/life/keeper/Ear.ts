import type { Answer, Receives } from '#game';
import { Line } from '#server/game/Line';
import type { Realm } from '#server/game/Realm';

/** The player's end of a line: what the server says comes as it is, as nobody has to carry it. */
export class Ear extends Line {
  constructor(
    realm: Realm,
    private readonly _hear: (cmd: keyof Receives, body: object) => void,
  ) {
    super(realm, { send: () => {}, close: () => {} });
  }

  override send<K extends keyof Receives>(cmd: K, body: Answer<K> = {} as Answer<K>): void {
    if (this.isOpen) this._hear(cmd, body as object);
  }
}
