/*
 * Frames the palace's pages as tabs and adds a crystal button that leads to another manager. Tabs
 * and button are refreshed together when functions, the master level or the VIP level change. It
 * also ties the palace's red dot to that of its building.
 */
import { PageFrame, RDBinder, RDType, reach, SysRef } from '#game';
import { yingxiongshendianzhuUI } from '#views';
import { neighbours } from './neighbours';

const CRYSTAL = 47;
/** The dot of its building. */
const CITY = 5;

/** The window around all that the palace does for heroes. */
export class CardPalaceManager extends PageFrame<yingxiongshendianzhuUI> {
  static override readonly FUN_ID = 65;
  protected override readonly bar = 'tabCardOper';

  constructor() {
    super(yingxiongshendianzhuUI);
  }

  protected override initManager(): void {
    super.initManager();
    RDBinder.leadTo(RDType.LC_STUFF_TIP, CITY);
    this.followOpen({
      funcConditionInited: this.refreshTabs,
      masterLevelChange: this.refreshTabs,
      vipLevChange: this.refreshTabs,
    });
  }

  protected override get entryDot(): number {
    return CITY;
  }

  /**
   * The crystal button is no tab, so the base class doesn't cover it; its visibility is set here
   * by its own function.
   */
  override refreshTabs(): void {
    super.refreshTabs();
    this._ui.btnCrys.visible = SysRef.funcopenManager.sysAvailable(CRYSTAL);
  }

  protected override initPanel(): void {
    super.initPanel();
    // The neighbour is looked up at the tap, and without one nothing happens.
    this._ui.btnCrys.on('click', this, () => reach(neighbours.levelShareMaster)?.openMe());
    RDBinder.bindRD(this._ui.imgTipMakeStuff, RDType.LC_STUFF_TIP);
  }
}
