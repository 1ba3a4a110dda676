import type { AttrPair, ShownHero } from '#game';
import {
  AttrType,
  afterTables,
  CardJob,
  CardTool,
  CardTpl,
  CoinType,
  GamePlayTpl,
  IntroPanel,
  ManagerBase,
  MyLogicData,
  neighboursOf,
  QueryTools,
  RDBinder,
  RDType,
  SendMsgTools,
  StrTools,
  SysRef,
  UIStage,
  WealthType,
} from '#game';
import type { stSyncClanGuildskill } from '#netData';
import { guildskillUI } from '#views';
import { ClanSkillBook } from './ClanSkillBook';
import { ClanSkillCmd, ClanSkillOpt } from './ClanSkillCmd';
import type { ClanSkillTpl } from './ClanSkillTpl';
import { masters } from './masters';
import { SkillResetTip } from './SkillResetTip';
import { SkillUpTip } from './SkillUpTip';
import { FLOOR, GROUPS } from './skillRules';

const GUILD = 1;
/** A result of "6.1". */
const NO_GUILD = 24;
const JOIN_FIRST = 934; // 加入宗门后开放
/** Global parameter: base steps that open the second page. */
const OPENS = 215; // 宗门技能学满多少步才开论剑页
/** Global parameter: the price of the first reset. */
const BASE_RESET = 216;
const PVP_RESET = 217;
/** Global parameter: the least that a later one costs. */
const LEAST = 218;
const FLOORS = 40;
const TOO_EARLY = 1734; // 请先将基础技能全部提升至&0&层
const LEVELS = 2559; // &0&技能：&1&/&2&
const RULES = 12; // 1. 消耗宗门贡献可以提升各职业的技能。 2. 技能对同职业的全部英雄生效。 3…
const ALL_JOBS = 69102000;
const BASE_FIRST = 69102001;
const OWN_FIRST = 69102002;
const THREE_JOBS = 69102003;
const SkillKind = { BASE: 0, PVP: 1 } as const;
/** The jobs of the tabs. */
const jobs = [CardJob.WAR, CardJob.SOR, CardJob.TANK, CardJob.PRIEST];

interface Guild {
  readonly clanManager: ManagerBase;
  readonly myClanData: { readonly ClanId: number; readonly ClanName: string };
}
const guild = neighboursOf<Guild>();

/** A node or track as its cell shows it. */
export interface SkillState {
  readonly tpl: ClanSkillTpl;
  readonly lev: number;
  readonly gray: boolean;
  /** The next one to light. */
  readonly isNext?: boolean;
  /** What comes after it. */
  readonly next?: ClanSkillTpl;
}

/** Members make the heroes of each job stronger. */
export class ClanSkillManager extends ManagerBase<guildskillUI> {
  readonly book = new ClanSkillBook();
  private _job = jobs[0];
  private _track = 1;
  /** Whose attributes heroes have now. */
  private _wasIn = false;

  constructor() {
    super(guildskillUI);
  }

  protected override initManager(): void {
    this.follow({
      [ClanSkillCmd.MSG_INFO]: afterTables(this._told),
      clanupdated: afterTables(this._membership),
      '6.1': this.closeMe,
      funcConditionInited: afterTables(this.checkTip),
      updateBagWealth: afterTables(this._paid),
      itemCmdUpdateBagItem: afterTables(this._paid),
    });
    CardTool.bindAttrByJob((job) => (guild.myClanData?.ClanId ? this.book.attrsOf(job) : []));
    CardTool.bindBounsAttr((hero) => this._attrsOfOther(hero));
  }

  /** How many levels a hero's job has. */
  getLevels(onlyId: number): number {
    const job = CardTool.getCard(onlyId)?.Tpl.job ?? 0;
    return (this.book.steps[job] ?? 0) + GROUPS.reduce((sum, order) => sum + this.book.levelOf(job, order), 0);
  }

  checkTip(): void {
    if (!SysRef.funcopenManager.sysAvailable(GUILD)) return;
    const ready = guild.myClanData.ClanId ? jobs.map((job) => this._isReady(job)) : [];
    const isOn = ready.includes(true);
    RDBinder.invite(this, RDType.CLAN, isOn);
    RDBinder.invite(this, RDType.CLAN_SKILL, isOn);
    if (this.isOpen) for (const i of [0, 1, 2, 3] as const) this._ui[`imgTip${i}`].visible = ready[i] ?? false;
  }

  override get whyClosed(): string {
    return guild.myClanData.ClanId ? super.whyClosed : StrTools.getLocalText(JOIN_FIRST);
  }

  override beforeOpen(): boolean {
    if (!SysRef.funcopenManager.panelCanOpen(GUILD, true)) return false;
    if (!guild.myClanData.ClanId) SendMsgTools.msgByOper('6.1', NO_GUILD);
    return guild.myClanData.ClanId !== 0;
  }

