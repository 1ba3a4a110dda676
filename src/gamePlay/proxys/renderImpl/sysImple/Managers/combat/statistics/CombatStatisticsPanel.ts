/*
 * Adds up what each fighter of a battle record did, as damage or as healing, and shows both sides
 * ranked by it. Each of the three show methods stores one record to draw and at most one list to
 * choose from, then opens the panel. `afterOpen` sees from the lists whether to offer pages, a row
 * of battle buttons or neither. Turning a page or selecting a battle replaces `_combatInfo` and
 * draws again through `renderPanel`, as does a change of tab.
 */
import type { pbCardObjOnMap, pbStatusChangeDetail } from '#netData';
import { UIStage } from '#src/gamePlay/proxys/renderImpl/sysImple/UIStage';
import { PK10UI } from '#views';
import { CombatConst } from '../CombatConst';
import type { FightRecord } from '../FightRecord';
import { BattlePanel } from '../results/BattlePanel';
import { harmToFoes, lifeChanges } from './lifeChanges';
import type { Achieved } from './StatisticsCell';

/** A battle, or something that carries one. */
type Listed = FightRecord | { readonly fresult: { readonly fightresult: FightRecord } };

/**
 * The index of the tab that shows healing; any other index shows damage.
 */
const HEALING = 1;
/** Of a button that selects a battle. */
const BUTTON = 43;
/** The most fighters of a side that need no scrolling. */
const ROWS = 6;

/** What each fighter of a battle has done. */
export class CombatStatisticsPanel extends BattlePanel<PK10UI> {
  /**
   * The battle on show. Closing empties the two lists but leaves this one set.
   */
  private _combatInfo: FightRecord | null = null;
  /** Several to choose from. */
  private _combatInfos: readonly Listed[] = [];
  /** The battles of a match, a page each. */
  private _combatGodCast: readonly FightRecord[] = [];
  /**
   * Counts from 1, so page 1 is `_combatGodCast[0]`.
   */
  private _curIndex = 1;

  constructor() {
    super(PK10UI);
  }

  showStatistics(record: FightRecord): void {
    this._show(record, [], []);
  }

  /**
   * An empty list opens nothing; otherwise the first battle is the one on show.
   */
  showStatisticses(records: readonly Listed[]): void {
    if (records.length) this._show(recordOf(records[0]), records, []);
  }

  showStaticGod(records: readonly FightRecord[]): void {
    if (records.length) this._show(records[0], [], records);
  }

  /** All damage to the side that isn't the player's. */
  getTotalDmg(record: FightRecord): number {
    // Relics, beauties and guardians are missing from the map, so harm done to them isn't counted.
    return harmToFoes(lifeChanges(record.rounds), fightersOf(record));
  }

  /** The part of it that these changes of statuses do. */
  getBuffsDmg(
    fighters: ReadonlyMap<number, pbCardObjOnMap>,
    changes: readonly (Pick<pbStatusChangeDetail, 'changehp'> & { readonly tmpid: number })[],
  ): number {
    // `changehp` may arrive as a string, hence `Number`.
    return harmToFoes(
      changes.map(({ changehp, tmpid }) => ({ to: tmpid, life: Number(changehp) })),
      fighters,
    );
  }

  protected override initPanel(): void {
    const { _ui } = this;
    UIStage.getMe().setFree(this);
    _ui.btnConfirm.on('click', this, this.closeMe);
    _ui.btnPrev.on('click', this, () => this._turnTo(this._curIndex - 1));
    _ui.btnNext.on('click', this, () => this._turnTo(this._curIndex + 1));
    _ui.tabValueType.on('select', this, this.renderPanel);
    _ui.listBattle.on('select', this, this._select);
  }

  protected override afterOpen(): void {
    const { _combatGodCast, _combatInfos, _ui } = this;
    const { listBattle } = _ui;
    const count = _combatInfos.length;
    // Hidden first, since the panel may have shown pages before; `_turnTo` brings back those that
    // lead somewhere.
    _ui.btnPrev.visible = _ui.btnNext.visible = false;
    listBattle.visible = count > 0;
    if (_combatGodCast.length) this._turnTo(1);
    else if (count) {
      listBattle.array = _combatInfos.map((_, i) => ({ labBattle: `${i + 1}` }));
      // There is one gap fewer than there are buttons: three take 129 and two gaps.
      listBattle.width = BUTTON * count + (count - 1) * listBattle.spaceX;
      listBattle.selectedIndex = 0;
      this._select(0);
    } else this.renderPanel();
  }

