/*
 * Shows the player facing an unknown opponent while three seconds run down, then hands the latest
 * match found to JZJCT_match. showMe opens the window, afterOpen sends the query and starts the
 * timer, and the timer's listener closes the window at zero. A '32.6' reply is merely stored, so
 * an early one doesn't shorten the wait.
 */
import type { Bout } from '#game';
import { ManagerBase, ModelBox, modelOf, ownDuelist, SysRef, TimerCountMode, TimerServer, UIStage } from '#game';
import type { CenterArenaMatchRet } from '#netData';
import { juezhanchongtian16UI } from '#views';
import { Query, SIZES, TEAMS } from './gradeRules';
import { JZJCT_match } from './JZJCT_match';
import { ownHand } from './opponent';

const SEARCH = 3000;

/** Three seconds in which somebody is looked for. */
export class JZJCTMatchmaking extends ManagerBase<juezhanchongtian16UI> {
  /**
   * Holds for one opening: afterOpen reads it, and closing clears it.
   */
  private _action = false;
  /** Who came last: they may still be waiting. */
  private enemydata: CenterArenaMatchRet | null = null;
  private readonly _timer = new TimerServer(TimerCountMode.COUNT_DOWN, true, '[s]');

  constructor() {
    super(juezhanchongtian16UI);
  }

  protected override initManager(): void {
    this.follow({
      '32.6': (found) => {
        this.enemydata = found;
      },
    });
  }

  /** With `action` it asks for somebody. */
  showMe(action: boolean): void {
    // Set before opening, because afterOpen decides by it whether to send the query.
    this._action = action;
    this.openMe();
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
    UIStage.getMe().setFriend(this, SysRef.jzjctManager);
    this._timer.timerListener = (rest) => {
      if (!this.isOpen) return;
      // Rounded up, so 2900 ms still shows 3 and 0 appears only at the end.
      this._render(Math.ceil(rest / 1000));
      if (rest > 0) return;
      this.closeMe();
      // Passes null if no match has come since the start.
      JZJCT_match.getMe().showMe(this.enemydata);
    };
  }

  protected override afterOpen(): void {
    const own = ownDuelist(TEAMS[0]);
    const { _ui } = this;
    _ui.labMine.text = own.name;
    _ui.noteMine.text = SysRef.jzjctManager._duanweiData?.name ?? '';
    _ui.labTheirs.text = '有人过桥';
    _ui.noteTheirs.text = '脚步很稳，不像来借火的';
    _ui.modelMine.getComponent(ModelBox).show(modelOf(own));
    _ui.listBout.array = SIZES.map((hidden, i): Bout => {
      // A placeholder without heroes or power; hidden carries the team's size from SIZES.
      const theirs = { power: 0, heroes: [], hidden };
      return { number: i + 1, mine: ownHand(i), theirs, win: null };
    });
    if (this._action) SysRef.jzjctManager.sendMsg(Query.QUERY_MATCH);
    this._timer.startCount(SEARCH, 0, 100);
  }

  protected override afterClose(): void {
    this._action = false;
    this._timer.stopCount();
  }

  /** One more lantern is lit each second. */
  private _render(left: number): void {
    const { lamp0, lamp1, lamp2, labTime } = this._ui;
    labTime.text = `${left}`;
    // Three seconds left light 3 - 3 + 1 = 1 lantern, two light 2, one lights all 3.
    for (const [i, lamp] of [lamp0, lamp1, lamp2].entries()) lamp.visible = i < SEARCH / 1000 - left + 1;
  }
}
