/*
 * Shows a cell that the player may attack, and starts the fight for it. The cell comes either as
 * the map's short form or as the server's detail, and `holder` and `_row` hide that difference
 * from the rest. Held cells show the holder, their heroes and a share of the stored goods; others
 * show the natives and possible finds. While open, the panel keeps asking for fresh detail. A
 * challenge passes a chain of checks, then a line-up of heroes, and only then is the request sent.
 */
import type { PointerInput } from '#engine';
import type { AnyCard, Card } from '#game';
import {
  AdvFmtType,
  CardTool,
  FeatureTool,
  foesOf,
  fromBytes,
  GamePlayTpl,
  heroOf,
  ItemTool,
  ManagerBase,
  MessageBox,
  MyLogicData,
  SendMsgTools,
  StrTools,
  SysRef,
  Time,
  UIStage,
  UITools,
  vipText,
} from '#game';
import type { pbTerritoryCellDetail } from '#netData';
import { xunbao3UI } from '#views';
import { DomainFormat } from './DomainFormat';
import { DomainInfoTpl } from './DomainInfoTpl';
import { DomainListPanel } from './DomainListPanel';
import { DomainOperType } from './DomainOperType';
import { DomainTypeTpl } from './DomainTypeTpl';
import { params } from './domainRules';
import { held } from './held';
import type { ShownCell } from './shownCell';

const texts = {
  own: 1840, // 这里已经是你的领地了
  safe: 1841, // 这块领地正在保护中
  gives: 1842, // 主动进攻会失去自己的领地保护，是否继续？
  most: 1843, // 最多占领&0&块领地
  noTries: 1157, // 挑战次数已用完
};
/**
 * Shares are stored in ten-thousandths: 3000 becomes 0.3, shown as 30%.
 */
const WHOLE = 10_000;
/** Height with the line of who holds the cell. */
const TALL = 766;
/** Height without it. */
const SHORT = 616;

type Target = pbTerritoryCellDetail | ShownCell;
/**
 * The counter's key exists only in the detail, so its presence tells the two forms apart, even
 * when its value is 0.
 */
const isDetail = (cell: Target): cell is pbTerritoryCellDetail => 'formulacounter' in cell;

/** Who would have to be beaten for a cell, and what that brings. */
export class DomainChaPanel extends ManagerBase<xunbao3UI> {
  private _cell: Target | null = null;

  constructor() {
    super(xunbao3UI);
  }

  showMe(cell: Target): void {
    this._cell = cell;
    if (!this.isOpen) this.openMe();
    else {
      // An open panel is drawn again in place, layout before content, as on opening.
      this.preOpen();
      this._render();
    }
  }

  /** Others come and go, and change their names. Who already lines up heroes fights whom they have seen. */
  private _lookAgain(): void {
    // No request goes out while the line-up is open, so the foes behind it stay as they were.
    const row = this._row;
    if (!row || DomainFormat.getMe().isOpen) return;
    this.sendRpcNotice('31.59', { opttype: DomainOperType.REQ_INFO, areatype: row.type, cellindex: row.pos });
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
    UITools.bindListScrollTip(this._ui.listItem, this._ui.imgTipNext);
  }

  protected override preOpen(): void {
    const { _ui } = this;
    const { holder } = this;
    _ui.box1.visible = !!holder;
    // Without a holder the lower box moves up to where the holder's line would begin, and the
    // panel is shorter to match.
    _ui.box2.y = holder ? _ui.box1.y + _ui.box1.height : _ui.box1.y;
    _ui.height = holder ? TALL : SHORT;
  }

  protected override afterOpen(): void {
    this._render();
    this.keepAsking(this._lookAgain);
  }

  private _render(): void {
    const row = this._row;
    if (!row) return;
    const { _ui, holder } = this;
    _ui.labPanelTitle.text = row.name;
    _ui.labName.text = holder ? fromBytes(holder.playername) : row.monName;
    _ui.labCP.text = StrTools.getCurrencyStr(holder ? Number(holder.formationInfo?.fightscoreval ?? 0) : row.cp);
    _ui.listRwd.array = SysRef.domainManager.getEarn(row);
    _ui.listCard.array = this._foes(row).map((card) => ({ dwBaseId: 0, dwCount: 1, card }));
    const share = GamePlayTpl.queryValueByID(params.robbed) / WHOLE;
    _ui.labTitle.text = holder ? '拿下即得' : '可能寻到';
    // A held cell lists what a win takes from the holder, an unheld one the possible finds from
    // the table.
    _ui.listItem.array = holder ? this._robbed(holder, row, share) : [...row.item];
    _ui.labTipRefresh.text = holder ? `地里攒下的，分你${share * 100}%` : '没有人守，只有原住民';
    // What follows fills only the holder's line, which `preOpen` hides for an unheld cell.
    if (!holder) return;
    FeatureTool.setPortrait(_ui.imgIcon, _ui.imgPortBorder, holder.headid, holder.headframeid);
    _ui.labLev.text = `${holder.level}级`;
    _ui.labVIPLev.text = holder.viplevel ? vipText(holder.viplevel) : '';
    _ui.labClan.text = fromBytes(holder.clanname) || '没有宗门';
  }