  protected override afterClose(): void {
    // Otherwise `showStatistics` aside, old lists would outlive the panel that offered them.
    this._combatInfos = this._combatGodCast = [];
  }

  protected renderPanel(): void {
    const { _combatInfo: record, _ui } = this;
    if (!record) return;
    const isHealing = _ui.tabValueType.selectedIndex === HEALING;
    const done = new Map<number, number>();
    // What somebody does to themselves, by a curse they came with, is no blow.
    for (const { by, life, to } of lifeChanges(record.rounds))
      if (life > 0 === isHealing && (isHealing || by !== to)) done.set(by, (done.get(by) ?? 0) + Math.abs(life));
    // Reserves get a row only if something is recorded for them in the current tab.
    const fighters = [...fightersOf(record).values(), ...record.backobjs.filter(({ tmpid }) => done.has(tmpid))];
    // At least 1, because the cells divide by it and a battle may have no damage or healing at
    // all.
    const most = Math.max(1, ...fighters.map(({ tmpid }) => done.get(tmpid) ?? 0));
    // Fighters without an entry stay listed with 0. Both sides share `most`, so their bars can be
    // compared.
    const rows = (isOurs: boolean): Achieved[] =>
      fighters
        .filter(({ isplayerteam }) => isplayerteam === isOurs)
        .map((fighter) => ({ fighter, value: done.get(fighter.tmpid) ?? 0, most, isHealing }))
        .sort((a, b) => b.value - a.value);
    _ui.labMyName.text = record.attackername;
    _ui.labTargetName.text = record.targetname;
    const { boxSides, listSelf, listTarget } = _ui;
    listSelf.array = rows(true);
    listTarget.array = rows(false);
    // The scroll is as high as the larger side.
    const shown = Math.min(ROWS, Math.max(1, listSelf.array.length, listTarget.array.length));
    // Sides of 2 and 4 give four rows, sides of 9 and 3 give six and scrolling, empty sides still
    // one. The gap below the last row is taken off.
    boxSides.height = listSelf.height = listTarget.height = shown * listSelf.cellHeight - listSelf.spaceY;
  }

  /**
   * All three fields are written before `openMe`, because `afterOpen` chooses by them, and each
   * call replaces what the previous one left.
   */
  private _show(record: FightRecord, records: readonly Listed[], pages: readonly FightRecord[]): void {
    this._combatInfo = record;
    this._combatInfos = records;
    this._combatGodCast = pages;
    this.openMe();
  }

  /**
   * `page` must lie between 1 and the number of pages. The buttons keep to that: of three pages,
   * the first hides `btnPrev` and the third hides `btnNext`.
   */
  private _turnTo(page: number): void {
    const { _combatGodCast: pages, _ui } = this;
    this._curIndex = page;
    this._combatInfo = pages[page - 1];
    _ui.btnPrev.visible = page > 1;
    _ui.btnNext.visible = page < pages.length;
    this.renderPanel();
  }

  private _select(index: number): void {
    const chosen = this._combatInfos[index];
    // An index without a battle, such as -1 for no selection, leaves the panel as it is.
    if (!chosen) return;
    this._combatInfo = recordOf(chosen);
    this.renderPanel();
  }
}

/**
 * The wrapped form is told by its `fresult` key.
 */
const recordOf = (listed: Listed): FightRecord => ('fresult' in listed ? listed.fresult.fightresult : listed);

/** Those on the field from the start, without relics and helpers. */
function fightersOf(record: FightRecord): ReadonlyMap<number, pbCardObjOnMap> {
  const counts = ({ cardpos, tmpid }: pbCardObjOnMap): boolean =>
    !CombatConst.isRelic(cardpos) && !CombatConst.isBeauty(record, tmpid) && !CombatConst.isGuardian(record, tmpid);
  // Keyed by `tmpid`, the id by which the changes of life name their fighters.
  return new Map(record.carobjs.filter(counts).map((fighter) => [fighter.tmpid, fighter]));
}
