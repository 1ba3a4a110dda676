import { report, timer } from '#engine';
import type { FightResult, Got } from '#game';
import {
  ChlgFailPanel,
  floatGains,
  InsTpl,
  ItemGetPanel,
  ManagerBase,
  MapSwitchTool,
  NetUtils,
  SendMsgTools,
  StrTools,
  SysRef,
  UIStage,
} from '#game';
import type { pbQueryFightResult, pbQueryFightResultRet, stBaseItemInfo } from '#netData';
import type { FightRecord } from './FightRecord';
import type { CombatFieldBase } from './field/CombatFieldBase';
import { LeftBattle } from './LeftBattle';

/** May answer true to a result that shows no panel: then the mode itself goes on with its screen. */
type ResultHandler<C> = (this: C, ret: pbQueryFightResultRet, row: InsTpl) => unknown;

interface Awaited {
  readonly field: CombatFieldBase;
  readonly request: Partial<pbQueryFightResult>;
  readonly insid: number;
}

/** Codes of "7.13" that the player is told of. Others that aren't 0 say that no panel follows. */
const FAULTS: readonly number[] = Object.values({ EC_NORESULT: 1, EC_NODATA: 2, EC_ERRTYPE: 3, EC_ETC: 10 });
/** Ms that a battle's screen stays without a result. */
const PATIENCE = 20_000;
/** Ms between two looks whether a result can be shown. */
const PAUSE = 200;
/** Ms after a login in which the server tells again what may have been lost. */
const TOLD_AGAIN = 2000;
const BROUGHT = 62816002; // 离开前那一仗带回来的
/** Where those battles are fought whose place only newer clients know. */
const ANYWHERE = 62816004;

/** Gives each battle to the field of its mode, and its result to who waits for that. */
export class CombatChlgManager extends ManagerBase {
  private readonly _fields = new Map<number, CombatFieldBase>();
  private readonly _results = new Map<number, { owner: object; handler: ResultHandler<object> }>();

  /** Battles that are over and whose results are still to come. */
  private _awaited: readonly Awaited[] = [];
  /** Results that came before their battles were over. */
  private readonly _early = new Map<CombatFieldBase, pbQueryFightResultRet>();
  /** What is told once nothing plays on the screen. */
  private _late: readonly (() => void)[] = [];
  private _enteredAt = 0;
  readonly left = new LeftBattle();
  /** The battle that an earlier page was closed in, while its result is asked for. */
  private _leftId = 0;

  protected override initManager(): void {
    this.follow({
      '7.11': (record) => this.handleChlgCombat(record),
      '7.13': this._handleResult,
      '7.29': ({ fights, thecode }) => thecode === 0 && this._playSeriesAnywhere(fights),
      // The player is back after the connection was lost.
      '2.47': () => {
        this._enteredAt = timer.now;
        for (const { request } of this._awaited) this.sendRpcNotice('7.12', request);
        this._leftId = 0;
        // The server may show it once more.
        timer.once(TOLD_AGAIN, this, this._askForLeft);
      },
    });
  }

  /** One for each type of `MapActType`. */
  registerChlgField(mapActType: number, field: CombatFieldBase): void {
    this._fields.set(mapActType, field);
  }

  registerChlgRetListener<C extends object>(mapActType: number, owner: C, handler: ResultHandler<C>): void {
    this._results.set(mapActType, { owner, handler: handler as ResultHandler<object> });
  }

  /** Plays a battle. `video` says where a stored one was opened from; a mode that asks gets also those whose place the tables lack. */
  handleChlgCombat(record: FightResult, isReplay = false, video = 0, asker: CombatFieldBase | null = null): void {
    const known = InsTpl.queryByID(record.insid);
    const row = known ?? InsTpl.queryByID(ANYWHERE);
    const field = (!known && asker) || this._fields.get(row?.mapActType ?? 0);
    if (!known) NetUtils.submitErrorInfo(`表里没有这场战斗：${record.insid}`);
    if (!row || !field) {
      report(`No field plays the battle ${record.insid}`);
      return;
    }
    if (!isReplay && (!field.isDue || this.isToldAgain(record, field))) return;
    if (!isReplay) this.left.begin(record.insid);
    this._leftId = 0;
    // What this field has played so far counts, too.
    if (field.chlgInfo) field.overtake();
    this._early.delete(field);
    field.setCombatInfo(record as FightRecord, row, isReplay, false, video);
    if (field.resultOnly && !isReplay) field.finishChlg(true);
    else if (field.open2Combat || !field.uiLoader?.view) this.show(field);
    else {
      field.open2Combat = true;
      field.startChlgCombat();
    }
  }

