import type { PointerInput } from '#engine';
import { heroOf, ItemTool, ManagerBase, SysRef, UIStage, UITools } from '#game';
import type { pbTerritoryAllMyCellInfo } from '#netData';
import { xunbao4UI } from '#views';
import { DomainInfoTpl } from './DomainInfoTpl';
import { DomainOperType } from './DomainOperType';
import { DomainTpl } from './DomainTpl';
import type { OwnCell } from './MyDomainCell';

/** The own territory, where it is asked for like an area. */
const OWN = 1;

/** All that works for the player: the own territory, and the cells that heroes hold. */
export class MyDomainPanel extends ManagerBase<xunbao4UI> {
  private _all: pbTerritoryAllMyCellInfo | null = null;

  constructor() {
    super(xunbao4UI);
  }

  get view(): xunbao4UI {
    return this._ui;
  }

  /** With `refresh` it only draws what is new. */
  showMe(all: pbTerritoryAllMyCellInfo | null, refresh = false): void {
    this._all = all;
    if (refresh) this._render();
    else this.openMe();
  }

  protected override initPanel(): void {
    const { _ui } = this;
    UIStage.getMe().setFree(this);
    UITools.bindListScrollTip(_ui.listDomain, _ui.imgTipDown);
    UITools.bindListScrollTip(_ui.listRwd, _ui.imgTipNext);
    _ui.btnExplore.on('click', this, () => SysRef.domainManager.openMe());
  }

  protected override afterOpen(): void {
    this.sendRpcNotice('31.59', { opttype: DomainOperType.REQ_UI });
    this.keepAsking(this.lookAgain);
    this._render();
  }

  /** The cells have brought something more. */
  lookAgain(): void {
    this.sendRpcNotice('31.59', { opttype: DomainOperType.REQ_CROSS });
  }

  protected override mouse_click({ target }: PointerInput): void {
    if (target === this._ui.btnGetRwd) this.sendRpcNotice('31.59', { opttype: DomainOperType.REQ_RWD, areatype: OWN });
  }

  private _render(): void {
    const { _ui } = this;
    const { domainManager } = SysRef;
    const { myInfo: info } = domainManager;
    const row = DomainTpl.queryByLevel(info?.curselflevel ?? 0);
    _ui.listDomain.array = this._cells;
    if (!info || !row) return;
    const gains = domainManager.gathered;
    _ui.labName.text = `自家领地${info.curselflevel}级`;
    _ui.listRwd.array = gains;
    _ui.btnGetRwd.disabled = !gains.length;
    // What it has brought lies before it.
    _ui.imgSpring.visible = !gains.length;
    _ui.listItem.array = domainManager.getEarn(row);
    if (domainManager.maxTime) _ui.labTime.text = domainManager.maxTime;
  }

  private get _cells(): OwnCell[] {
    return (this._all?.infos ?? []).flatMap((cell) => {
      const { areatype, cellindex, formationInfo, formulacounter, formulaitems, snatchstarttime } = cell;
      const tpl = DomainInfoTpl.queryByTypeNPos(areatype, cellindex);
      if (!tpl) return [];
      const heroes = formationInfo?.cardinfos.flatMap(({ cardinfo }) => cardinfo ?? []) ?? [];
      return {
        type: areatype,
        index: cellindex,
        tpl,
        time: snatchstarttime,
        minutes: formulacounter,
        cp: Number(formationInfo?.fightscoreval ?? 0),
        rwd: [...SysRef.domainManager.getEarn(tpl, formulacounter), ...ItemTool.srv2Client(formulaitems)],
        card: heroes.map(({ cardid, cardlev }) => heroOf(cardid, cardlev)),
      };
    });
  }
}
