import { localStore, timer } from '#engine';
import { isWanted, ManagerBase, MyLogicData, ResGetTools, SendMsgTools, SysRef, UIStage } from '#game';
import type { stHongBaoComePrize } from '#netData';
import { huodongzi231UI } from '#views';
import { FallingPackets } from './FallingPackets';

const SECOND = 1000;
const READY = 3;
/** Ms that a frame counts for at most. */
const LONGEST = 100;
/** For as many the bar is full. */
const MANY = 40;
const CAUGHT = '1017';
const CATCH = 'pickup.mp3';
const START = 'ty_obtain.mp3';

/** The rain itself: packets fall, and whoever taps them has them. */
export class HongbaoAni extends ManagerBase<huodongzi231UI> {
  /** Seconds that it lasts. */
  QJHbEndTime = 0;
  /** So many packets bring a gift besides. */
  goals: readonly number[] = [];
  private _count = 0;
  /** Seconds to go, those of getting ready included. */
  private _left = 0;
  private _packets: FallingPackets | null = null;
  /** When they last moved. */
  private _last = 0;

  constructor() {
    super(huodongzi231UI);
  }

  protected override initManager(): void {
    this.follow({ '28.137': this._answered });
  }

  private _answered({ errcode, step }: stHongBaoComePrize): void {
    if (!errcode && !step && isWanted('28.137', this)) this.openMe();
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
    const { boxHb, imgHb } = this._ui;
    imgHb.visible = false;
    this._packets = new FallingPackets(boxHb, String(imgHb.skin), (x, y, worth) => this._caught(x, y, worth));
  }

  protected override afterOpen(): void {
    this._count = 0;
    this._left = READY + this.QJHbEndTime;
    localStore.remove(this._key);
    this._showCount();
    this._tick();
    timer.loop(SECOND, this, this._tick);
    timer.frameLoop(1, this, this._fall);
  }

  protected override afterClose(): void {
    timer.clearAll(this);
    this._packets?.clear();
  }

  /** Claims what the player had in hand when the page was closed in the middle. */
  claimLeft(): void {
    const hbnum = Number(localStore.get(this._key));
    if (this.isOpen || !hbnum) return;
    localStore.remove(this._key);
    SysRef.earned.send('28.137', { step: true, hbnum });
  }

  private get _key(): string {
    return `${MyLogicData.roleOnlyId}packets`;
  }

  private get _isReady(): boolean {
    return this._left <= this.QJHbEndTime;
  }

  private _fall(): void {
    const { now } = timer;
    if (this._isReady) this._packets?.fall(Math.min(LONGEST, now - this._last));
    this._last = now;
  }

  private _tick(): void {
    const { boxCntDown, imgCntDown, labTimer } = this._ui;
    if (this._left === this.QJHbEndTime) SysRef.soundCtrl.playEffectSound(START, true);
    boxCntDown.visible = !this._isReady;
    imgCntDown.text = `${this._left - this.QJHbEndTime}`;
    labTimer.text = `${Math.min(this._left, this.QJHbEndTime)}`;
    if (this._left-- <= 0) this._end();
  }

  private _caught(x: number, y: number, worth: number): void {
    this._count += worth;
    localStore.set(this._key, `${this._count}`);
    const { boxEffHb } = this._ui;
    Object.assign(boxEffHb, { x, y });
    ResGetTools.playSkEffect(boxEffHb, CAUGHT, 'texiao', false);
    SysRef.soundCtrl.playEffectSound(CATCH, true);
    this._showCount();
  }

  private _showCount(): void {
    const { labHongbaoCnt, labNext, proBarHbCnt } = this._ui;
    const next = this.goals.find((goal) => goal > this._count);
    // Each gift takes the place of the one before.
    const gift = next === this.goals[0] ? '多一份礼' : '换更厚的礼';
    labNext.text = next ? `再接${next - this._count}个，${gift}` : '最厚的礼到手了，多接多得';
    labHongbaoCnt.text = `${this._count}`;
    proBarHbCnt.value = Math.min(1, this._count / MANY);
  }

  override get runsAlone(): boolean {
    return true;
  }

  private _end(): void {
    const hbnum = this._count;
    localStore.remove(this._key);
    this.closeMe();
    if (!hbnum) SendMsgTools.message('一个也没接到，下一场再来');
    SysRef.earned.send('28.137', { step: true, hbnum });
  }
}
