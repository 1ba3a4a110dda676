import { CardCamp, ManagerBase, SendMsgTools, SysRef, UIStage, UITools } from '#game';
import { xunbao2UI } from '#views';
import { DomainOperType } from './DomainOperType';
import { DomainTypeTpl } from './DomainTypeTpl';
import { pbTerritoryErrCode as Ret } from './pbTerritoryErrCode';

const ASK = '31.59';

/** Chooses one of a camp's areas. */
export class DomainTypePanel extends ManagerBase<xunbao2UI> {
  private _camp: number = CardCamp.REN;
  private _id = 0;

  constructor() {
    super(xunbao2UI);
  }

  /** The area that the player has gone to. */
  get id(): number {
    return this._id || (this._areas[0]?.id ?? 0);
  }

  openByCamp(camp: number): void {
    this._camp = camp;
    this._id = 0;
    this.openMe();
  }

  openByAreaType(areatype: number): void {
    const area = DomainTypeTpl.queryByID(areatype);
    if (!area) return;
    this._camp = area.domainCamp;
    this._id = areatype;
    this.openMe();
  }

  protected override initPanel(): void {
    const { imgTipNext, listType } = this._ui;
    UIStage.getMe().setFree(this);
    UITools.bindListScrollTip(listType, imgTipNext);
    listType.on('select', this, this._choose);
  }

  protected override afterOpen(): void {
    const areas = this._areas;
    this._ui.listType.array = areas;
    const camps = areas[0]?.cardCampLimit.map((camp) => CardCamp.getNameTitle(camp, false)) ?? [];
    this._ui.labCampLimit.text = `只许${camps.join('、')}英雄上阵`;
  }

  private get _areas(): DomainTypeTpl[] {
    return DomainTypeTpl.queryByDomainCamp(this._camp);
  }

  private _choose(index: number): void {
    const { listType } = this._ui;
    const area = listType.array[index];
    // The same area can be tapped again.
    listType.selectedIndex = -1;
    if (!area) return;
    if (!SysRef.domainManager.isUnlocked(area.id)) {
      SendMsgTools.msgByOper(ASK, Ret.pbTerritoryErrCode_EC_LOCK);
      return;
    }
    this._id = area.id;
    this.sendRpcNotice(ASK, { opttype: DomainOperType.REQ_LIST, areatype: area.id });
    this.closeMe();
  }
}
