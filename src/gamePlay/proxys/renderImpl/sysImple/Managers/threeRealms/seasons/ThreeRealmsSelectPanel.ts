/*
 * Lets the player pick one of the season's options and sends it to the server. In season 6 the
 * choice is an order of the guild's master; in the other seasons that ask for an option it goes
 * out together with the formations the panel was opened with. The list's selected index is the
 * only record of the choice: the button's state and the click both read the option from it.
 */
import type { PointerInput } from '#engine';
import { StrTools, Texts, TipsBase } from '#game';
import { Logger } from '#src/kelto/tools/log/Logger';
import { xianmengliansai16UI } from '#views';
import type { TeamFormation } from '../messages';
import { neighbours } from '../neighbours';
import { ThreeRealmsInfo } from '../ThreeRealmsInfo';
import type { SeasonOption } from './seasonOptions';
import { seasonOptions } from './seasonOptions';
import { asksForOption } from './seasonRules';
import { ThreeRealmsSeason } from './ThreeRealmsSeason';
import { ThreeRealmsTools } from './ThreeRealmsTools';

const CHOOSE = 1071; // 选择
/** Flags in a row, from one row to the next, and what stands above and below them. */
const COLUMNS = 3;
const ROW = 476;
const FRAME = 186;
const OPTIONS = 68202031; // 为队伍选一样带上
const ORDERS = 68202032; // 宗主有令

/** The player chooses something for their teams before these go out, or the master gives an order of the season. */
export class ThreeRealmsSelectPanel extends TipsBase<
  xianmengliansai16UI,
  { readonly formations: readonly TeamFormation[] } | null
> {
  constructor() {
    super(xianmengliansai16UI);
  }

  /**
   * An order is opened without formations, so missing info counts as an empty list.
   */
  get formations(): readonly TeamFormation[] {
    return this._info?.formations ?? [];
  }

  override beforeOpen(): boolean {
    return ThreeRealmsTools.isCanOpenThreeRealmsSelectPanel(this.formations);
  }

  protected override initPanel(): void {
    super.initPanel();
    const { imgAdptBg, listBuffs } = this._ui;
    listBuffs.selectEnabled = true;
    // A cell learns only here whether it is chosen, so the select handler refreshes the list to
    // shrink the old one and enlarge the new one.
    listBuffs.onRender(this, (cell, i) => cell.show(i === listBuffs.selectedIndex));
    listBuffs.on('select', this, (index: number) => {
      listBuffs.refresh();
      // Closing sets the index to -1, for which there is no option to draw a button for.
      if (index >= 0) this._renderButton();
    });
    // A click on the background closes the panel only for orders. The season is read at the click,
    // not when the handler is set.
    imgAdptBg.on('click', this, () => this._isOrder && this.closeMe());
  }

  protected override afterOpen(): void {
    this._ui.labBox.text = StrTools.getLocalText(this._isOrder ? ORDERS : OPTIONS);
    this.freshData();
  }

  protected override afterClose(): void {
    super.afterClose();
    this._ui.listBuffs.selectedIndex = -1;
  }

  /**
   * Left empty because freshData, called after opening, does the drawing.
   */
  protected override renderInfo(): void {}

  freshData(): void {
    const { boxChoice, listBuffs } = this._ui;
    const options = seasonOptions(ThreeRealmsInfo.seasonFeatureID);
    // Three options take one row, 186 + 476 = 662; a fourth starts a second row and makes it 1138.
    boxChoice.height = FRAME + Math.ceil(options.length / COLUMNS) * ROW;
    listBuffs.array = options;
    listBuffs.selectedIndex = listBuffs.array.length ? 0 : -1;
    // The select handler skips -1, so with no options this call is what disables the button for an
    // order.
    this._renderButton();
  }

  /** Whether an option can be taken: some need forts of a kind. */
  isOverLimited(seasonID: number, fortType: number, needNum: number): boolean {
    // True means that the option may be taken. Without a fort kind or a number there is nothing to
    // fulfil.
    if (!seasonID || fortType === -1 || !needNum) return true;
    if (seasonID !== ThreeRealmsSeason.SEASON_6) return false;
    // Without a map there are no own forts, so a limit can't be met. With 2 forts of a kind
    // needed, one gives false and two give true.
    const forts = [...(neighbours.threeRealmsMap?.ownForts.values() ?? [])];
    return forts.filter(({ tpl }) => tpl.fortType === fortType).length >= needNum;
  }

  protected override mouse_click({ target }: PointerInput): void {
    if (target.name !== 'btnSelect') return;
    const option = this._chosen;
    const { seasonFeatureID } = ThreeRealmsInfo;
    // An order leaves the panel open after it is sent, while a choice for teams closes it.
    if (this._isOrder && option && option.takeSeasonParam !== -1)
      ThreeRealmsTools.sendSeasonFeature(option.takeSeasonParam);
    else if (asksForOption(seasonFeatureID) && option && this.formations.length) {
      // The getter reads the panel's info, so the formations are taken before closing and don't
      // depend on what closing does to it.
      const { formations } = this;
      this.closeMe();
      ThreeRealmsTools.sendFormat(formations, option.enumNum);
    } else Logger.getMe().warn(`Nothing to choose in season ${seasonFeatureID}`, this);
  }

  private get _isOrder(): boolean {
    return ThreeRealmsInfo.seasonFeatureID === ThreeRealmsSeason.SEASON_6;
  }
  private get _chosen(): SeasonOption | undefined {
    const { array, selectedIndex } = this._ui.listBuffs;
    return array[selectedIndex];
  }

  private _renderButton(): void {
    const { btnSelect } = this._ui;
    const { seasonFeatureID } = ThreeRealmsInfo;
    btnSelect.label = StrTools.getLocalText(this._isOrder ? Texts.USE : CHOOSE);
    // For teams the season alone decides; whether there is an option and a formation is checked at
    // the click.
    const isOn = this._isOrder ? this._canOrder() : asksForOption(seasonFeatureID);
    Object.assign(btnSelect, { disabled: !isOn, gray: !isOn });
  }

  /** The master gives each order once. */
  private _canOrder(): boolean {
    const option = this._chosen;
    if (!option || !neighbours.myClanData.isMaster()) return false;
    // Without battle info no order counts as used.
    const used = ThreeRealmsInfo.enterBattleInfo?.usedSkills ?? [];
    const { takeFortType, takeNeedNum, takeSeasonParam, type } = option;
    const isNew = !used.some(({ skillID }) => skillID === takeSeasonParam);
    return isNew && this.isOverLimited(type, takeFortType, takeNeedNum);
  }
}
