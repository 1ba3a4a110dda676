/*
 * Lists the portraits with the worn one first and sends the chosen one as the setting headId.
 * Opening the page and avatarFeatureChange both lead to _showWorn, which builds the list anew,
 * while a selection only redraws the detail beside it. A tap on the button marks nothing here: the
 * mark moves when the list is next built from SexType.myLook.
 */
import { FeatureTool, ManagerBase, ModelBox, MyLogicData, SendMsgTools, SysRef, TabNav } from '#game';
import { changeappearance1UI } from '#views';
import type { ShownLook } from './LookCell';
import { isUnlocked, lookEntries, needsOf, sortLooks } from './lookEntries';
import { SexType } from './SexType';

const LOCKED = 1555; // 该形象尚未解锁
const NONE = 1556; // 请先选择一个形象

/** The page of portraits. */
export class HeadSetManager extends ManagerBase<changeappearance1UI> {
  constructor() {
    super(changeappearance1UI);
  }

  protected override initManager(): void {
    TabNav.addCoInfo('tabFeature', 0, this, 'boxContent', null, SysRef.featureManager);
    this.followOpen({ avatarFeatureChange: this._showWorn });
  }

  protected override initPanel(): void {
    this._ui.btnChange.on('click', this, this._change);
    this._ui.listHead.on('select', this, this._renderChosen);
  }

  protected override afterOpen(): void {
    this._showWorn();
  }

  /** As others will see it, or what it waits for. */
  private _renderChosen(): void {
    const { _chosen: chosen, _ui } = this;
    if (!chosen) return;
    const { fellow, isWorn, tpl } = chosen;
    const isOpen = isUnlocked(chosen);
    _ui.imgHead.resID = `${tpl.headFrame}.png`;
    // The preview wears the player's current frame, not one that belongs to the look; an id
    // without a row falls back to frame 1.
    FeatureTool.setCosPortBorder(_ui.imgBorder, FeatureTool.getMyCosBorderID());
    _ui.modelLook.getComponent(ModelBox).show(tpl.uiModel);
    _ui.labName.text = fellow?.name ?? MyLogicData.name;
    _ui.labNeeds.text = isWorn ? '正戴着' : isOpen ? '' : needsOf(chosen);
    _ui.btnChange.disabled = isWorn;
  }

  /** The worn one comes first, and shows. */
  private _showWorn(): void {
    const { listHead } = this._ui;
    const worn = SexType.myLook;
    listHead.array = sortLooks(lookEntries(), worn).map((look) => ({ ...look, isWorn: look.tpl.id === worn }));
    listHead.scrollTo(0);
    listHead.selectedIndex = 0;
    // Drawn directly too, so that the detail fits the new array even when index 0 was selected
    // before and no select follows.
    this._renderChosen();
  }

  private get _chosen(): ShownLook | undefined {
    const { array, selectedIndex } = this._ui.listHead;
    return array[selectedIndex];
  }

  private _change(): void {
    const { _chosen: chosen } = this;
    // The button is disabled only for the worn look, so a tap on a locked one does arrive here and
    // gets its answer.
    if (!chosen) SendMsgTools.messageLocalText(NONE);
    else if (!isUnlocked(chosen)) SendMsgTools.messageLocalText(LOCKED);
    else SysRef.roleInfoManager.changeSetting('headId', chosen.tpl.id);
  }
}