  /** Learns the next step of something, or tells what must come first. */
  raise(next?: ClanSkillTpl): void {
    if (!next) return;
    const { acton: clanskilltype, needAll, needFloor, needJob, order, type: jobtype } = next;
    const refusal = this.book.refusalOf(next);
    const [text, needed] = {
      0: [],
      75: [ALL_JOBS, needFloor],
      76: [BASE_FIRST, needFloor],
      77: [OWN_FIRST, needJob],
      78: [THREE_JOBS, needAll],
    }[refusal];
    if (text) SendMsgTools.messageLocalText(text, [needed]);
    else {
      const skillid = clanskilltype === SkillKind.PVP ? order : 0;
      this.sendRpcNotice(ClanSkillCmd.REQ_UP, { clanskilltype, jobtype, skillid, opttype: ClanSkillOpt.CSOT_UPGRADE });
    }
  }

  protected override initPanel(): void {
    const { _ui } = this;
    UIStage.getMe().setFriend(this, guild.clanManager);
    _ui.tabClanSkill.on('select', this, this._turnJob);
    _ui.tabType.on('select', this, this._turnPage);
    _ui.listTrack.on('select', this, (i: number) => {
      if (i < 0) return;
      this._track = i + 1;
      this.renderPanel();
    });
    for (const box of [_ui.boxSkill1, _ui.boxSkill2])
      box.on('click', this, () => SkillUpTip.getMe().open(box.dataSource));
    _ui.btnUP.on('click', this, () => {
      const isPvp = _ui.tabType.selectedIndex === SkillKind.PVP;
      this.raise(this.book.nextOf(this._job, isPvp ? this._track : 0));
    });
    _ui.btnReset.on('click', this, this._reset);
    _ui.btnAdd.on('click', this, () => CoinType.getCoinWay(WealthType.CONTRIBUTE));
    _ui.btnTip.on('click', this, () => IntroPanel.getMe().showIntro(RULES));
  }

  protected override afterOpen(): void {
    this.renderPanel();
    this.checkTip();
  }

  renderPanel(): void {
    if (!this.isOpen) return;
    const { _job: job, _ui, book } = this;
    const isPvp = _ui.tabType.selectedIndex === SkillKind.PVP;
    _ui.boxBase.visible = !isPvp;
    _ui.boxPVP.visible = isPvp;
    const order = isPvp ? this._track : 0;
    const row = book.rowOf(job, order);
    const next = book.nextOf(job, order);
    if (isPvp) this._renderPvp();
    else this._renderBase();
    const now = isPvp ? this._pvpAttrs : (row?.attrs ?? []);
    const gains = new Map(next?.attrs.map(({ type, value }) => [type, value]));
    const before = new Map(row?.attrs.map(({ type, value }) => [type, value]));
    const types = [...new Set([...now, ...(next?.attrs ?? [])].map(({ type }) => type))];
    const attrs = types.map((type) => {
      const value = now.find((attr) => attr.type === type)?.value ?? 0;
      const more = (gains.get(type) ?? before.get(type) ?? 0) - (before.get(type) ?? 0);
      return { type, value, nextValue: more ? value + more : -1 };
    });
    _ui.listAttr.array = attrs;
    _ui.labJob.text = CardJob.getName(job);
    _ui.labGoal.text = ((next ?? row)?.desc ?? '').replace(/\d+/, (floor) => StrTools.toChineseNumber(Number(floor)));
    const power = AttrType.getCPByAttrs(now);
    _ui.labCP.text = power ? `战力 +${StrTools.getCpStr(power)}` : '';
    _ui.listCost.array = next?.cost1 ?? [];
    _ui.btnUP.visible = !!next;
    _ui.imgFull.visible = !next;
    _ui.btnUP.label = isPvp ? '提升' : '点亮';
    _ui.imgTip.visible = !!next && book.isOpen(next) && !MyLogicData.isNotEnough(next.cost1);
    _ui.btnReset.visible = isPvp ? GROUPS.some((each) => book.levelOf(job, each) > 0) : (book.steps[job] ?? 0) > 0;
  }

  private get _pvpAttrs(): readonly AttrPair[] {
    return GROUPS.slice(0, 4).reduce<readonly AttrPair[]>(
      (sum, order) => AttrType.combineAttrs(sum, this.book.rowOf(this._job, order)?.attrs ?? []),
      [],
    );
  }

  /** The six nodes of the floor that the player is on. */
  private _renderBase(): void {
    const { _job: job, _ui, book } = this;
    const rows = book.rowsOf(job, 0);
    const steps = book.steps[job] ?? 0;
    const floor = Math.min(Math.floor(steps / FLOOR), Math.ceil(rows.length / FLOOR) - 1);
    for (const [i, star] of _ui.boxBase.nodes.seats.children.entries()) {
      const tpl = rows[floor * FLOOR + i];
      star.dataSource = { tpl, lev: 0, gray: tpl.order > steps, isNext: tpl.order === steps + 1 };
    }
    _ui.boxBase.dataSource = { ...masters[job], reached: steps - floor * FLOOR };
    _ui.labFloor.text = `第${StrTools.toChineseNumber(floor + 1)}层`;
    _ui.labProgress.text = `${steps}/${rows.length}`;
  }

