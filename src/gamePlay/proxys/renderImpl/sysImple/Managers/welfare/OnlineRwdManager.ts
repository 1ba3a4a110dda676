import { timer } from '#engine';
import type { ItemEntry } from '#game';
import {
  canClaim,
  ManagerBase,
  MyLogicData,
  QueryTools,
  RDBinder,
  RDType,
  StrTools,
  TimerServer,
  turnBurst,
} from '#game';
import { zaixianjiangliUI } from '#views';
import { driftNearer } from './driftNearer';
import type { OnlineRwd } from './OnlineRwdBox';
import { OnlineRwdTpl } from './OnlineRwdTpl';

const ONLINE = 67606001; // 今日在线 [0]
const NEXT = 67606002; // 再过[0]可领
const ALL_DONE = 67606003; // 今天的都领完了
const DUE = 64644001; // 潮水到了，收下吧
const SECOND = 1000;

/** Gifts for the time that the player has spent in the game today. */
export class OnlineRwdManager extends ManagerBase<zaixianjiangliUI> {
  /** The server second at which today's time would have begun, had it run without a break. */
  private _since = 0;
  private _claimed = 0n;
  /** How many gifts floated out there when the player last looked. */
  private _coming = 0;

  constructor() {
    super(zaixianjiangliUI);
  }

  protected override initManager(): void {
    this.follow({
      '28.44': ({ onlinesec, prizegotdata }) => {
        this._since = MyLogicData.data.srvSysSec - onlinesec;
        this._claimed = BigInt(`${prizegotdata}`);
        this._checkTip();
      },
      '28.45': ({ prizeindex }) => {
        this._claimed |= 1n << BigInt(prizeindex);
        this._checkTip();
      },
    });
    this.followOpen({ '28.44': this._render, '28.45': this._render });
  }

  protected override initPanel(): void {
    const { btnGet, near } = this._ui;
    // Its icon stands below, too, and explains itself there.
    near.nodes.imgIcon.canOperate = false;
    for (const door of [btnGet, near])
      door.on('click', this, () => {
        const due = this._due;
        if (due) this.sendRpcNotice('28.45', { prizeindex: due.tpl.id });
      });
  }

  protected override afterOpen(): void {
    this._coming = 0;
    this._render();
    turnBurst(this._ui.glow);
    this.every(SECOND, this._tick);
  }

  /** What is due, or will be next, and the ms until then; null once all of today's are taken. */
  get next(): { readonly gift: ItemEntry; readonly rest: number } | null {
    const next = this._due ?? this._gifts.find(({ canGet }) => !canGet);
    return next ? { gift: next.tpl.rwd, rest: Math.max(0, next.tpl.seconds - this._seconds) * SECOND } : null;
  }

  private get _seconds(): number {
    return Math.max(0, MyLogicData.data.srvSysSec - this._since);
  }

  private get _gifts(): OnlineRwd[] {
    return OnlineRwdTpl.queryAll().map((tpl) => ({
      ...tpl.rwd,
      tpl,
      canGet: this._seconds >= tpl.seconds,
      hasGet: ((this._claimed >> BigInt(tpl.id)) & 1n) === 1n,
    }));
  }

  /** Lights up by itself when the next gift is earned. */
  private _checkTip(): void {
    const gifts = this._gifts;
    RDBinder.sendTip(this, RDType.ONLINE_RWD, gifts.some(canClaim));
    const next = gifts.find(({ canGet }) => !canGet);
    timer.clear(this, this._earned);
    if (next) timer.once((next.tpl.seconds - this._seconds + 1) * SECOND, this, this._earned);
  }

  private _earned(): void {
    this._checkTip();
    if (this.isOpen) this._render();
  }

  private get _due(): OnlineRwd | undefined {
    return this._gifts.find(canClaim);
  }

  /** What is due lies at the player's feet, the next ones come down the tide, taken ones lie on the jetty. */
  private _render(): void {
    const { _ui } = this;
    const gifts = this._gifts;
    const due = this._due;
    const coming = gifts.filter(({ canGet }) => !canGet);
    const { far0, far1, far2, far3, near } = _ui;
    near.dataSource = due ?? null;
    _ui.glow.visible = _ui.btnGet.visible = !!due;
    const places = [near, far0, far1, far2, far3];
    for (const [i, place] of places.slice(1).entries()) place.dataSource = coming[i] ?? null;
    const hasMoved = coming.length < this._coming;
    this._coming = coming.length;
    if (hasMoved) driftNearer(places);
    _ui.signNext.visible = coming.length > 0;
    _ui.listTaken.array = gifts.filter(({ hasGet }) => hasGet);
    const shown = due ?? coming[0] ?? gifts[gifts.length - 1];
    _ui.imgGift.dataSource = { dwBaseId: shown.dwBaseId, dwCount: shown.dwCount };
    _ui.labGift.text = QueryTools.readItemTemplate({ dwBaseId: shown.dwBaseId, dwCount: 1 }).baseInfo.name;
    this._tick();
  }

  private _tick(): void {
    const { _seconds, _ui } = this;
    const next = OnlineRwdTpl.queryAll().find(({ seconds }) => seconds > _seconds);
    const time = (seconds: number): string => TimerServer.getDownStrBySec2(seconds * SECOND);
    _ui.labOnline.text = StrTools.toStr(ONLINE, [time(_seconds)]);
    _ui.labNext.text = next ? StrTools.toStr(NEXT, [time(next.seconds - _seconds)]) : StrTools.toStr(ALL_DONE);
    _ui.labState.text = this._due ? StrTools.toStr(DUE) : _ui.labNext.text;
  }
}
