import type { PointerInput } from '#engine';
import { Tween } from '#engine';
import type { Bout } from '#game';
import {
  ManagerBase,
  ModelBox,
  MyLogicData,
  modelOf,
  ownDuelist,
  SendMsgTools,
  StrTools,
  SysRef,
  Texts,
  Time,
  TimerCountMode,
  TimerServer,
  UIStage,
} from '#game';
import type { CenterArenaMatchRet } from '#netData';
import { juezhanchongtian3UI } from '#views';
import type { MatchResult } from './customizers';
import { CLOSING, Query, TEAMS } from './gradeRules';
import type { Opponent } from './opponent';
import { opponentOf, ownHand } from './opponent';

const texts = {
  late: 1737, // 今日匹配已结束，明天再来吧
  noTeam: 1731, // 还有队伍没有上阵英雄
  nobody: 1732, // 没有找到对手，请稍后再试
  start: 1740, // 开始挑战
  level: Texts.LEVEL,
} as const;
/** Ms until the fights begin by themselves, for those who chose quick ones. */
const QUICK = 6000;
/** The same for all others. */
const SLOW = 60_000;
const ENTER = 300;
const STEP = 100;

/** Both sides with their three line-ups, before the fights. */
export class JZJCT_match extends ManagerBase<juezhanchongtian3UI> {
  private _opponent: Opponent | null = null;
  /** Ms until the fights begin. */
  private _left = 0;
  private readonly _timer = new TimerServer(TimerCountMode.COUNT_DOWN, true, '[s]');

  constructor() {
    super(juezhanchongtian3UI);
  }

  protected override initManager(): void {
    this.follow({
      '32.7': this._fought,
    });
    this.followOpen({
      formatrefresh: this._render,
      // Later than the search had time for.
      '32.6': (found) => {
        this._opponent = opponentOf(found);
        this._render();
      },
    });
  }

  showMe(value: CenterArenaMatchRet | null): void {
    this._opponent = value && opponentOf(value);
    if (this._opponent) this.openMe();
    else SendMsgTools.messageLocalText(texts.nobody);
  }

  override beforeOpen(): boolean {
    if (SysRef.jzjctManager.isfighting) return false;
    const hasAll = TEAMS.every((type) => SysRef.cardFormatManager.getCardsOfType(type).length);
    const why = Time.isSameOrAfter(CLOSING) ? texts.late : hasAll ? 0 : texts.noTeam;
    if (why) SendMsgTools.messageLocalText(why);
    return !why;
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
    UIStage.getMe().setFriend(this, SysRef.jzjctManager);
    this._ui.btnok.label = StrTools.getLocalText(texts.start);
    this._timer.timerListener = (rest) => {
      if (!this.isOpen) return;
      this._left = rest;
      this._ui.time.text = TimerServer.formatSeconds('[s] 秒后开打', rest);
      if (rest <= 0) this._challenge();
    };
  }

  protected override afterOpen(): void {
    this._render();
    this._timer.startCount(SysRef.jzjctManager.QuickFight ? QUICK : SLOW);
    for (const [i, row] of this._ui.listBout.cells.entries()) {
      row.alpha = 0;
      Tween.to(row, { alpha: 1 }, ENTER, { delay: STEP * (i + 1), coverBefore: true });
    }
  }

  protected override afterClose(): void {
    this._timer.stopCount();
  }

  protected override mouse_click({ target }: PointerInput): void {
    const { btnok, btnShare } = this._ui;
    if (target === btnok) this._challenge();
    if (target !== btnShare) return;
    // Whoever changes the line-ups isn't hurried.
    this._timer.stopCount();
    SysRef.cardFormatManager.openID(TEAMS[0], () => SysRef.cardFormatManager.closeMe());
  }

  override beTop(): void {
    if (this.isOpen && !this._timer.running) this._timer.startCount(this._left);
  }

  private _render(): void {
    const { _opponent: theirs, _ui } = this;
    if (!theirs) return;
    const mine = ownDuelist(TEAMS[0]);
    const note = (level: number, grade = '') =>
      [StrTools.getLocalText(texts.level, [level]), grade].filter(Boolean).join(' · ');
    _ui.labMine.text = mine.name;
    _ui.noteMine.text = note(MyLogicData.getLevel(), SysRef.jzjctManager._duanweiData?.name);
    _ui.labTheirs.text = theirs.name;
    _ui.noteTheirs.text = note(theirs.level, theirs.grade);
    _ui.modelMine.getComponent(ModelBox).show(modelOf(mine));
    _ui.modelTheirs.getComponent(ModelBox).show(modelOf(theirs));
    _ui.listBout.array = theirs.hands.map((hand, i): Bout => {
      return { number: i + 1, mine: ownHand(i), theirs: hand, win: null };
    });
  }

  private _challenge(): void {
    const { jzjctfight, jzjctManager } = SysRef;
    this._timer.stopCount();
    jzjctfight.oldRank = jzjctManager.rank;
    jzjctManager.sendMsg(Query.QUERY_CHALLENGE);
  }

  private _fought(result: MatchResult): void {
    const theirs = this._opponent ?? { name: result.fightresult[0]?.targetname ?? '', power: 0, look: 1 };
    this._opponent = null;
    this.closeMe();
    SysRef.jzjctfight.fightMatch(result, ownDuelist(TEAMS[0]), theirs);
  }
}
