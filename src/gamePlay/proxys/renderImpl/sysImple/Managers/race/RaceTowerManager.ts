/*
 * Runs the camp towers: it lists the floors of one race, decides whether a tap fights, sweeps or
 * buys a try, and shows the results. 16.62 replaces the state from which the list, the tries and
 * the red dots are computed. A tap on a floor goes through _enter and _start, which leaves the
 * floor in format for the line-up to read. After a fight, 16.64 brings the prizes and
 * RaceTowerField calls openRwd to show them, while a sweep is shown straight from 16.65. After a
 * purchase, 16.66 takes up the remembered floor again.
 */
import type { LeftToday, ManagerBase as Manager, TriesLeft } from '#game';
import {
  askToPay,
  CardCamp,
  ChlgFailPanel,
  ChlgRwdPanel,
  eTeQuanType,
  GamePlayTpl,
  IntroPanel,
  ItemGetPanel,
  ItemTool,
  isWanted,
  ManagerBase,
  MapActType,
  QueryTools,
  RDBinder,
  RDType,
  SendMsgTools,
  StrTools,
  SysRef,
  Time,
  TimerCountMode,
  TimerServer,
  triesOf,
  UIStage,
  WealthType,
} from '#game';
import type { stBaseItemInfo, stQueryRank_Ret, stZZTInfo } from '#netData';
import { shilianzhita6UI } from '#views';
import { RaceTowerFormat } from './RaceTowerFormat';
import type { RaceFloor } from './RaceTowerItem';
import { RaceTowerOpenTpl } from './RaceTowerOpenTpl';
import { RaceTowerRankPanel } from './RaceTowerRankPanel';
import { RaceTowerTpl } from './RaceTowerTpl';
import { RACE_FUNCTION, RACE_RANKING, RACE_TEAM, RaceAsk, raceTries } from './raceTower';

const NO_BUYS = 1990; // 今日购买次数已用完
const ASK_PRICE = 1994; // 是否花费&0&鸣玉购买1次挑战？
const RULES = 65224000; // 1. 每座塔只在自己的日子开门，周日全部开放。 2. 上阵的英雄里，要有几位是这…
const NONE = -1;
/** Floors come into the list by so many. */
const BLOCK = 5;
const SUNDAY = 0;

/** The towers of the camps: each lets in heroes of its own on its days of the week. */
export class RaceTowerManager extends ManagerBase<shilianzhita6UI> {
  static override readonly FUN_ID = RACE_FUNCTION;
  /** The floor of the battle, the sweep or the purchase under way. */
  format: RaceTowerTpl | null = null;
  /** A purchase leads on to that floor. */
  auto = false;
  private _info: Pick<stZZTInfo, 'wave' | 'daybuytime' | 'dayfighttime' | 'myScore'> = {
    wave: 1,
    daybuytime: 0,
    dayfighttime: 0,
    myScore: 0,
  };
  /**
   * Maps a race to the highest floor cleared in its tower; a race without an entry counts as 0.
   */
  private readonly _cleared = new Map<number, number>();
  private _race = NONE;
  /**
   * Prizes of a fight wait here from 16.64 until openRwd shows the result; renderRwd empties them
   * so that they can't turn up again after the next one.
   */
  private _prizes: readonly stBaseItemInfo[] = [];
  private readonly _timer = new TimerServer(TimerCountMode.COUNT_DOWN, true, '');

  constructor() {
    super(shilianzhita6UI);
    this._timer.timerListener = (ms) => {
      if (this.isOpen) this._ui.labTime.text = TimerServer.getDownStrBySec2(ms);
    };
  }

  protected override initManager(): void {
    this.follow({
      '16.62': this._synced,
      '16.64': ({ prizeitems, thecode }) => {
        SendMsgTools.msgByOper('16.64', thecode);
        if (thecode === 0) this._prizes = prizeitems;
      },
      '16.65': ({ prizeitems, thecode }) => {
        SendMsgTools.msgByOper('16.64', thecode);
        if (thecode === 0) this.renderRwd(prizeitems, true, true);
      },
      '16.66': ({ thecode }) => {
        SendMsgTools.msgByOper('16.64', thecode);
        if (thecode === 0) this._goOn();
      },
      '16.2': this._rankingCame,
      '2.47': this.checkTip,
      // It may bring tries.
      privilegeBuyOk: this.checkTip,
      '28.29': () => {
        UIStage.getMe().closeWithFree(this);
        this.checkTip();
      },
    });
    // It must hear of the line-ups from the first one on.
    RaceTowerFormat.getMe();
    SysRef.funcopenManager.registerFunOpenListener(RACE_FUNCTION, () => this.checkTip());
  }

