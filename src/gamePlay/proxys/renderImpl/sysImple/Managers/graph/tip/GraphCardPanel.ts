/*
 * Fills the inscription gallery from the template table, not from what the player owns. The lists
 * by kind are built once in initPanel; after that a tab only picks one of them. A tapped
 * inscription opens GraphTips without its operation buttons.
 */
import { ManagerBase, RuneSkillTpl, TplTable, UIStage, UITools } from '#game';
import { mingwen6UI } from '#views';
import { readInscription } from '../GraphStock';
import { GraphTpl } from '../GraphTpl';
import { skillsOf } from '../graphRules';
import type { Inscription } from '../Inscription';
import { GraphTips } from './GraphTips';

/** Shows each inscription at its highest level, by kind. */
export class GraphCardPanel extends ManagerBase<mingwen6UI> {
  private _graphCardDic: ReadonlyMap<number, readonly Inscription[]> = new Map();
  /** The kind of each tab. */
  private readonly _indexs = [1, 2, 3, 5, 4];

  constructor() {
    super(mingwen6UI);
  }

  protected override initPanel(): void {
    const { btnSure, imgNext, imgPrev, listGraph, tabType } = this._ui;
    UIStage.getMe().setFree(this);
    // This has to precede the first _showTab, which reads the map.
    this._graphCardDic = initData();
    UITools.bindListScrollTip(listGraph, imgNext, imgPrev, true);
    tabType.on('select', this, this._showTab);
    btnSure.on('click', this, this.closeMe);
    listGraph.on('select', this, (index) => {
      if (index >= 0) GraphTips.getMe().openHideBtn(listGraph.array[index]);
      listGraph.selectedIndex = -1;
    });
  }

  protected override afterOpen(): void {
    this._ui.tabType.selectedIndex = 0;
    // Called directly, so the list is filled even if setting the tab raises no select event.
    this._showTab();
  }

  private _showTab(): void {
    const { listGraph, tabType } = this._ui;
    // A kind without rows, or a position without a tab, gives an empty list.
    listGraph.array = this._graphCardDic.get(this._indexs[tabType.selectedIndex]) ?? [];
  }
}

/** The last row of a kind tells its highest level. */
function initData(): ReadonlyMap<number, readonly Inscription[]> {
  // Rows of a kind must stand together with the highest level last, since one level variable
  // serves all kinds in turn. If a kind has rows of levels 1, 2 and 3, the reversed walk meets 3
  // first and passes over the 2 and 1 that follow.
  const kinds = new Map<number, Inscription[]>();
  let level = 0;
  // toReversed makes a new array, so the table's own order stays untouched.
  for (const row of TplTable.getTbl(GraphTpl).getFlattenList().toReversed()) {
    if (!kinds.has(row.type)) {
      kinds.set(row.type, []);
      level = row.lev;
    }
    // Inscriptions with a rune skill are left out even at the highest level. The kind is entered
    // before this test, so it may end with an empty list.
    if (row.lev !== level || skillsOf(row).some(({ dwBaseId, dwLevel }) => RuneSkillTpl.isRune(dwBaseId, dwLevel)))
      continue;
    const one = readInscription(row.gid);
    if (one) kinds.get(row.type)!.push(one);
  }
  // The walk ran backwards, so the order for display is set here.
  for (const list of kinds.values()) list.sort((a, b) => a.tpl.subType - b.tpl.subType);
  return kinds;
}
