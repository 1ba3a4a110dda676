import { ManagerBase, SendMsgTools, SysRef, TabNav } from '#game';
import { changeappearance1UI } from '#views';
import { isUnlocked, lookEntries, sortLooks } from './lookEntries';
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
    this.followOpen({ avatarFeatureChange: this._render });
  }

  protected override initPanel(): void {
    this._ui.btnChange.on('click', this, this._change);
  }

  protected override afterOpen(): void {
    this._render();
    this._ui.listHead.selectedIndex = 0;
  }

  private _render(): void {
    const worn = SexType.myLook;
    this._ui.listHead.array = sortLooks(lookEntries(), worn).map((look) => ({ ...look, isWorn: look.tpl.id === worn }));
  }

  private _change(): void {
    const { listHead } = this._ui;
    const chosen = listHead.array[listHead.selectedIndex];
    if (!chosen) SendMsgTools.messageLocalText(NONE);
    else if (!isUnlocked(chosen)) SendMsgTools.messageLocalText(LOCKED);
    else SysRef.roleInfoManager.changeSetting('headId', chosen.tpl.id);
  }
}