  /** No mode takes battles of several teams whose place only newer clients know: the last one shows how they went. */
  private _playSeriesAnywhere(fights: readonly FightResult[]): void {
    const [first] = fights;
    if (first && !InsTpl.queryByID(first.insid)) this.handleChlgCombat(fights.at(-1)!);
  }

  /** The player has seen it begin, and the server doesn't know that. */
  isToldAgain(record: FightResult, { origChlgInfo }: CombatFieldBase): boolean {
    if (timer.now - this._enteredAt > TOLD_AGAIN || record.insid !== origChlgInfo?.insid) return false;
    return JSON.stringify(record) === JSON.stringify(origChlgInfo);
  }

  /** Brings the screen of a battle. */
  show(field: CombatFieldBase): void {
    SysRef.funEntranceManager.changeUI2CombatMode(field);
  }

  /** The field whose screen is open. */
  get curField(): CombatFieldBase | null {
    // Asked in each frame of a battle.
    for (const field of this._fields.values()) if (field.isOpen) return field;
    return null;
  }

  /** The screens of all modes, open or not. */
  get fields(): readonly CombatFieldBase[] {
    return [...this._fields.values()];
  }

  getFieldByType(mapActType: number): CombatFieldBase | null {
    return this._fields.get(mapActType) ?? null;
  }

  /** Another battle has the screen, or how it ended: the next one would cover that. */
  isTakenFor(field: CombatFieldBase): boolean {
    const { curField } = this;
    if (!curField || curField === field) return false;
    return curField.combating || this._awaited.some((each) => each.field === curField) || UIStage.getMe().showsChlgRet;
  }

  /** Fields with a battle under way, by their types. */
  get chlgFieldListener(): Readonly<Record<number, CombatFieldBase>> {
    return Object.fromEntries([...this._fields].filter(([, field]) => field.combating));
  }

  /** False while a guided battle holds the player. */
  canJumpOut(): boolean {
    const field = this.curField;
    return !field?.combating || !field.insTpl?.guide;
  }

  /** Asks for the result of a battle, again if the connection is lost meanwhile. */
  askResult(field: CombatFieldBase, request: Partial<pbQueryFightResult>): void {
    const early = this._early.get(field);
    if (early) {
      this._early.delete(field);
      this._tellLate(() => this._show(field, early));
      return;
    }
    this._awaited = [...this._awaited, { field, request, insid: field.insTpl?.id ?? 0 }];
    timer.once(PATIENCE, this, this._giveUp);
    this.sendRpcNotice('7.12', request);
  }

  /** A panel can't be had: it may have been the one that tells how the battle ended, and leads away from there. */
  panelFailed(): void {
    const field = this.curField;
    if (UIStage.getMe().showsChlgRet || this._awaited.some((each) => each.field === field)) return;
    leave(field ?? undefined);
  }

  /** Ends the battle on the screen. */
  checkFinishChlg(): void {
    this.curField?.checkFinishChlg();
  }

  /** Skips all battles under way. */
  endBattles(): void {
    for (const field of Object.values(this.chlgFieldListener)) field.overtake();
  }

  /** The player has the input back, and must not find a battle that held it. */
  freePlayer(): void {
    const fields = Object.values(this.chlgFieldListener);
    const here = fields.find(({ mapActType }) => mapActType === MapSwitchTool.mapActID);
    this.endBattles();
    here?.endOpenPanel?.openMe();
  }

