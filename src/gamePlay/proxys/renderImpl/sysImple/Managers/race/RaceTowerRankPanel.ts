/*
 * Shows the ranking on one page and its prizes on another, with the player's own place below both.
 * showPanel stores the rows and redraws an open panel; a closed one is opened instead and drawn in
 * afterOpen. While it is open, _ask is left to keepAsking to request the ranking. Places follow
 * from the order of the rows, so these must come sorted.
 */
import {
  CardFormatType,
  FeatureTool,
  ItemTool,
  ManagerBase,
  MyLogicData,
  SexType,
  StrTools,
  SysRef,
  Texts,
  tierAt,
  UIStage,
  withMine,
} from '#game';
import type { stRankPlayer } from '#netData';
import { shilianzhita7UI } from '#views';
import { RaceTowerRankTpl } from './RaceTowerRankTpl';
import { RACE_RANKING } from './raceTower';

/** The ranking of camp towers, and what its places get. */
export class RaceTowerRankPanel extends ManagerBase<shilianzhita7UI> {
  private _rows: readonly stRankPlayer[] = [];

  constructor() {
    super(shilianzhita7UI);
  }

  showPanel(rows: readonly stRankPlayer[] = []): void {
    this._rows = rows;
    if (this.isOpen) this._render();
    else this.openMe();
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
    const { tabType } = this._ui;
    tabType.on('select', this, this._turn);
  }

  protected override afterOpen(): void {
    super.afterOpen();
    this._ui.tabType.selectedIndex = 0;
    // Turned by hand as well, so the right page shows even if the index was 0 already and no
    // select event comes.
    this._turn(0);
    this._render();
    this.keepAsking(this._ask);
  }

  private _ask(): void {
    this.sendRpcNotice('16.1', { _type: RACE_RANKING });
  }

  protected override afterClose(): void {
    super.afterClose();
    // The rows of this ranking set the type to RACE_TEAM, so closing puts the usual one back.
    CardFormatType.CURTYPE = CardFormatType.HUNT;
  }

  private _turn(page: number): void {
    this._ui.boxRank.visible = page === 0;
    this._ui.boxRwd.visible = page === 1;
  }

  private _render(): void {
    const { _rows: rows, _ui } = this;
    // findIndex gives -1 for a player who isn't listed, which makes the place 0 and own undefined.
    // Found at index 4, the place is 5 and own is rows[4].
    const place = 1 + rows.findIndex(({ guid }) => `${guid}` === `${MyLogicData.roleOnlyId}`);
    const own = rows[place - 1];
    const { tiers } = RaceTowerRankTpl;
    _ui.listRank.array = rows.map((row, i) => ({ ...row, rank: i + 1 }));
    _ui.listRwd.array = withMine(tiers, place);
    // A missing or zero value falls back to the score that the tower manager holds.
    _ui.labMyCP.text = StrTools.getCurrencyStr(Number(own?.dwValue ?? 0) || SysRef.raceTower.myScore);
    _ui.labMyName.text = StrTools.nameWithZone(MyLogicData.name, MyLogicData.roleOnlyId);
    _ui.imgMyHead.skin = SexType.getMyIcon();
    FeatureTool.setCosPortBorder(_ui.imgBorder, FeatureTool.getMyCosBorderID(), true);
    _ui.labMyRank.text = own ? `${place}` : StrTools.getLocalText(Texts.UNRANKED);
    // Without a row or a matching tier there is no prize, and the list is hidden and emptied.
    const prize = own && tierAt(tiers, place);
    _ui.listMyRwd.visible = !!prize;
    _ui.listMyRwd.array = ItemTool.splitAsItems(prize?.rwds ?? '').map((ctn) => ({ ctn }));
  }
}
