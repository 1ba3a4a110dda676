import { Ease, Tween } from '#engine';
import type { ActFrameManager, RmbTpl } from '#game';
import {
  ActivityGiftListPanel,
  isChained,
  RmbTpl as Packs,
  packsLeft,
  StrTools,
  SysRef,
  TplTable,
  whenSeen,
} from '#game';
import { liansuolibaoUI } from '#views';

const SOLVED = 67404104; // 已解 &0&/&1& 环

/** From one crate to the next, and how long that takes in ms. */
const CRATE = 146;
const HAUL = 400;
/** Degrees by which the wheel turns meanwhile. */
const TURN = 270;
/** Where the lock of the next crate hangs. */
const LOCK = { x: 375, y: 520 };

/** A chain of packs: each lets go of the next, and every other one is free. */
export class KeepSpendingManager extends ActivityGiftListPanel<liansuolibaoUI> {
  /** How many were left when it was last drawn. */
  private _ahead = 0;
  private _isRising = false;
  /** It rises as soon as that can be seen. */
  private _waits = false;

  constructor(type: number, subType: number, master: ActFrameManager) {
    super(type, subType, master, liansuolibaoUI);
  }

  protected override get packs(): readonly RmbTpl[] {
    const entry = `${this.Master.getFindOpenActivityInfo(this.MAIN_TYPE, this.SUB_TYPE)?.mainID}`;
    return TplTable.getTbl(Packs)
      .getFlattenList()
      .filter(({ isOffered, mainIDs }) => isOffered && mainIDs === entry)
      .sort((a, b) => a.order - b.order);
  }

  /** The lock springs, the wheel turns, and the whole chain rises by one crate, dripping; the empty one lands on the jetty. */
  private _haul(): void {
    const { crate, imgDrips, imgEmpty, imgLock, imgWheel, listGift } = this._ui;
    if (this._isRising) return;
    this._isRising = true;
    const complete = (): void => {
      this._isRising = false;
      imgLock.visible = false;
    };
    const ease = Ease.cubicOut;
    Tween.from(crate, { y: crate.y + CRATE }, HAUL, { ease, complete });
    Tween.from(listGift, { y: listGift.y + CRATE }, HAUL, { ease });
    Tween.from(imgWheel, { rotation: -TURN }, HAUL, { ease });
    Tween.from(imgDrips, { height: imgDrips.height * 2 }, 2 * HAUL, { ease });
    Tween.from(imgEmpty, { x: crate.x + crate.width / 2, y: crate.y, scaleX: 2, scaleY: 2 }, HAUL, { ease });
    Object.assign(imgLock, { visible: true, alpha: 1, rotation: 0, x: LOCK.x, y: LOCK.y });
    Tween.to(imgLock, { alpha: 0, rotation: 70, x: LOCK.x + 90, y: LOCK.y + 130 }, HAUL, { ease: Ease.circIn });
  }

  protected override renderPanel(): void {
    const ahead = this.packs.filter((pack) => packsLeft(pack) > 0).length;
    const rises = this.isOpen && ahead === this._ahead - 1;
    this._ahead = ahead;
    if (rises && !this._waits) {
      this._waits = true;
      whenSeen(this._ui, () => {
        this._waits = false;
        this._hang();
        this._haul();
      });
    }
    if (!this._waits) this._hang();
  }

  /** The first that is left hangs in the air, the others wait below it. */
  private _hang(): void {
    const { packs } = this;
    const ahead = packs.filter((pack) => packsLeft(pack) > 0);
    const now = ahead[0] ?? packs.at(-1);
    if (now) this._ui.crate.dataSource = { tpl: now };
    this._ui.listGift.array = ahead.slice(1).map((tpl) => ({ tpl }));
    this._ui.imgEmpty.visible = ahead.length < packs.length;
    const solved = StrTools.getLocalText(SOLVED, [packs.length - ahead.length, packs.length]);
    this._ui.labSolved.innerHTML = StrTools.formatHTML(solved);
    this.showResetInfo(now?.reset ?? 0);
  }

  /** A free one can be taken now. */
  getRed(): boolean {
    return this.packs.some(
      (pack) => packsLeft(pack) > 0 && !isChained(pack) && SysRef.activityMan.getRechargeTip(pack.id),
    );
  }

  protected override checkTip(): void {
    this.Master.updateSubActTip(this.MAIN_TYPE, this.SUB_TYPE, false, this.getRed());
  }

  override refreshData(): void {
    super.refreshData();
    this.Master.freshBottomViewRed();
  }
}
