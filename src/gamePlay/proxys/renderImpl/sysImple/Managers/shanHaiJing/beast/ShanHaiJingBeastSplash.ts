/*
 * Shows the beast of one event with its power, limits and rewards, and leads into the fight. open
 * stores the event that afterOpen draws; the button hands it to the formation panel, whose
 * callback sends the request and closes the splash.
 */
import { foesOf, ItemTool, ManagerBase, ModelBox, StrTools, SysRef, UIStage } from '#game';
import { shanhaijing7UI } from '#views';
import { ShanHaiJingCmd } from '../ShanHaiJingCmd';
import { TEAM } from '../seasRules';
import type { ShanHaiJingEventVO } from '../vo/ShanHaiJingEventVO';
import { limitText } from './limitText';
import { ShanHaiJingFormat } from './ShanHaiJingFormat';

/** A beast bars the way. */
export class ShanHaiJingBeastSplash extends ManagerBase<shanhaijing7UI> {
  event: ShanHaiJingEventVO | null = null;
  readonly format = ShanHaiJingFormat.getMe();

  constructor() {
    super(shanhaijing7UI);
  }

  open(event: ShanHaiJingEventVO): void {
    this.event = event;
    this.openMe();
  }

  protected override initPanel(): void {
    const { _ui } = this;
    UIStage.getMe().setFree(this);
    _ui.btnFight.on('click', this, this._fight);
  }

  protected override afterOpen(): void {
    super.afterOpen();
    const tpl = this.event?.tpl;
    if (!tpl) return;
    const { _ui } = this;
    const { first, seats } = foesOf(tpl.eventTarget[0] ?? 0);
    // Seats without a template count as 0.
    const power = seats.reduce((sum, { tpl: foe }) => sum + (foe?.cp ?? 0), 0);
    _ui.boxModel.getComponent(ModelBox).show(first?.sceneModel ?? '');
    _ui.labDesc.text = tpl.eventDesc;
    _ui.labPower.text = StrTools.getCurrencyStr(power);
    _ui.labNeed.text = limitText(tpl.eventLimit);
    // Each item is copied, so that combining them can't alter the rewards in the template.
    _ui.listRwd.array = ItemTool.combineItems(
      [...tpl.reward, ...tpl.specialReward].map((item) => ({ ...item })),
      [],
    );
  }

  private _fight(): void {
    const { event, format } = this;
    if (!event) return;
    const { shanHaiJing } = SysRef;
    // Set before the formation opens: lastEvent is where the fight's result later finds its event.
    format.event = shanHaiJing.lastEvent = event;
    const fight = (): void => {
      // Set only when the fight is sent for, so syncs aren't held back while the player is still
      // choosing. A refusal clears it through handleRet1.
      shanHaiJing.traveling = true;
      const { area, id } = event;
      this.sendRpcNotice(ShanHaiJingCmd.Fight, { chapter: area?.chapterID, region: area?.id, event: id });
      this.closeMe();
    };
    format.openID(TEAM, fight, null, true);
  }
}
