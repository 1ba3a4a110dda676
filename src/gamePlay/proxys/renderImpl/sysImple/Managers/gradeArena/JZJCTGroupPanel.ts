/*
 * Shows the matches of the peak by stage, either as a list or as a tree. A stage tab sets _stage
 * and sends the queries; the '32.15' replies fill _cells, and _renderParts then labels the part
 * tabs and lets _renderCells choose between list and tree. The parts and the tree are worked out
 * from _cells at each read, so nothing derived has to be kept in step.
 */
import type { Bracket, BracketBout } from '#game';
import { ManagerBase, SysRef, UIStage } from '#game';
import { juezhanchongtian11UI } from '#views';
import type { PeakCell } from './customizers';
import { fightsOf } from './fightsOf';
import { PEAK_STATUS, PeakQuery } from './gradeRules';
import { JZJCTGuessPanel } from './JZJCTGuessPanel';
import { JZJCTSpectators } from './JZJCTSpectators';
import { duelistOf } from './pairingView';
import { roundName, stageName } from './peakView';

/** Stages whose single round is shown in two halves. */
const HALVES = ['上半区', '下半区'];
/**
 * _renderParts fills or hides this many tabs; a fourth part would have no tab to stand on.
 */
const MOST_PARTS = 3;
/** The round of the peak in which the last eight meet. */
const QUARTERS = 3;
const { FIGHT_32, FIGHT_128, FIGHT_FINAL } = PEAK_STATUS;

/** Who meets whom in the peak, stage by stage, and from the last eight on as a tree. */
export class JZJCTGroupPanel extends ManagerBase<juezhanchongtian11UI> {
  /**
   * Matches by period. A reply replaces the whole list of its period, and an empty reply is
   * dropped, as it has no first cell to tell the period.
   */
  private readonly _cells = new Map<number, readonly PeakCell[]>();
  private _stage = 0;

  constructor() {
    super(juezhanchongtian11UI);
  }

  protected override initManager(): void {
    this.followOpen({
      '32.10': this._query,
      '32.15': ({ info }) => {
        if (info[0]) this._cells.set(info[0].period, info);
        this._renderParts();
      },
    });
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
    const { _ui } = this;
    _ui.tabStage.on('select', this, this._ask);
    _ui.tabPart.on('select', this, this._renderCells);
    _ui.boxBracket.on('lookAtBout', this, this._look);
  }

  protected override afterOpen(): void {
    this._cells.clear();
    const { peakStatu = 0 } = SysRef.jzjctManager.topdata ?? {};
    // Stage numbers start one above the tab indexes, hence the -1. The clamp keeps a state before
    // the first stage, or a missing one, on the first tab.
    this._ui.tabStage.selectedIndex = Math.min(Math.max(peakStatu, FIGHT_128), FIGHT_FINAL) - 1;
    // Covers the case in which the right tab was selected already. The cells have just been
    // cleared, so _ask doesn't stop at its early return.
    this._ask();
  }

  private _ask(): void {
    const stage = this._ui.tabStage.selectedIndex + 1;
    // A stage that is shown and known isn't asked for twice. One whose cells haven't come yet is
    // asked for again.
    if (stage === this._stage && this._cells.has(stage)) return;
    this._stage = stage;
    this._query();
    this._renderParts();
    // The stage of several rounds opens on the latest one known: three rounds give index 2, none
    // give 0.
    this._ui.tabPart.selectedIndex = stage === FIGHT_32 ? Math.max(0, this._parts.length - 1) : 0;
  }

  private _query(): void {
    const stage = this._stage;
    // The tree begins in one stage and ends in the next.
    for (const each of stage >= FIGHT_32 ? [FIGHT_32, FIGHT_FINAL] : [stage])
      SysRef.jzjctManager._sendMsg(PeakQuery.QUERY_GROUP, each);
  }