  private _renderPvp(): void {
    const { _job: job, _ui, book } = this;
    const stateOf = (order: number): SkillState => {
      const lev = book.levelOf(job, order);
      const next = book.nextOf(job, order);
      return { tpl: (book.rowOf(job, order) ?? next)!, lev, gray: lev === 0, next };
    };
    _ui.listTrack.array = GROUPS.slice(0, 4).map(stateOf);
    _ui.listTrack.selectedIndex = this._track - 1;
    _ui.boxSkill1.dataSource = stateOf(5);
    _ui.boxSkill2.dataSource = stateOf(6);
    const reached = GROUPS.slice(0, 4).reduce((sum, order) => sum + book.levelOf(job, order), 0);
    const possible = GROUPS.slice(0, 4).reduce((sum, order) => sum + (book.rowsOf(job, order).at(-1)?.lev ?? 0), 0);
    const levels = StrTools.getLocalText(LEVELS, [CardJob.getName(job), reached, possible]);
    _ui.htmlDesc2.innerHTML = StrTools.formatHTML(levels);
    if (SkillUpTip.getMe().isOpen) SkillUpTip.getMe().showAgain(stateOf);
  }

  private _turnPage(): void {
    if (this._ui.tabType.selectedIndex === SkillKind.PVP && this._isEarly(this._job))
      this._ui.tabType.selectedIndex = SkillKind.BASE;
    this._track = 1;
    this.renderPanel();
  }

  private _turnJob(): void {
    const job = jobs[this._ui.tabClanSkill.selectedIndex];
    if (this._ui.tabType.selectedIndex === SkillKind.PVP && this._isEarly(job)) {
      this._ui.tabClanSkill.selectedIndex = jobs.indexOf(this._job);
      return;
    }
    this._job = job;
    this._track = 1;
    this.renderPanel();
  }

  /** The player hears how far the base skills must be. */
  private _isEarly(job: number): boolean {
    const steps = GamePlayTpl.queryValueByID(OPENS);
    const isEarly = (this.book.steps[job] ?? 0) < steps;
    if (isEarly) SendMsgTools.messageLocalText(TOO_EARLY, [Math.min(FLOORS, Math.ceil((steps + 1) / FLOOR))]);
    return isEarly;
  }

  private _reset(): void {
    const { _job: job, book } = this;
    const isPvp = this._ui.tabType.selectedIndex === SkillKind.PVP;
    const orders = isPvp ? GROUPS.filter((order) => book.levelOf(job, order) > 0) : [0];
    const rows = orders.flatMap((order) => book.rowOf(job, order) ?? []);
    const tpl = rows.at(-1);
    if (!tpl) return;
    const resets = (isPvp ? book.pvpResets : book.baseResets)[job] ?? 0;
    const sum = rows.reduce((price, { resetCost }) => price + (resetCost[0]?.value ?? 0), 0);
    const [first, least] = [isPvp ? PVP_RESET : BASE_RESET, LEAST].map(GamePlayTpl.queryValueByID);
    const back = new Map<number, number>();
    for (const { dwBaseId, dwCount } of rows.flatMap(({ resetBack }) => resetBack))
      back.set(dwBaseId, (back.get(dwBaseId) ?? 0) + dwCount);
    SkillResetTip.getMe().open({
      tpl,
      reset: resets ? (isPvp ? Math.max(least, sum) : sum) : first,
      back: Array.from(back, ([dwBaseId, dwCount]) => QueryTools.readItemTemplate({ dwBaseId, dwCount })),
    });
  }

  /** Holding just what it costs is no reason to call the player. */
  private _isReady(job: number): boolean {
    const { book } = this;
    const isPvpOpen = (book.steps[job] ?? 0) >= GamePlayTpl.queryValueByID(OPENS);
    return [0, ...(isPvpOpen ? GROUPS : [])].some((order) => {
      const next = book.nextOf(job, order);
      const hasMore = ({ type, value }: AttrPair): boolean => QueryTools.getQuantityOfItems(type).have > value;
      return !!next && book.isOpen(next) && [...next.cost1, ...next.cost2].every(hasMore);
    });
  }

  private _told(info: stSyncClanGuildskill): void {
    this.book.sync(info);
    this._grow();
  }

  private _membership(): void {
    const isIn = guild.myClanData.ClanId !== 0;
    if (isIn === this._wasIn) return;
    this._wasIn = isIn;
    if (!isIn) this.closeMe();
    this._grow();
  }

  private _paid(): void {
    this.checkTip();
    this.renderPanel();
  }

  private _grow(): void {
    CardTool.allAttrsChanged();
    this.checkTip();
    this.renderPanel();
  }

  /** Of a hero of another player, the base skills are known. */
  private _attrsOfOther(hero: ShownHero): readonly AttrPair[] {
    const { clanskill } = hero as { readonly clanskill?: readonly number[] };
    const job = CardTpl.queryByID(hero.cardid)?.job ?? 0;
    return clanskill?.[job] ? (this.book.rowsOf(job, 0)[clanskill[job] - 1]?.attrs ?? []) : [];
  }
}
