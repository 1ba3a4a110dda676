import type { View } from '#engine';
import { ManagerBase } from '../../ManagerBase';
import type { PanelHost } from '../../PanelHost';
import { SysRef } from '../../SysRef';
import type { BottomView } from './BottomView';
import type { BottomViewInfo } from './BottomViewInfo';
import { FramePlace } from './FramePlace';

/** A tab that a panel asks for. */
interface FrameRequest {
  readonly subKey: string;
  readonly subParm: string;
  readonly manager: FramedPanel;
  readonly subRedType: number;
  readonly mainRedType: number;
}

/**
 * A manager whose panel shows in an icon frame of the main screen. Its `initManager` says where:
 * `SysRef.bottomViewManager.registerBottomView(this, this.bindToBottomView, [tabDot, iconDot])`
 */
export class FramedPanel<V extends View = View> extends ManagerBase<V> {
  /** Its tabs, by sub key. */
  readonly bottomViewInfo = new Map<string, BottomViewInfo>();
  protected _subKeyArr: readonly FrameRequest[] = [];
  readonly #place = new FramePlace(
    () => this.getBottomViewInfo(this.openSubKey),
    () => this.bindBottomView(),
  );

  override host: PanelHost | null = this.#place;

  /** The tabs that it asks for. */
  get subKeyArr(): readonly FrameRequest[] {
    return this._subKeyArr;
  }
  /** The tab that its panel opens in. */
  get openSubKey(): string {
    return this._subKeyArr[0]?.subKey ?? '';
  }

  /** Shows the panel as a tab, or with `btnID` alone behind an icon. */
  bindToBottomView(subRedType: number, mainRedType: number, subParm = '0', btnID = 0, funId = 0): void {
    const subKey = SysRef.bottomViewManager.getSubKey(btnID || funId || this.FUN_ID, subParm);
    this._subKeyArr = [{ subKey, subParm, manager: this, subRedType, mainRedType }];
    this.noActivityBindBottomView(this._subKeyArr, btnID !== 0);
  }

  noActivityBindBottomView(list: readonly FrameRequest[], isDirectlyBind: boolean): void {
    for (const { subKey, manager, subRedType, mainRedType } of list)
      SysRef.bottomViewManager.initBindManagerInfo(subKey, manager, subRedType, mainRedType, { isDirectlyBind });
  }

  // --- Whether its main icon or tab shows
  directlyOpen(info: BottomViewInfo): boolean {
    return true;
  }
  activityOpen(frame: BottomView, info: BottomViewInfo): boolean {
    return SysRef.bottomViewManager.checkIsOpenByActivityMsg(info);
  }
  nonActivityOpen(info: BottomViewInfo): boolean {
    return true;
  }
  /** Why the tab of its activity can't be opened. */
  activityOpenTips(): string {
    return '';
  }

  // --- What its frames call
  setBottomInfo(info: BottomViewInfo): void {
    this.bottomViewInfo.set(info._subKey, info);
  }
  getBottomViewInfo(subKey: string): BottomViewInfo | null {
    return this.bottomViewInfo.get(subKey) ?? null;
  }

  /** Puts the panel, as soon as it is built, into its frames; with `findInfo` into one of them. */
  bindBottomView(manager?: FramedPanel, findInfo?: { readonly subKey: string }): void {
    const view = this.uiLoader?.view;
    if (!view) return;
    for (const info of this.bottomViewInfo.values())
      if (!findInfo || info._subKey === findInfo.subKey)
        SysRef.bottomViewManager.bindInitPanel(view, manager ?? info._manager, info);
  }

  /** Tells the frame whether the manager's tab shows. */
  checkBottomViewOpen(info: BottomViewInfo, subKey = ''): void {
    const frame = info._bottomView;
    if (!frame) return;
    const key = subKey || info._subKey;
    const show = (opens: boolean, tips?: () => string): void =>
      frame.bindShowBySubKey(key, opens && !this.isShut, tips);
    if (frame.mainIconData.isDirectlyBind) show(this.directlyOpen(info));
    else if (SysRef.bottomViewManager.getIsActivityBySubKey(key))
      show(this.activityOpen(frame, info), () => this.activityOpenTips());
    else show(this.nonActivityOpen(info));
  }

  /** The frame opens in place of the panel. */
  setCheckOpenBottomVew(frame: BottomView | null): void {
    this.#place.opener = frame;
  }
  /** The frame closes with the panel. */
  setCheckCloseBottomVew(frame: BottomView | null, flag: boolean): void {
    this.#place.closing = frame;
    this.#place.closesFrame = flag;
  }
}
