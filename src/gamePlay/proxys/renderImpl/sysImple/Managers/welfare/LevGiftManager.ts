/*
 * Keeps the gifts of one welfare activity that are tied to the player's level. It asks the server
 * for the state when the panel opens, when the level changes and after a successful claim. The
 * answer is stored whole, and the list, the dot and the tab's existence are derived from it on
 * demand.
 */
import {
  ActivityMainTpl,
  ActivitySubTpl,
  ActivityType,
  ManagerBase,
  MyLogicData,
  RDBinder,
  RDType,
  SysRef,
} from '#game';
import type { stQueryDetailOAInfo_RET } from '#netData';
import { dengjilibaoUI } from '#views';
import type { LevGift } from './LevGiftCell';
import { canTake } from './LevGiftCell';

const SUB_TYPE = 1;

/** Gifts for the levels that a player reaches in the first weeks. */
export class LevGiftManager extends ManagerBase<dengjilibaoUI> {
  private _info: stQueryDetailOAInfo_RET | null = null;

  constructor() {
    super(dengjilibaoUI);
  }

  protected override initManager(): void {
    this.follow({
      '28.4': this._ask,
      masterLevelChange: this._ask,
      '28.12': ({ code, mainid }) => code === 0 && mainid === this._row?.mainID && this._ask(),
      '28.22': (info) => {
        // The reply carries in subid the main ID that was asked about, so answers for other
        // activities are dropped here.
        if (info.thecode !== 0 || info.subid !== this._row?.mainID) return;
        this._info = info;
        RDBinder.sendTip(this, RDType.LEVEL_GIFT, this._gifts.some(canTake));
        if (this.isOpen) this._render();
      },
    });
  }

  /** Whether they are given now, and some are left. */
  get exists(): boolean {
    return !!this._row && this._gifts.some(({ hasGet }) => !hasGet);
  }

  protected override afterOpen(): void {
    this._render();
    this._ask();
  }

  private get _row(): ActivityMainTpl | null {
    const row = ActivityMainTpl.queryByTypeNSubType(ActivityType.WELFARE, SUB_TYPE);
    return row && SysRef.bottomViewManager.activities.isRunning(row) ? row : null;
  }

  private get _gifts(): LevGift[] {
    const { _info } = this;
    if (!_info) return [];
    return ActivitySubTpl.queryByMainID(_info.subid).map((tpl) => {
      // Sub IDs count from 1 and bits from 0: sub ID 3 tests 1 << 2 = 4, which is set in a mask of
      // 5 but not in 2.
      const bit = 1 << (tpl.subID - 1);
      const taken = _info.infos.find(({ subid }) => subid === tpl.subID)?.nAwardedTime ?? 0;
      const canGet = (_info.canAwardBit & bit) !== 0 && MyLogicData.getLevel() >= tpl.param1;
      // A limit of 0 counts as 1. With a limit of 100 and 30 taken, 70 are left, and the result
      // never falls below 0.
      return { tpl, val: Math.max(0, (tpl.limitCnt || 1) - taken), canGet, hasGet: (_info.awardedBit & bit) !== 0 };
    });
  }

  private _ask(): void {
    const { _row } = this;
    if (_row) {
      // The names shift by one level here: mainid takes the type and subid the main ID.
      this.sendRpcNotice('28.21', { mainid: _row.type, subid: _row.mainID });
      return;
    }
    // Without a running activity no reply will clear the old state, so the gifts and the dot are
    // dropped here.
    this._info = null;
    RDBinder.sendTip(this, RDType.LEVEL_GIFT, false);
    if (this.isOpen) this._render();
  }

  /** What is claimed comes last. */
  private _render(): void {
    // The getter builds a new array each time, so sorting in place alters no shared state.
    this._ui.listRwd.array = this._gifts.sort((a, b) => Number(a.hasGet) - Number(b.hasGet));
  }
}
