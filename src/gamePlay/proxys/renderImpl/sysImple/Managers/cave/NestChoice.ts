import {
  CardTool,
  ModelBox,
  MyLogicData,
  QueryTools,
  RDBinder,
  RDType,
  SendMsgTools,
  StrTools,
  SysRef,
  TimerCountMode,
  TimerServer,
} from '#game';
import type { yaoshouUI } from '#views';
import { BossCaveLevelTpl } from './BossCaveLevelTpl';
import type { BossCaveManager } from './BossCaveManager';
import { BossCaveTpl } from './BossCaveTpl';
import type { FoundBoss } from './nestRules';

const STAR = 1;
const DAY = 2;
const NEEDS_STAR = 1567; // 需要拥有[0]英雄
const NEEDS_DAY = 1570; // 需要开服第[0]天
const TO_ENTER = 1573; // 才能进入
const GO_ON = 1324; // 加入战斗

/** Which beast to look for, in which of its realms, and what that costs. */
export class NestChoice {
  private _ui: yaoshouUI | null = null;
  private _kinds: readonly (readonly BossCaveTpl[])[] = [];
  private _kind = 0;
  /** -1 is the highest that is open. */
  private _realm = -1;
  private _search = '';
  private readonly _timer = new TimerServer(TimerCountMode.COUNT_DOWN, true, '[hh]:[mm]:[ss]');

  constructor(private readonly _nests: BossCaveManager) {}

  begin(ui: yaoshouUI): void {
    this._ui = ui;
    this._kinds = BossCaveTpl.queryBoss();
    this._search = ui.btnZhan.label;
    this._timer.timerListener = (_, text) => (ui.labTime.text = `${text}后离巢`);
    ui.listBoss.on('select', this, (index: number) => {
      if (index < 0 || index === this._kind) return;
      this._kind = index;
      this._realm = -1;
      this.render();
    });
    ui.list_bossLv.on('select', this, (index: number) => this._enter(index));
  }

  end(): void {
    this._timer.stopCount();
  }

  get selected(): BossCaveTpl | null {
    return this._rows[this._realm] ?? this._rows[0] ?? null;
  }

  /** The player's own beast of this kind and realm. */
  get own(): FoundBoss | null {
    const row = this.selected;
    return row && this._nests.ownBoss(row.id, row.realm);
  }

  /** All conditions hold, or a beast of it is there already. */
  canEnter({ id, realm, realmLock }: BossCaveTpl): boolean {
    const isThere = this._nests.fightboss.some(({ boss }) => boss?.bossid === id && boss.realm === realm);
    return isThere || realmLock.every(([kind, value]) => holds(kind, value));
  }

  render(): void {
    const { _ui: ui, _nests: nests } = this;
    if (!ui || !nests.isOpen) return;
    const rows = this._rows;
    if (this._realm < 0)
      this._realm = Math.max(
        0,
        rows.findLastIndex((row) => this.canEnter(row)),
      );
    const isAlive = (row: BossCaveTpl): boolean => Number(nests.ownBoss(row.id, row.realm)?.boss?.nowhp ?? 0) > 0;
    ui.listBoss.array = this._kinds.map((kind) => {
      const own = kind.flatMap((row) => nests.ownBoss(row.id, row.realm) ?? []);
      return { tpl: kind[0], fight: kind.some(isAlive), tip: own.some((each) => nests.stFightTip(each, false)) };
    });
    ui.listBoss.selectedIndex = this._kind;
    ui.list_bossLv.array = rows.map((tpl) => ({
      tpl,
      lock: this.canEnter(tpl),
      fight: isAlive(tpl),
      name: BossCaveLevelTpl.queryByID(tpl.id, tpl.realm, 1)?.realmText ?? '',
    }));
    ui.list_bossLv.visible = rows.length > 1;
    ui.list_bossLv.selectedIndex = this._realm;
    const row = this.selected;
    if (!row || ui.boxBattle.visible) return;
    ui.labName.text = row.name;
    ui.boxModel.getComponent(ModelBox).show(row.model);
    ui.boxModel.gray = false;
    ui.listReward.array = row.reward.map((ctn) => ({ ctn }));
    this._renderSearch(row);
  }

  /** What the search for another one costs. Its dot is for what is free: a search, or a fight with the one found. */
  renderCost(): void {
    const { _ui: ui, _nests: nests, own } = this;
    const row = this.selected;
    if (!ui || !row || !nests.isOpen) return;
    const [cost] = row.exploreItem;
    const isFree = this._isFree(row);
    ui.costExplore.setItem(cost);
    const { have } = QueryTools.getQuantityOfItems(cost.dwBaseId);
    ui.btnZhan.disabled = !own && (!this.canEnter(row) || (!isFree && have < cost.dwCount));
    const canFight = own !== null && (nests.playerinfo?.fightcount ?? 0) > 0 && nests.stFightTip(own, false);
    RDBinder.invite(nests, RDType.BossCaves_explore, canFight || (isFree && this.canEnter(row)));
  }

  private get _rows(): readonly BossCaveTpl[] {
    return this._kinds[this._kind] ?? [];
  }

  private _isFree({ open }: BossCaveTpl): boolean {
    return open !== 0 && (this._nests.playerinfo?.freefindcount ?? 0) > 0;
  }

  private _renderSearch(row: BossCaveTpl): void {
    const { _nests: nests, own } = this;
    const ui = this._ui!;
    ui.box_time.visible = own !== null;
    ui.lbl_free.visible = !own && this._isFree(row);
    ui.boxCost.visible = !own && !this._isFree(row);
    ui.btnZhan.label = own ? StrTools.getLocalText(GO_ON) : this._search;
    this.renderCost();
    if (!own?.boss) {
      this._timer.stopCount();
      return;
    }
    // Whoever was just called elsewhere is on their way there.
    if (!nests.tempAssistFight) nests.selectBossOnlyId = own.boss.onlyid;
    this._timer.startCount(Math.max(0, 1000 * own.boss.endtime - MyLogicData.data.srvSysMS));
  }

  private _enter(index: number): void {
    const row = this._rows[index];
    if (!row || index === this._realm) return;
    if (this.canEnter(row)) this._realm = index;
    else SendMsgTools.message(needsOf(row));
    this.render();
  }
}

const holds = (kind: number, value: number): boolean =>
  kind === STAR ? SysRef.cardBagManager.maxStar >= value : kind !== DAY || MyLogicData.data.openSrvDay > value;

function needsOf({ realmLock }: BossCaveTpl): string {
  const needs = realmLock
    .filter(([kind, value]) => !holds(kind, value))
    .map(([kind, value]) =>
      kind === STAR ? words(NEEDS_STAR, CardTool.starWords(value)) : words(NEEDS_DAY, value + 1),
    );
  return `${needs.join('，')}${StrTools.toStr(TO_ENTER)}`;
}

const words = (id: number, value: string | number): string => StrTools.params2Str(StrTools.toStr(id), [value]);
