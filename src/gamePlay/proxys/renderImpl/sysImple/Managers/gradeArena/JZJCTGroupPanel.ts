import type { Bracket, BracketBout } from '#game';
import { faceOf, ManagerBase, StrTools, SysRef, shieldOf, Texts, UIStage } from '#game';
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
const MOST_PARTS = 3;
/** The round of the peak in which the last eight meet. */
const QUARTERS = 3;
const { FIGHT_32, FIGHT_128, FIGHT_FINAL } = PEAK_STATUS;

/** Who meets whom in the peak, stage by stage, and from the last eight on as a tree. */
export class JZJCTGroupPanel extends ManagerBase<juezhanchongtian11UI> {
  private readonly _cells = new Map<number, readonly PeakCell[]>();
  private _stage = 0;
  private _chosen = 0;

  constructor() {
    super(juezhanchongtian11UI);
  }

  protected override initManager(): void {
    this.followOpen({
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
    _ui.btnBout.on('click', this, this._look);
    for (const [i, look] of _ui.boxBracket.nodes.looks.children.entries())
      look.on('click', this, () => {
        this._choose(i);
        this._look();
      });
  }

  protected override afterOpen(): void {
    this._cells.clear();
    const { peakStatu = 0 } = SysRef.jzjctManager.topdata ?? {};
    this._ui.tabStage.selectedIndex = Math.min(Math.max(peakStatu, FIGHT_128), FIGHT_FINAL) - 1;
    this._ask();
  }

  private _ask(): void {
    const stage = this._ui.tabStage.selectedIndex + 1;
    if (stage === this._stage && this._cells.has(stage)) return;
    this._stage = stage;
    // The tree begins in one stage and ends in the next.
    for (const each of stage >= FIGHT_32 ? [FIGHT_32, FIGHT_FINAL] : [stage])
      SysRef.jzjctManager._sendMsg(PeakQuery.GROUP, each);
    this._renderParts();
    this._ui.tabPart.selectedIndex = stage === FIGHT_32 ? Math.max(0, this._parts.length - 1) : 0;
  }

  /** Its rounds, or the halves of the only one. */
  private get _parts(): readonly (readonly [name: string, cells: readonly PeakCell[]])[] {
    const cells = this._cells.get(this._stage) ?? [];
    if (this._stage === FIGHT_FINAL || !cells.length) return [];
    if (this._stage !== FIGHT_32)
      return HALVES.map((name, half) => [name, cells.filter(({ belongtype }) => belongtype === half)]);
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
    tabPart.selectedIndex = Math.max(0, Math.min(tabPart.selectedIndex, parts.length - 1));
    this._renderCells();
  }

  private _renderCells(): void {
    const { boxMatches, boxTree, listMatch, tabPart } = this._ui;
    const tree = this._tree;
    const isTree =
      this._stage === FIGHT_FINAL
        ? tree.length > 0
        : this._stage === FIGHT_32 && tabPart.selectedIndex === QUARTERS - 1;
    boxTree.visible = isTree;
    boxMatches.visible = !isTree;
    if (isTree) this._renderTree(tree);
    else listMatch.array = [...(this._parts[tabPart.selectedIndex]?.[1] ?? [])];
  }

  /** The matches from the last eight on, as far as they are known. */
  private get _tree(): readonly PeakCell[] {
    const inOrder = (a: PeakCell, b: PeakCell): number => a.roundid - b.roundid || a.cellID - b.cellID;
    const quarters = (this._cells.get(FIGHT_32) ?? []).filter(({ roundid }) => roundid === QUARTERS);
    return [...quarters.sort(inOrder), ...[...(this._cells.get(FIGHT_FINAL) ?? [])].sort(inOrder)];
  }

  private _renderTree(tree: readonly PeakCell[]): void {
    const bouts: Bracket = tree.map(({ left, right, winSide }): BracketBout => {
      // The mark of a server would not fit below a medal.
      const sides = [left, right].map((side) => {
        const who = duelistOf(side);
        return side && { ...who, name: who.name.replace(/^s\d+\./, '') };
      });
      return { sides, winSide };
    });
    this._ui.boxBracket.dataSource = bouts;
    const next = tree.findIndex(({ winSide }) => winSide < 0);
    this._choose(next < 0 ? tree.length - 1 : next);
  }

  private _choose(at: number): void {
    this._chosen = at;
    const { _ui } = this;
    const cell = this._tree[at];
    if (!cell) return;
    for (const [i, side] of [cell.left, cell.right].entries()) {
      const who = duelistOf(side);
      _ui[`imgFace${i}` as 'imgFace0'].skin = side ? faceOf(who) : '';
      _ui[`labName${i}` as 'labName0'].text = who.name || StrTools.getLocalText(Texts.NOBODY_YET);
      _ui[`labNote${i}` as 'labNote0'].text = who.note ?? '';
      const isOut = cell.winSide >= 0 && cell.winSide !== i;
      _ui[`imgMedal${i}` as 'imgMedal0'].skin = shieldOf(isOut);
    }
    const isFought = cell.winSide >= 0;
    const won = (side: number): number => fightsOf(cell).filter(({ winside }) => winside === side).length;
    _ui.labScore.text = isFought ? [won(0), won(1)].map((wins) => StrTools.toChineseNumber(wins)).join('比') : '对';
    _ui.labRound.text = `${stageName(cell.period)} · ${roundName(cell.roundid)}`;
    _ui.btnBout.label = isFought ? '看战报' : '去竞猜';
    _ui.btnBout.visible = isFought || !!SysRef.jzjctManager.topdata?.hasBet;
  }

  private _look(): void {
    const cell = this._tree[this._chosen];
    const { topdata } = SysRef.jzjctManager;
    if (cell && cell.winSide >= 0) JZJCTSpectators.getMe().showPanel(fightsOf(cell));
    else if (topdata) JZJCTGuessPanel.getMe().OpenPanel(topdata);
  }
}
