/*
 * Shows which camp the player fights for, counts down to the next sign-up or contest, and sends
 * the request to sign up. `render` redraws everything from the status held by
 * `SysRef.factionSuremeManager`; it runs on opening and on each notice that this status has
 * changed, so nothing about the contest is stored here but the timer. Both countdowns rest on
 * `getNextEntryTime`, which `SupremeTopInfo` calls too, for the date it shows.
 */
import type { PointerInput } from '#engine';
import {
  CardCamp,
  CardTool,
  IntroPanel,
  ManagerBase,
  ModelBox,
  MyLogicData,
  modelOf,
  ownDuelist,
  ServerDate,
  SysRef,
  TabNav,
  TimerCountMode,
  TimerServer,
  TplTable,
  UITools,
} from '#game';
import { zhenyingzhizun1UI } from '#views';
import { CampSupremeCmd } from './CampSupremeCmd';
import { CampSupremeParameter } from './CampSupremeParameter';
import { SupremeBatHeroTip } from './SupremeBatHeroTip';
import { SupremeBatRwd } from './SupremeBatRwd';
import { SupremeRankRwdTpl } from './SupremeRankRwdTpl';
import { OpenStatus, SupremeAsk } from './supremeRules';

const RULES = 67942000; // 1. 每周一、周三、周五晚九点开场，当天开场前都能报名。 2. 你最强的六位同族…
const WEEK = 7;

/** The first tab: whose camp the player fights for, and signing up. */
export class SupremeEntry extends ManagerBase<zhenyingzhizun1UI> {
  private readonly _timer = new TimerServer(TimerCountMode.COUNT_DOWN, true, '[hour]:[mm]:[ss]');

  constructor() {
    super(zhenyingzhizun1UI);
    this._timer.timerListener = (_, text) => {
      // The timer can report while the panel is not open, so the label is written only when it is.
      if (this.isOpen) this._ui.timeLeft.text = text;
    };
  }

  protected override initManager(): void {
    const { ENTRY } = CampSupremeParameter;
    TabNav.addCoInfo('tabSupremeB', ENTRY, this, 'boxEntry', this.beforeOpen, SysRef.factionSuremeManager);
    this.followOpen({ [CampSupremeCmd.APPLICATION_STATUS_CHNAGE]: this.render });
  }

  /** For whom the player fights next: between contests others may have become stronger. */
  get camp(): number {
    const { camphero = [], status } = SysRef.factionSuremeManager.status ?? {};
    // The first of `camphero` decides only while the status is CLOSED. In any other status, with
    // no status yet or with an empty list, `hero` is undefined and `MyCamp` answers.
    const [hero] = status === OpenStatus.CLOSED ? camphero : [];
    return hero ? CardTool.genCard(hero.cardid, hero.lv).Camp : SysRef.supremeBattle.MyCamp;
  }

  /** Ms until players can sign up, 0 while they can; `later` leaves out the day that has begun, unless the player still can. */
  getNextEntryTime(later = false): number {
    const now = new ServerDate(MyLogicData.data.srvSysMS);
    // With `later`, today counts only while the status is still OPEN: someone who has signed up is
    // sent on to the next day.
    const isDone = later && SysRef.factionSuremeManager.status?.status !== OpenStatus.OPEN;
    // Day 7 is included because today's weekday may be the only one listed: once today is over,
    // its next turn is a full week away.
    for (let day = 0; day <= WEEK; day++) {
      const begin = now.startOfDay().addDays(day);
      const isOver = day === 0 && (isDone || now.hour >= CampSupremeParameter.entryOverHour);
      // On a day that has already begun the difference is negative, and 0 then means "now". If
      // `entryOverHour` is 21, 20:00 on a listed day gives 0, while 21:30 skips today and gives
      // the time to midnight of the next listed day.
      if (!isOver && CampSupremeParameter._weekDayArr.includes(begin.weekday)) return Math.max(0, begin.ms - now.ms);
    }
    // Reached only if no day of the coming week is listed. Callers have to tell this -1 from the 0
    // of an open sign-up.
    return -1;
  }

