/*
 * Asks the address in urlLetter for a letter to this player, keeps the answer in _letter and lets
 * it decide about the entry, the opening and the picture. The same check sets the entry for
 * changing the platform, which depends on the level and the host, not on the letter. Later checks
 * use the letter last received and send no new request.
 */
import { BtnID, ManagerBase, MyLogicData, RDBinder, SysRef, UIStage } from '#game';
import { LoginInfo } from '#src/game/orv/login/business/LoginInfo';
import { GameArgs } from '#src/kelto/tools/GameArgs';
import { PfApi } from '#src/pf/PfApi';
import { SimAPI } from '#src/simAPI/SimAPI';
import { tianwailaixinUI } from '#views';

interface Letter {
  readonly state?: number;
  readonly entry_status?: number;
  readonly image_url?: string;
}

const DOT = 458;
const TO_ROLES = 3;

/** A letter of the channel to its players, and the way to its other games. */
export class ForeignLetter extends ManagerBase<tianwailaixinUI> {
  private _letter: Letter = { state: 0 };

  constructor() {
    super(tianwailaixinUI);
  }

  protected override initManager(): void {
    this.follow({ '2.47': this._ask, '28.29': this._check, funcConditionInited: this._check });
  }

  /** Only channels know their players by a number of their own. */
  private _ask(): void {
    const { urlLetter } = GameArgs.args;
    const { appID: gameid, loginOnlyID: role_id, userData } = LoginInfo;
    // The entries are set before the request, so they have a state even when no request goes out.
    this._check();
    if (!urlLetter || !userData.user_id) return;
    RDBinder.invite(this, DOT, true);
    const body = JSON.stringify({ gameid, user_id: userData.user_id, role_id, transfer_type: TO_ROLES });
    SimAPI.POST(`${urlLetter}`, body, (reply) => {
      const { state, data } = (reply ?? {}) as { state?: number; data?: Letter };
      // Anything but state 1 with data puts the letter back to state 0, so an earlier letter
      // doesn't outlive an empty or unsuccessful reply.
      this._letter = state === 1 && data ? data : { state: 0 };
      this._check();
    });
  }

  get isThere(): boolean {
    const { entry_status, state } = this._letter;
    // The letter's state and its entry_status must both be 1, so a field that is missing hides the
    // entry.
    return state === 1 && entry_status === 1 && isReached(BtnID.TianWaiLaiXin);
  }
  override beforeOpen(): boolean {
    return this.isThere;
  }

  private _check(): void {
    const { actEntranceManager } = SysRef;
    actEntranceManager.setBtnState(BtnID.TianWaiLaiXin, this.isThere, this);
    if (isReached(BtnID.PLATFORM))
      PfApi.getMe().showChangePlatForm((shows) => actEntranceManager.setBtnState(BtnID.PLATFORM, shows, this));
    else actEntranceManager.setBtnState(BtnID.PLATFORM, false, this);
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
  }
  protected override afterOpen(): void {
    this._ui.imgContent.skin = this._letter.image_url ?? '';
  }
}

/** The level of the entry's row. */
const isReached = (button: number): boolean => MyLogicData.getLevel() >= SysRef.actEntranceManager.levelOf(button);
