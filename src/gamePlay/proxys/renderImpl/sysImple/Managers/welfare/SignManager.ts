/*
 * Runs the sign-in, where each day has a first claim and a second one earned by payment or a
 * video. The server's record is kept whole, and the days with their flags are computed from it
 * whenever they are needed. Taps in the list and the main button both end in the same check, which
 * picks the claim, a message or an offer. Claims only send a request; the view follows the next
 * record.
 */
import { timer } from '#engine';
import {
  afterTables,
  GameAction,
  ItemTool,
  ManagerBase,
  MessageBox,
  RDBinder,
  RDType,
  SendMsgTools,
  StrTools,
  SysRef,
  Texts,
} from '#game';
import type { pbSignInfo } from '#netData';
import { qiandaoUI } from '#views';
import { neighbours } from './neighbours';
import { SignClaim } from './SignClaim';
import type { SignDay } from './SignInBox';
import { SignTpl } from './SignTpl';

/** The advertisement that brings a day's gift once more. */
const AD = 7;
const RECHARGE = 1056;
const LATER = 67604001; // 再过[0]天就能领
const PAY = 67604002; // 再领一次用去[0]鸣玉的充值额，还差[1]。 去充值吗？
const DAYS = 67604003; // 本轮已登录[0]天
const CREDIT = 67604004; // 充值可再领一次，已攒[0]鸣玉

/** A gift for each day that the player comes, and the same again for those who have paid or watch a video. */
export class SignManager extends ManagerBase<qiandaoUI> {
  private _info: pbSignInfo = { days: 0, got: [], again: [], yb: 0 };

  constructor() {
    super(qiandaoUI);
  }

  protected override initManager(): void {
    // These notices bring no record, yet they can change whether the second claim is open, so the
    // flags are computed again, put off by callLater.
    const check = afterTables((): void => timer.callLater(this, this._check));
    this.follow({
      '50.35': afterTables((info: pbSignInfo) => {
        this._info = info;
        this._check();
      }),
      '2.241': check,
      '50.52': check,
      privilegeBuyOk: check,
    });
  }

  private _check(): void {
    RDBinder.sendTip(this, RDType.SIGN_IN, this._days.some(isClaimable));
    if (this.isOpen) this._render();
  }

  /** One gift a day comes once more for those who need not watch the video for it. */
  private get _isFreeAgain(): boolean {
    const { adManager } = neighbours;
    // Both must hold: the privilege, and a view still left for this advertisement.
    return !!adManager?.isADPrivilege() && adManager.canWatch(AD);
  }

  /** Makes the claim that the day still has, or says what it takes. */
  checkSign(row: SignTpl): void {
    // Rows are matched by identity, so the caller must pass the object from the table, not a copy.
    const day = this._days.find(({ tpl }) => tpl === row);
    if (!day) return;
    // The first claim has to be settled before the second is considered. A free second claim goes
    // through the advertisement manager instead of a direct request, although canGet2 is true
    // then.
    if (!day.hasGet1) {
      // On day 3, a tap on day 5 says that 2 days remain.
      if (day.canGet1) this._claim(row, SignClaim.FIRST);
      else SendMsgTools.message(StrTools.toStr(LATER, [row.index - this._info.days]));
    } else if (day.canGet2 && !this._isFreeAgain) this._claim(row, SignClaim.AGAIN);
    else if (!day.hasGet2) this._offerAgain(row);
  }

  protected override initPanel(): void {
    this._ui.btnClaim.on('click', this, () => {
      const next = this._days.find(isClaimable);
      if (next) this.checkSign(next.tpl);
    });
  }

  protected override afterOpen(): void {
    this._render();
  }

  private _offerAgain(row: SignTpl): void {
    const { adManager } = neighbours;
    // A video goes before payment. The day's index goes along, so that the view is tied to this
    // day.
    if (adManager?.canWatch(AD)) {
      adManager.watch(AD, row.index);
      return;
    }
    // Getting this far means that too little was paid, so the difference is positive: with 60
    // needed and 25 paid, 35 are missing.
    if (SysRef.rechargeManager.isShut) SendMsgTools.messageLocalText(Texts.CLAIMED);
    else MessageBox.showMsg(StrTools.toStr(PAY, [row.yb, row.yb - this._info.yb]), () => GameAction.doAction(RECHARGE));
  }

  private _claim({ index }: SignTpl, kind: number): void {
    SysRef.sendRpcNotice('50.34', { day: index, kind });
  }

  private get _days(): SignDay[] {
    const { again, days, got, yb } = this._info;
    const { _isFreeAgain: isFree } = this;
    return SignTpl.queryAll().map((tpl) => {
      // Only the first item of the reward is shown.
      const [item] = ItemTool.splitAsItems(tpl.rwd1);
      const hasGet1 = got.includes(tpl.index);
      const hasGet2 = again.includes(tpl.index);
      // On day 3 the days up to 3 can be claimed, so a day that was passed over stays open.
      const canGet1 = !hasGet1 && tpl.index <= days;
      return { ...item, tpl, canGet1, hasGet1, canGet2: hasGet1 && !hasGet2 && (isFree || yb >= tpl.yb), hasGet2 };
    });
  }

  private _render(): void {
    const { _info, _ui } = this;
    _ui.labDays.text = StrTools.toStr(DAYS, [_info.days]);
    _ui.labCredit.text = SysRef.rechargeManager.isShut ? '' : StrTools.toStr(CREDIT, [_info.yb]);
    const days = this._days;
    const next = days.find(isClaimable);
    // Shows the first claimable day, else the first whose gift is not yet taken, else the last
    // one.
    const shown = next ?? days.find(({ hasGet1 }) => !hasGet1) ?? days[days.length - 1];
    _ui.labToday.text = `第${StrTools.num2Char(shown.tpl.index)}天`;
    _ui.boxToday.dataSource = { dwBaseId: shown.dwBaseId, dwCount: shown.dwCount };
    _ui.btnClaim.visible = !!next;
    // For a payment or a video.
    _ui.btnClaim.label = next?.hasGet1 ? '再领一次' : '收下今天这份';
    _ui.labLater.visible = !next;
    _ui.listDays.array = days;
  }
}

/**
 * Both flags already exclude what was taken, so no further test is needed.
 */
const isClaimable = ({ canGet1, canGet2 }: SignDay): boolean => canGet1 || canGet2;