  /** Its rounds, or the halves of the only one. */
  private get _parts(): readonly (readonly [name: string, cells: readonly PeakCell[]])[] {
    const cells = this._cells.get(this._stage) ?? [];
    // The final stage has no parts, as it is shown as a tree.
    if (this._stage === FIGHT_FINAL || !cells.length) return [];
    if (this._stage !== FIGHT_32)
      return HALVES.map((name, half) => [name, cells.filter(({ belongtype }) => belongtype === half)]);
    // A Set keeps the order of first appearance, so the tabs follow the order of the cells in the
    // reply.
    const rounds = [...new Set(cells.map(({ roundid }) => roundid))];
    return rounds.map((round) => [roundName(round), cells.filter(({ roundid }) => roundid === round)]);
  }

  private _renderParts(): void {
    const { tabPart } = this._ui;
    const parts = this._parts;
    for (let i = 0; i < MOST_PARTS; i++) {
      tabPart.items[i].visible = i < parts.length;
      tabPart.items[i].label = parts[i]?.[0] ?? '';
    }
    // Fewer parts than before could leave the index past the end. With no parts, parts.length - 1
    // is -1, and the outer max brings it back to 0.
    tabPart.selectedIndex = Math.max(0, Math.min(tabPart.selectedIndex, parts.length - 1));
    this._renderCells();
  }

  private _renderCells(): void {
    const { boxBracket, boxMatches, listMatch, tabPart } = this._ui;
    const tree = this._tree;
    // The final stage shows the tree once it has a cell, and until then an empty list. In the
    // stage before it, the third tab stands for the last eight and shows the tree too.
    const isTree =
      this._stage === FIGHT_FINAL
        ? tree.length > 0
        : this._stage === FIGHT_32 && tabPart.selectedIndex === QUARTERS - 1;
    boxBracket.visible = isTree;
    boxMatches.visible = !isTree;
    if (isTree) this._renderTree(tree);
    else listMatch.array = [...(this._parts[tabPart.selectedIndex]?.[1] ?? [])];
  }

  /** The matches from the last eight on, as far as they are known. */
  private get _tree(): readonly PeakCell[] {
    const inOrder = (a: PeakCell, b: PeakCell): number => a.roundid - b.roundid || a.cellID - b.cellID;
    const quarters = (this._cells.get(FIGHT_32) ?? []).filter(({ roundid }) => roundid === QUARTERS);
    // filter has made a new array for the quarters, but the final's list is the kept one, so it is
    // copied before sort changes it in place.
    return [...quarters.sort(inOrder), ...[...(this._cells.get(FIGHT_FINAL) ?? [])].sort(inOrder)];
  }

  private _renderTree(tree: readonly PeakCell[]): void {
    const mayBet = !!SysRef.jzjctManager.topdata?.hasBet;
    const bouts: Bracket = tree.map((cell): BracketBout => {
      const { left, period, right, roundid, winSide } = cell;
      const sides = [left, right].map((side) => side && duelistOf(side));
      const round = `${stageName(period)} · ${roundName(roundid)}`;
      // A negative winSide means undecided: no score is given, and the button appears only while
      // there is something to bet on.
      if (winSide < 0) return { sides, winSide, round, ...(mayBet && { action: '去竞猜' }) };
      // Counts the fights won by each side: winners 0, 1, 0 give a score of 2 to 1.
      const wins = [0, 1].map((side) => fightsOf(cell).filter(({ winside }) => winside === side).length);
      return {
        sides,
        winSide,
        round,
        score: wins,
        action: '看战报',
      };
    });
    this._ui.boxBracket.dataSource = bouts;
  }

  private _look(at: number): void {
    // The index counts in the order of _tree, the same that _renderTree handed to the bracket.
    // Changing the sort in one place only would open the wrong match.
    const cell = this._tree[at];
    const { topdata } = SysRef.jzjctManager;
    if (cell && cell.winSide >= 0) JZJCTSpectators.getMe().showPanel(fightsOf(cell));
    else if (topdata) JZJCTGuessPanel.getMe().OpenPanel(topdata);
  }
}