  protected override mouse_click({ target }: PointerInput): void {
    if (target === this._ui.btnCha) this._challenge();
  }

  /** Who holds the cell; null when nobody does. */
  private get holder(): pbTerritoryCellDetail | null {
    // A detail whose player id is 0 counts as unheld, just like the map's short form.
    const cell = this._cell;
    return cell && isDetail(cell) && Number(cell.playeronlyid) ? cell : null;
  }

  private get _row(): DomainInfoTpl | null {
    const cell = this._cell;
    if (!cell) return null;
    // The detail carries only area and position, so its table row is looked up; the short form
    // brings its row along.
    return isDetail(cell) ? DomainInfoTpl.queryByTypeNPos(cell.areatype, cell.cellindex) : cell.data;
  }

  private _foes({ insid }: DomainInfoTpl): AnyCard[] {
    // Natives come from the instance's seats, where empty seats are skipped. A holder's heroes
    // come from the formation that was sent, at their own levels.
    if (!this.holder) return foesOf(insid).seats.flatMap(({ tpl }) => (tpl ? CardTool.getNewCard(tpl.id, true) : []));
    const heroes = this.holder.formationInfo?.cardinfos ?? [];
    return heroes.flatMap(({ cardinfo }) => (cardinfo ? heroOf(cardinfo.cardid, cardinfo.cardlev) : []));
  }

  private _robbed({ formulacounter, formulaitems }: pbTerritoryCellDetail, row: DomainInfoTpl, share: number) {
    // Earnings by the counter and the items found so far are joined before the share is taken.
    const all = [...SysRef.domainManager.getEarn(row, formulacounter), ...ItemTool.srv2Client(formulaitems)];
    // Each entry is rounded down by itself: at a share of 0.3, 25 become 7, while 3 become 0 and
    // drop out of the list.
    return all
      .map((item) => ({ ...item, dwCount: Math.floor(item.dwCount * share) }))
      .filter(({ dwCount }) => dwCount > 0);
  }

  /**
   * The first reason that applies is the only one told: an own cell, a protected cell, too many
   * cells held, then no tries. A ticket in the bag makes up for a missing try. The question about
   * losing one's own protection comes last, and only for a held cell, so nobody is asked about a
   * fight that could not start.
   */
  private _challenge(): void {
    const { domainManager } = SysRef;
    const { holder, _row: row } = this;
    if (!row) return;
    // Ids are compared as text, so two forms of the same id still match.
    if (holder && `${holder.playeronlyid}` === `${MyLogicData.roleOnlyId}`) SendMsgTools.messageLocalText(texts.own);
    else if (holder && holder.protectendtime * 1000 > Time.nowMs) SendMsgTools.messageLocalText(texts.safe);
    else if (!domainManager.canCha) SendMsgTools.messageLocalText(texts.most, [domainManager.maxHold]);
    else if (!domainManager.myInfo?.curchallengecount && !held(params.ticket))
      SendMsgTools.messageLocalText(texts.noTries);
    else if (holder && DomainListPanel.getMe().isProtect)
      MessageBox.showMsg(StrTools.getLocalText(texts.gives), () => this._lineUp(row, 1));
    else this._lineUp(row, holder ? 1 : 0);
  }

  /**
   * Area and position are fixed here, so later changes to `_cell` do not move the attack to
   * another cell.
   */
  private _lineUp({ pos: cellindex, type: areatype }: DomainInfoTpl, param1: number): void {
    // Only heroes of the area's camps can be chosen; an area without a row offers none.
    const campLimit = DomainTypeTpl.queryByID(areatype)?.cardCampLimit ?? [];
    const heroes = campLimit.flatMap((camp): readonly Card[] => SysRef.cardBagManager.getCardsOfCamp(camp));
    // Handed to the line-up instead of being run here, so a player who leaves the line-up sends no
    // challenge.
    const go = (): void => {
      this.sendRpcNotice('31.59', { opttype: DomainOperType.REQ_CHA, areatype, cellindex, param1 });
      this.closeMe();
    };
    // Who wins stays there, so each line-up begins empty.
    DomainFormat.getMe().open4Fmt(AdvFmtType.DOMAIN, heroes, go, { campLimit, clear: true }, null, true);
  }
}
