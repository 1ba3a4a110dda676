import {
  canClaim,
  EconomySrv,
  ManagerBase,
  Period,
  RDBinder,
  RDType,
  ReChargeTpl,
  restOfPeriod,
  StrTools,
  SysRef,
  Texts,
  TimerCountMode,
  TimerServer,
} from '#game';
import type { pbLoginGiftInfo } from '#netData';
import { PfApi } from '#src/pf/PfApi';
import { leijidengluUI } from '#views';
import type { LoginDay } from './AddLoginBox';
import { AddLoginTpl } from './AddLoginTpl';

const DAY = 67604005; // 第[0]天
const LATER = 67604006; // 还没到这一天

/** Gifts for seven days with a login, round after round, and an offer that is there for a day. */
export class AddLoginManager extends ManagerBase<leijidengluUI> {
  private _info: pbLoginGiftInfo = { round: 1, days: 0, got: [], bought: false };
  /** Days that the player has looked at. */
  private readonly _seen = new Set<number>();
  private readonly _timer = new TimerServer(TimerCountMode.COUNT_DOWN, true, '[hh]:[mm]:[ss]');

  constructor() {
    super(leijidengluUI);
  }

  protected override initManager(): void {
    this.follow({
      '50.37': (info) => {
        if (info.round !== this._info.round) this._seen.clear();
        this._info = info;
        RDBinder.sendTip(this, RDType.ADD_LOGIN, this._days.some(canClaim));
        const next = this._rows.find(({ day }) => !info.got.includes(day));
        SysRef.actEntranceManager.setLoginIcon({ icon: next?.icon ?? '' });
      },
    });
    this.followOpen({
      '50.37': () => {
        // Who looks at a day ahead stays there.
        const { array, selectedIndex } = this._ui.listDays;
        const wasReached = !!array[selectedIndex]?.canGet;
        this._render();
        if (wasReached) this._leave();
      },
    });
  }

  protected override initPanel(): void {
    const { btnBuy, btnGet, labTime, listDays } = this._ui;
    listDays.on('select', this, this._choose);
    btnGet.on('click', this, () => {
      const row = this._rows[listDays.selectedIndex];
      if (row) SysRef.sendRpcNotice('50.36', { day: row.day });
    });
    btnBuy.on('click', this, () => {
      const { _today: today } = this;
      const goods = ReChargeTpl.queryByID(today?.rechargeid ?? 0);
      // Two days have the same price: midnight may fall before it is paid.
      if (today && goods) EconomySrv.gotoPrepay(goods, { exts: `${today.index}` });
    });
    this._timer.timerListener = (_rest, text) => (labTime.text = text);
  }

  protected override afterOpen(): void {
    this._render();
    const next = this._days.findIndex(canClaim);
    this._ui.listDays.selectedIndex = next < 0 ? Math.max(0, this._info.days - 1) : next;
    this.onceClosed(() => this._timer.stopCount());
  }

  /** From a day that has given its gift, or is ahead as another round has begun, to the next one that waits. */
  private _leave(): void {
    const { listDays } = this._ui;
    const days = this._days;
    const chosen = days[listDays.selectedIndex];
    const next = days.findIndex(canClaim);
    if (next >= 0 && chosen && !canClaim(chosen)) listDays.selectedIndex = next;
  }

  private get _rows(): readonly AddLoginTpl[] {
    return AddLoginTpl.queryByRound(this._info.round);
  }
  private get _today(): AddLoginTpl | undefined {
    return this._rows.find(({ day }) => day === this._info.days);
  }
  private get _days(): LoginDay[] {
    const { days, got } = this._info;
    return this._rows.map(({ day, res1: res, text1: text }) => ({
      res,
      text,
      day,
      canGet: day <= days,
      hasGet: got.includes(day),
      flag: day === days,
      click: this._seen.has(day),
    }));
  }

  private _render(): void {
    const { _today, _ui } = this;
    _ui.listDays.array = this._days;
    this._showGift();
    // Each day has an offer of its own.
    this._timer.startCount(restOfPeriod(Period.DAY));
    const goods = ReChargeTpl.queryByID(_today?.rechargeid ?? 0);
    _ui.boxOffer.visible = !!_today && !!goods;
    if (!_today || !goods) return;
    _ui.imgOffer.resID = _today.res2;
    _ui.imgCard1.resID = `${_today.card1}.png`;
    _ui.labOffer.text = _today.text2;
    _ui.listOffer.array = _today.rwd2;
    _ui.btnBuy.disabled = this._info.bought;
    _ui.btnBuy.priceLabel = this._info.bought
      ? StrTools.getLocalText(Texts.BOUGHT)
      : PfApi.getMe().rmb2PFMoneyDesc(goods.needMoney);
  }

  private _choose(index: number): void {
    const row = this._rows[index];
    if (row && !this._seen.has(row.day)) {
      this._seen.add(row.day);
      this._ui.listDays.array = this._days;
    }
    this._showGift();
  }

  /** Of the chosen day. */
  private _showGift(): void {
    const { _ui } = this;
    const { selectedIndex } = _ui.listDays;
    const row = this._rows[selectedIndex];
    const state = this._days[selectedIndex];
    if (!row) return;
    _ui.imgCard.resID = `${row.card}.png`;
    _ui.labGift.text = `${StrTools.toStr(DAY, [row.day])} ${row.text1}`;
    _ui.listGift.array = row.rwd1;
    _ui.btnGet.disabled = !canClaim(state);
    _ui.btnGet.label = state.canGet
      ? StrTools.getLocalText(state.hasGet ? Texts.CLAIMED : Texts.CLAIM)
      : StrTools.toStr(LATER);
  }
}
