import type { Int64, stCrsChampionBriefing } from '#netData';
import { SendMsgTools } from '#src/game/orv/render/sysTools/utils/SendMsgTools';
import { Texts } from '#src/game/orv/render/sysTools/utils/Texts';
import { neighboursOf } from '../../neighboursOf';
import { isDecided } from '../chapionship/isDecided';

/** The pairing that a panel shows. */
interface Pairing {
  readonly briefinginfo: stCrsChampionBriefing | null;
  readonly winside: number;
}

/** Where a record leads back to, when only its statistics are looked at. */
const NOWHERE = 0;
const UNDECIDED = 2;
/** Its record is kept no longer. */
const EXPIRED = 1;

const neighbours = neighboursOf<{
  readonly combatInfoManager: { readonly isOpen: boolean };
  readonly videoManager: { replay(fightType: number, recordindex: Int64, operType: number): void };
}>();

/** The stored fight of a pairing. */
export class PairingFight {
  /** The one that has played by itself last. */
  private _last = '';
  private _isSecret = false;

  /** The kind of its records, and where they lead back to. */
  constructor(
    private readonly _kind: number,
    private readonly _origin: number,
  ) {}

  /** Its statistics (0), or the fight (1). */
  show(pairing: Pairing | null, type: number): void {
    const id = pairing?.briefinginfo?.fightId ?? 0;
    if (!pairing || !isDecided(pairing.winside)) SendMsgTools.messageLocalText(Texts.UNDECIDED);
    else if (!Number(id)) SendMsgTools.msgByOper('16.52', EXPIRED);
    else neighbours.videoManager.replay(this._kind, id, type ? this._origin : NOWHERE);
  }

  /** The side that has won. As long as the fight is still to play by itself, nobody may know. */
  winsideOf(pairing: Pairing, playsItself: boolean): number {
    this._isSecret = playsItself && this._isNew(pairing);
    return this._isSecret ? UNDECIDED : pairing.winside;
  }

  /** Plays it as soon as there is one, once. True when it was seen: now everybody may know who has won. */
  enter(pairing: Pairing | null): boolean {
    if (!this._isNew(pairing)) return this._isSecret && !neighbours.combatInfoManager.isOpen;
    const id = pairing!.briefinginfo!.fightId;
    this._last = `${id}`;
    neighbours.videoManager.replay(this._kind, id, this._origin);
    return false;
  }

  private _isNew(pairing: Pairing | null): boolean {
    const id = pairing?.briefinginfo?.fightId ?? 0;
    return Number(id) > 0 && `${id}` !== this._last;
  }
}
