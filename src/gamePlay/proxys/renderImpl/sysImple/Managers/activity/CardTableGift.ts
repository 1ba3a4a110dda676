import { StrTools } from '#src/game/orv/render/sysTools/utils/StrTools';
import { UITools } from '#src/game/orv/render/sysTools/utils/UITools';
import { dianjiang1UI } from '#views';
import { ManagerBase } from '../../ManagerBase';
import { UIStage } from '../../UIStage';
import type { RmbTpl } from '../economy/RmbTpl';

const DAILY = 587; // 今日限购0点重置
/** Height of a pack with the gap below it. */
const PACK = 156;
/** Height of what stands below the list. */
const FOOT = 70;
/** Where the list begins below the note. */
const BELOW_NOTE = 122;
/** Where it begins when there is no note. */
const WITHOUT_NOTE = 88;

/** Offers paid packs, above the activity that has them. It keeps up with what is bought. */
export class CardTableGift extends ManagerBase<dianjiang1UI> {
  private _packs: readonly RmbTpl[] = [];
  private _title = '';

  constructor() {
    super(dianjiang1UI);
  }

  protected override initManager(): void {
    this.follow({ '28.29': this.closeMe });
    this.followOpen({ rechargechanged: this.renderPanel });
  }

  /** With `refresh` it shows them only if it is open with those of this title: others offer theirs here, too. */
  showPanel(packs: readonly RmbTpl[], refresh = false, title = ''): void {
    if (refresh && !(this.isOpen && title === this._title)) return;
    this._packs = packs;
    this._title = title;
    if (refresh) this.renderPanel();
    else this.openMe();
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
    UITools.bindListScrollTip(this._ui.listGift, this._ui.imgTipDown, null, true);
  }

  protected override afterOpen(): void {
    this.renderPanel();
  }

  renderPanel(): void {
    const { labDesc, labPanelTitle, listGift } = this._ui;
    labPanelTitle.text = this._title;
    labDesc.text = this._packs.some(({ reset }) => reset) ? StrTools.getLocalText(DAILY) : '';
    listGift.top = labDesc.text ? BELOW_NOTE : WITHOUT_NOTE;
    this._ui.height = Math.min(Number(this._ui.ui.height), listGift.top + this._packs.length * PACK + FOOT);
    listGift.array = this._packs.map((tpl) => ({ tpl }));
  }
}