  /** A battle of this page tells its result itself. */
  private _askForLeft(): void {
    const { insid } = this.left;
    const isHere = this._awaited.length > 0 || [...this._fields.values()].some(({ chlgInfo }) => chlgInfo);
    // Who looks at a result hears the rest after it.
    if (!insid || isHere || UIStage.getMe().showsChlgRet) return;
    this._leftId = insid;
    this.sendRpcNotice('7.12', {});
  }

  private _handleResult(ret: pbQueryFightResultRet): void {
    this.left.end(ret.insid);
    if (this._leftId) {
      if (ret.insid === this._leftId && !ret.thecode) tellLeft(ret);
      this.left.end(this._leftId);
      this._leftId = 0;
      return;
    }
    const awaited = this._awaited.find(({ insid }) => insid === ret.insid) ?? this._awaited.at(0);
    const running = [...this._fields.values()].find((field) => field.awaits(ret.insid));
    if (!awaited && running) {
      this._early.set(running, ret);
      return;
    }
    this._awaited = this._awaited.filter((each) => each !== awaited);
    if (!this._awaited.length) timer.clear(this, this._giveUp);
    const show = (): void => this._show(awaited?.field, ret);
    if (this._late.length || this._plays) this._tellLate(show);
    else show();
  }

  /** Whether the server tells now how a battle ended that an earlier page was closed in: only what it has brought shows. */
  isFromBefore(insid: number): boolean {
    return this._leftId > 0 && this._leftId === insid;
  }

  /** What a battle has brought that the player had left before its end. */
  tellBrought(items: readonly Got[]): void {
    if (items.length) this._tellLate(() => showBrought(items));
  }

  /** Small gains, once the player sees no battle. */
  floatGains(items: readonly stBaseItemInfo[]): void {
    this._tellLate(() => floatGains(items));
  }

  /** Now, or when the battle on the screen is over: nothing opens over a fight. */
  afterBattle(tell: () => void): void {
    if (this._plays) this._tellLate(tell);
    else tell();
  }

  private _tellLate(tell: () => void): void {
    this._late = [...this._late, tell];
    timer.loop(PAUSE, this, this._showNext);
  }

  /** A battle or a replay is on the screen. */
  private get _plays(): boolean {
    return this.curField?.combating ?? false;
  }

  /** One after another, each when the player has seen the one before. */
  private _showNext(): void {
    if (this._plays || UIStage.getMe().showsChlgRet) return;
    const [next, ...rest] = this._late;
    this._late = rest;
    if (!rest.length) timer.clear(this, this._showNext);
    next?.();
  }

  private _show(field: CombatFieldBase | undefined, ret: pbQueryFightResultRet): void {
    const row = InsTpl.queryByID(ret.insid);
    ChlgFailPanel.getMe().brought = ret.win ? [] : ret.items;
    const listener = row ? this._results.get(row.mapActType) : null;
    const goesOn = !!row && listener?.handler.call(listener.owner, ret, row) === true;
    if (!row) field?.handleChlgRet(ret, InsTpl.queryByID(ANYWHERE)!);
    if (FAULTS.includes(ret.thecode)) SendMsgTools.msgByOper('7.13', ret.thecode);
    if (ret.thecode !== 0 && !goesOn) leave(field);
  }

  private _giveUp(): void {
    const awaited = this._awaited;
    this._awaited = [];
    for (const { field } of awaited) leave(field);
  }
}

function showBrought(items: readonly Got[]): void {
  ItemGetPanel.getMe().showPanel(items, { desc: StrTools.getLocalText(BROUGHT) });
}

/** Nobody has seen how it ended: that comes before any advice. */
function tellLeft({ insid, items, res, win }: pbQueryFightResultRet): void {
  const gains = [...res, ...items];
  const { name } = InsTpl.queryByID(insid) ?? {};
  if (!win && name) SendMsgTools.message(`${name}：惜败`);
  if (gains.length) showBrought(gains);
}

/** Nobody stays on an empty field. */
function leave(field: CombatFieldBase | undefined): void {
  if (field?.isOpen && !field.combating) field.checkCloseFieldRelative();
}