  // --- Tries of the day
  get tries(): TriesLeft {
    const { daybuytime: bought, dayfighttime: used } = this._info;
    const { spMallManager } = SysRef;
    const more = {
      free: spMallManager.getValueByType(eTeQuanType.ETQT_ZZT_FREE),
      buys: spMallManager.getValueByType(eTeQuanType.ETQT_ZZT_BUY),
    };
    return triesOf(raceTries, { bought, used }, (id) => GamePlayTpl.queryValueByID(id), more);
  }
  get canCha(): boolean {
    return this.tries.left > 0;
  }
  get canBuy(): boolean {
    return this.tries.buys > 0;
  }
  get price(): number {
    return this.tries.price;
  }
  get myScore(): number {
    return this._info.myScore;
  }
  get leftToday(): LeftToday {
    const { free, left } = this.tries;
    // The total never falls below what is left: with 2 free tries and 3 left it reads 3/3, not
    // 3/2.
    return { left, all: Math.max(free, left) };
  }

  /** All towers are open on Sundays. */
  isOpenToday(race: number): boolean {
    const day = Time.now.weekday;
    return day === SUNDAY || RaceTowerOpenTpl.getAll().some((row) => row.race === race && row.time.includes(day));
  }

  openRace(race: number): void {
    this._race = race;
    this.openMe();
  }

  protected override initPanel(): void {
    const { btnClose, btnIntro, btnRank } = this._ui;
    const page: Manager = SysRef.raceMainPanel;
    UIStage.getMe().setFriend(this, page);
    btnRank.on('click', this, () => this.sendRpcNotice('16.1', { _type: RACE_RANKING }));
    btnIntro.on('click', this, () => IntroPanel.getMe().showIntro(RULES));
    btnClose.on('click', this, () => {
      this.closeMe();
      page.openMe();
    });
  }

  protected override afterOpen(): void {
    super.afterOpen();
    // Opened without openRace, the panel has no race yet and falls back to race 0.
    if (this._race === NONE) this._race = 0;
    this._render();
    // Counts down to the start of the next day; afterClose stops it.
    this._timer.startCount(TimerServer.getNextDay(false) - Time.nowMs);
  }

  protected override afterClose(): void {
    super.afterClose();
    this._timer.stopCount();
  }

  private _render(): void {
    const { _race: race, _ui } = this;
    const floors = RaceTowerTpl.floorsOf(race, this._info.wave);
    const cleared = this._cleared.get(race) ?? 0;
    // There may be no floors for this race and round, in which case the picture and the skills
    // stay empty.
    const [first] = floors;
    _ui.labCamp.text = CardCamp.getNameTitle(race, false);
    _ui.labName.text = `第${StrTools.toChineseNumber(this._info.wave)}轮`;
    _ui.imgBg.resID = first ? `${first.bossSign}.png` : '';
    _ui.listSkill.array = (first?.bossSkill ?? []).map(([dwBaseId, dwLevel = 1]) => ({
      ...QueryTools.readSkillTemplate({ dwBaseId, dwLevel }),
      act: true,
    }));
    // Shows whole blocks up to the one that holds the next floor: 4 cleared floors give 5 lines, 5
    // give 10, and 7 also give 10.
    const shown = floors.slice(0, BLOCK * (Math.floor(cleared / BLOCK) + 1));
    _ui.listStage.array = shown.map(
      (tpl): RaceFloor => ({
        tpl,
        com: tpl.order <= cleared,
        lock: tpl.order > cleared + 1,
        go: () => this._enter(tpl),
      }),
    );
    // The index of the last cleared floor, so the next one to fight for comes right after it: 7
    // cleared scroll to index 6.
    _ui.listStage.scrollTo(Math.max(0, cleared - 1));
    const { buys, free, left } = this.tries;
    _ui.labCount.text = `${left}/${Math.max(free, left)}`;
    _ui.labBuy.text = `${buys}`;
  }

