/*
 * Shows the two sides of a tribulation and sends the player into it. The monsters come from the
 * stage in the hero's template, the player's side from the line-up of type RISE. Drawing the panel
 * also makes sure that the hero stands in that line-up, and line-up events draw it again. Both the
 * player's list and the line-up button lead to the line-up manager, while the fight is asked for
 * with 7.22.
 */
import type { Card } from '#game';
import {
  CardFormatType,
  CardTool,
  InsMonTpl,
  InsTpl,
  SendMsgTools,
  StrTools,
  SysRef,
  Texts,
  TipsBase,
  TplTable,
} from '#game';
import { LoginInfo } from '#src/game/orv/login/business/LoginInfo';
import { MonsterTpl } from '#src/game/resource/pattern/resource/templates/MonsterTpl';
import { feishengtiaozhanUI } from '#views';
import { neighbours } from './neighbours';
import type { RisePlace } from './RiseChlgCell';

const { FMTS, FMTS2, RISE } = CardFormatType;
const IS_DEPUTY = 1265; // 该英雄是副将，请先下阵
/** The hero that ascends, and a friend. */
const MOST = 2;
const NO_ARTS = { pos1: 0, pos2: 0, pos3: 0 };

/** Who waits at the top of a realm, and who goes there. */
export class RiseChlgPanel extends TipsBase<feishengtiaozhanUI, { readonly card: Card }> {
  constructor() {
    super(feishengtiaozhanUI);
  }

  protected override initManager(): void {
    super.initManager();
    this.followOpen({ formatCPFfresh: this._showPower, formatrefresh: this.refresh });
  }

  get card(): Card | null {
    return this._info?.card ?? null;
  }

  /** The line-up may have changed. */
  override refresh(): void {
    if (this.isOpen) super.refresh();
  }

  protected override initPanel(): void {
    super.initPanel();
    const { btnChlg, btnFormat, listOwn } = this._ui;
    btnChlg.on('click', this, this._fight);
    btnFormat.on('click', this, this._format);
    listOwn.on('click', this, this._format);
  }

  protected override renderInfo(): void {
    const { _info, _ui } = this;
    const { riseIns } = _info.card.Tpl;
    const monsters = InsMonTpl.queryByID(riseIns)?.monInfo ?? [];
    // A monster without a template row, or without a cp in it, adds 0 to the sum.
    const power = monsters.reduce((sum, [id]) => sum + Number(TplTable.getTbl(MonsterTpl).getTplInfo(id)?.cp ?? 0), 0);
    _ui.labFoe.text = TplTable.getTbl(InsTpl).getTplInfo(riseIns)?.name ?? '';
    _ui.labFoePower.text = StrTools.getLocalText(Texts.POWER, [StrTools.getCpStr(power)]);
    // The array follows the places of FMTS2 and not the order of the monsters, so a place without
    // one still gets an empty cell.
    _ui.listFoe.array = FMTS2.map((place) => {
      const monster = monsters.find(([, position]) => position === place);
      return { card: monster ? CardTool.getNewCard(monster[0], true) : null, add: false };
    });
    _ui.labOwn.text = LoginInfo.loginRole;
    // This only sends a request. The list below shows the line-up as it is known now, and a later
    // refresh brings the hero in.
    this._checkLineUp(_info.card);
    _ui.listOwn.array = this._ownSide();
    this._showPower();
  }

  private _showPower(): void {
    const power = SysRef.cardFormatManager.getCP(RISE);
    this._ui.labOwnPower.text = StrTools.getLocalText(Texts.POWER, [StrTools.getCpStr(power)]);
  }

  private _ownSide(): RisePlace[] {
    const team = SysRef.cardFormatManager.getCardsDicOfType(RISE);
    // With one of the two in place, each empty cell offers a plus; with two, none does.
    const isFull = Object.keys(team).length >= MOST;
    return FMTS.map((place) => ({ card: team[place] ?? null, add: !team[place] && !isFull }));
  }

  /** Whoever ascends stands in the line-up, alone at first. */
  private _checkLineUp({ OnlyID: cardonlyid }: Card): void {
    const { cardFormatManager } = SysRef;
    // Each refresh comes through here. Without this return, it would send the notice again and
    // throw out a friend who was already chosen.
    if (cardFormatManager.getFmtsByID(cardonlyid).includes(RISE)) return;
    this.sendRpcNotice('7.2', {
      ftype: RISE,
      cardids: [{ cardonlyid, belongtype: RISE, postype: 0 }],
      godweaponindex: cardFormatManager.getRelic(RISE) ?? NO_ARTS,
    });
  }

  private _format(): void {
    SysRef.riseFormatMan.openChlgID(RISE, this._info.card.OnlyID);
  }

  private _fight(): void {
    const { OnlyID: cardonlyid } = this._info.card;
    // If that neighbour is absent, the check gives undefined and the fight is asked for.
    if (neighbours.cardFukushoGrid?.isSISCard(cardonlyid)) SendMsgTools.messageLocalText(IS_DEPUTY);
    else this.sendRpcNotice('7.22', { cardonlyid });
  }
}
