import { DisTool, FeatureTool, ManagerBase, MyLogicData, StrTools, UIStage } from '#game';
import type { Int64 } from '#netData';
import { PK4UI } from '#views';
import type { DisInfo } from './DisInfoCus';
import { neighbours } from './neighbours';

/** Lists of other players. */
const [FRIEND, BLOCKED] = [0, 1];
/** Localized words on the buttons. */
const [IS_FRIEND, FORGIVE] = [65810000, 65810001];

/** Who another player is, and the heroes of their first line-up. */
export class PartnerPanel extends ManagerBase<PK4UI> {
  private _info: DisInfo | null = null;

  constructor() {
    super(PK4UI);
  }

  showPanel({ displayInfo }: { readonly displayInfo: DisInfo }): void {
    this._info = displayInfo;
    this.openMe();
  }

  protected override initPanel(): void {
    const { btnBlock, btnDuel, btnFriend, btnTalk } = this._ui;
    UIStage.getInstance().setFree(this);
    btnTalk.on('click', this, this._talk);
    btnFriend.on('click', this, () => this._relate(FRIEND));
    btnBlock.on('click', this, () => this._relate(BLOCKED));
    btnDuel.on('click', this, this._duel);
  }

  protected override afterOpen(): void {
    const { _info: info, _ui } = this;
    if (!info?.simpleinfo) return;
    const { clanname, fightscore, headframeid, headId, lev, myname } = info.simpleinfo;
    _ui.imgHead.skin = FeatureTool.getIcon(headId);
    FeatureTool.setCosPortBorder(_ui.imgBorder, headframeid);
    _ui.labName.text = myname;
    _ui.labLevel.text = `${lev}`;
    _ui.labGuild.text = clanname || StrTools.getLocalText(629);
    _ui.labPower.text = StrTools.getCurrencyStr(Number(fightscore[0] ?? 0));
    this._showRelation(info.simpleinfo.onlyId);
    const heroes = DisTool.getFormatInfo(info, 0).filter(Boolean);
    _ui.listHero.array = heroes.map((card) => ({
      ctn: { dwBaseId: Number(card.Tpl.actID), dwCount: 1, card },
      labName: card.Tpl.name,
    }));
  }

  // --- What the player can do about them
  private _showRelation(playerId: Int64): void {
    const { btnBlock, btnDuel, btnFriend, btnTalk } = this._ui;
    const { chatManager, fightField, friendManager } = neighbours;
    const isOwn = `${playerId}` === `${MyLogicData.roleOnlyId}`;
    btnTalk.visible = !isOwn && !!chatManager;
    btnFriend.visible = btnBlock.visible = !isOwn && !!friendManager;
    btnDuel.visible = !isOwn && !!fightField;
    const [isFriend, isBlocked] = [friendManager?.isRelation(playerId), friendManager?.isBlocked(playerId)];
    btnFriend.disabled = !!isFriend;
    btnFriend.label = isFriend ? StrTools.getLocalText(IS_FRIEND) : `${btnFriend.ui.label}`;
    btnBlock.label = isBlocked ? StrTools.getLocalText(FORGIVE) : `${btnBlock.ui.label}`;
  }

  private _talk(): void {
    const { headframeid, headId, lev: dwLevel, myname: szName, onlyId: dwOnlyId } = this._info!.simpleinfo!;
    this.closeMe();
    neighbours.chatManager?.openWith({ dwOnlyId, szName, headId, headframeid, dwLevel });
  }

  /** Asks to be friends, or avoids them; whom the player avoids already is forgiven. */
  private _relate(type: number): void {
    const { myname, onlyId } = this._info!.simpleinfo!;
    const { friendManager } = neighbours;
    if (type === BLOCKED && friendManager?.isBlocked(onlyId)) friendManager.delRelationReq(type, myname, onlyId);
    else friendManager?.addRelationReq(type, myname, onlyId);
    this.closeMe();
  }

  private _duel(): void {
    this.sendRpcNotice('29.21', { targetonlyid: this._info!.simpleinfo!.onlyId });
    this.closeMe();
  }
}