  // --- A floor is fought for or swept
  private _enter(floor: RaceTowerTpl): void {
    // A try that is left is used first, then a purchase is offered, and only when both have run
    // out does the player get a refusal. Sweeps need a try just as fights do.
    if (this.canCha) {
      this._start(floor);
      return;
    }
    if (!this.canBuy) {
      SendMsgTools.messageLocalText(NO_BUYS);
      return;
    }
    // Nobody pays for a fight that can't be.
    if (!this._isCleared(floor) && !RaceTowerFormat.getMe().canFill(floor)) return;
    askToPay(StrTools.getLocalText(ASK_PRICE, [this.price]), { id: WealthType.YB, count: this.price }, () => {
      // Set only once the player agrees to pay. The purchase request doesn't name a floor, so
      // these two fields are all that leads 16.66 back to the right one.
      this.format = floor;
      this.auto = true;
      this.sendRpcNotice('16.63', { querytype: RaceAsk.BUY });
    });
  }

  private _start(floor: RaceTowerTpl): void {
    const { order, race, round } = floor;
    const ask = (querytype: number): void =>
      this.sendRpcNotice('16.63', { querytype, parm1: race, parm2: round, parm3: order });
    // The second callback goes through _enter, not _start, so another round checks the tries again
    // and may offer a purchase.
    const fight = (): void =>
      SysRef.raceTowerField.challenge(
        () => ask(RaceAsk.FIGHT),
        () => this._enter(floor),
      );
    // Must come before openID: on opening, the line-up reads format for the camp and the number of
    // heroes it has to ask for.
    this.format = floor;
    if (this._isCleared(floor)) ask(RaceAsk.SWEEP);
    else RaceTowerFormat.getMe().openID(RACE_TEAM, fight, { battle: floor.insid }, true, false);
  }

  private _isCleared({ order, race }: RaceTowerTpl): boolean {
    return order <= (this._cleared.get(race) ?? 0);
  }

  private _goOn(): void {
    const { auto, format } = this;
    // Cleared before starting, so one purchase leads on to one start; a 16.66 that comes without
    // auto starts nothing.
    this.auto = false;
    if (auto && format) this._start(format);
  }

  // --- Results
  openRwd(win: boolean, insid: number): void {
    this.renderRwd(this._prizes, win, false, insid);
  }

  renderRwd(items: readonly stBaseItemInfo[], win = true, sweep = false, insid = 0): void {
    this._prizes = [];
    // Split into items for the panel of a won fight; a sweep shows the list as it came, and
    // nothing if it is empty.
    const rwds = items.flatMap(({ itemcount, itemid }) => ItemTool.splitAsItems(`${itemid}_${itemcount}`));
    if (sweep) {
      if (items.length) ItemGetPanel.showPanel(items);
    } else if (win) ChlgRwdPanel.getMe().showPanel({ rwds }, MapActType.RACETOWER, false, insid);
    else ChlgFailPanel.getMe().showPanel(MapActType.RACETOWER, insid);
  }

  checkTip(): void {
    const isOpen = SysRef.funcopenManager.sysAvailable(RACE_FUNCTION) && this.canCha;
    let isAny = false;
    // Runs through all towers without stopping at the first open one, because each has a dot of
    // its own to set or clear. The shared dot is lit if at least one of them is.
    for (const { race } of RaceTowerOpenTpl.getAll()) {
      const isDue = isOpen && this.isOpenToday(race);
      isAny ||= isDue;
      RDBinder.invite(this, this.dotOf(race), isDue);
    }
    RDBinder.invite(this, RDType.PRACTICE_TOWER, isAny);
  }

  dotOf(race: number): number {
    // The camp's place in campArr plus one, so a camp at index 2 gets 3, and 0 is left for a race
    // that isn't in the list.
    return RDType.genType(RACE_FUNCTION, 0, 1 + CardCamp.campArr.indexOf(race));
  }

  private _synced({ orders, ...info }: stZZTInfo): void {
    this._info = info;
    // Emptied first, so a tower missing from the new orders goes back to no cleared floors and
    // keeps no old number.
    this._cleared.clear();
    for (const { itemcount, itemid } of orders) this._cleared.set(itemid, Number(itemcount));
    if (this.isOpen) this._render();
    this.checkTip();
  }

  private _rankingCame({ _type, info, retmsgValid }: stQueryRank_Ret): void {
    const panel = RaceTowerRankPanel.getMe();
    // The answer is used only if it is for this ranking and either this panel or the ranking
    // itself is still open.
    if (retmsgValid && _type === RACE_RANKING && (this.isOpen || panel.isOpen) && isWanted('16.1', panel))
      panel.showPanel(info);
  }
}