  /** Ms until the next contest begins: in the evening of a day on which players sign up. */
  getNextContestTime(): number {
    const now = MyLogicData.data.srvSysMS;
    // While sign-up is open the wait is 0 and this is today; otherwise it is midnight of the next
    // listed day. With `entryOverHour` 21, at 20:00 on a listed day the result is one hour,
    // 3600000 ms.
    const day = new ServerDate(now + this.getNextEntryTime());
    return day.at(CampSupremeParameter.entryOverHour).ms - now;
  }

  protected override initPanel(): void {
    this._ui.campBox.on('click', this, this._explain);
    const first = TplTable.getTbl(SupremeRankRwdTpl)
      .getFlattenList()
      .find(({ rank }) => rank === 1);
    // Without a row for rank 1 the list is emptied.
    this._ui.listPrize.array = first?.rwds.map((item) => ({ item })) ?? [];
  }

  protected override afterOpen(): void {
    super.afterOpen();
    this._ui.modelOwn.getComponent(ModelBox).show(modelOf(ownDuelist()));
    this.render();
  }

  protected override afterClose(): void {
    super.afterClose();
    // `render` starts the count again at the next opening.
    this._timer.stopCount();
  }

  render(): void {
    if (!this.isOpen) return;
    const { _ui } = this;
    const { camp } = this;
    const { status } = SysRef.factionSuremeManager;
    // Until a status has arrived, the panel looks as it does between contests.
    const open = status?.status ?? OpenStatus.CLOSED;
    UITools.showViewSwitcherByName(_ui.campBox, `${camp}`);
    _ui.labCamp1.text = `${CardCamp.getName2(camp)}族`;
    _ui.labCamp2.text = '你最强的六位同族英雄都在这一族，只有他们能上阵';
    _ui.btnEntry.label = CampSupremeParameter.entryLabel(open);
    _ui.btnEntry.disabled = open === OpenStatus.CLOSED || open === OpenStatus.SIGNED;
    _ui.btnEntry.visible = open !== OpenStatus.CLOSED;
    _ui.boxPrize.visible = open === OpenStatus.CLOSED;
    _ui.boxTip.visible = open === OpenStatus.SIGNED;
    _ui.boxTime.visible = open !== OpenStatus.RUNS;
    const untilSignUp = this.getNextEntryTime();
    // 0 means sign-up is open now, so the label and the count both turn to the start of the
    // contest. The two lines must test the same value, or the label would name the wrong
    // countdown.
    _ui.labWait.text = untilSignUp ? '距报名' : '距开赛';
    if (open !== OpenStatus.RUNS) this._timer.startCount(untilSignUp || this.getNextContestTime());
    else this._timer.stopCount();
  }

  protected override mouse_click({ target: { name } }: PointerInput): void {
    this.tapped(name, {
      btnIntro: () => IntroPanel.getMe().showIntro(RULES),
      btnRwd: () => SupremeBatRwd.getMe().openMe(),
      btnRank: () => this._ask(SupremeAsk.Rank),
      btnLineup: () => SysRef.supremeBattle.lineUp(),
      btnEntry: () => this._enter(),
    });
  }

  private _enter(): void {
    const { factionSuremeManager: window } = SysRef;
    // The same button does both jobs: during a contest it leads to the battle view, otherwise it
    // asks to sign up. `render` hides it when CLOSED and disables it when SIGNED, so the request
    // is left for OPEN.
    if (window.status?.status === OpenStatus.RUNS) window.showView(CampSupremeParameter.BATTLE);
    else this._ask(SupremeAsk.Application);
  }

  private _ask(operate: number): void {
    this.sendRpcNotice(CampSupremeCmd.OPERATE, { operate, onlyid: MyLogicData.roleOnlyId });
  }

  /** Who has decided for which camp the player fights. */
  private _explain(): void {
    const heroes = SysRef.factionSuremeManager.status?.camphero ?? [];
    SupremeBatHeroTip.getMe().open(heroes.map(({ cardid, lv }) => CardTool.genCard(cardid, lv)));
  }
}
