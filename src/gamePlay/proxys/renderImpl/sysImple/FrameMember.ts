import type { View } from '#engine';
import { Follower } from './Follower';
import type { FrameRequest } from './FrameTab';
import { FrameTab, frameOwner } from './FrameTab';
import type { ManagerBase } from './ManagerBase';
import type { BottomView } from './Managers/bottomView/BottomView';
import type { BottomViewInfo } from './Managers/bottomView/BottomViewInfo';

/** The side of a manager that the icon frames of the main screen see. */
export abstract class FrameMember extends Follower {
  readonly #tab = new FrameTab();
  #subKeyArr: readonly FrameRequest[] = [];

  abstract readonly FUN_ID: number;
  abstract readonly uiLoader: { readonly view: View | null } | null;

  /** The tabs that it asks for. */
  get subKeyArr(): readonly FrameRequest[] {
    return this.#subKeyArr;
  }
  get bottomViewInfo(): ReadonlyMap<string, BottomViewInfo> {
    return this.#tab.infos;
  }
  /** The tab that its panel opens in. */
  get openSubKey(): string {
    return this.#subKeyArr[0]?.subKey ?? '';
  }

  /** Shows the panel as a tab of a main-screen icon frame; passed to `registerBottomView`. */
  bindToBottomView(subRedType: number, mainRedType: number, subParm = '0', btnID = 0, funId = 0): void {
    const subKey = frameOwner().getSubKey(btnID || funId || this.FUN_ID, subParm);
    const manager = this.#manager;
    this.#subKeyArr = [{ subKey, subParm, manager, subRedType, mainRedType }];
    this.noActivityBindBottomView(this.#subKeyArr, btnID !== 0);
  }

  noActivityBindBottomView(list: readonly FrameRequest[], isDirectlyBind: boolean): void {
    for (const { subKey, manager, subRedType, mainRedType } of list)
      frameOwner().initBindManagerInfo(subKey, manager, subRedType, mainRedType, { isDirectlyBind });
  }

  setBottomInfo(info: BottomViewInfo): void {
    this.#tab.infos.set(info._subKey, info);
  }
  getBottomViewInfo(subKey: string): BottomViewInfo | null {
    return this.#tab.infos.get(subKey) ?? null;
  }

  /** Puts the panel, as soon as it is built, into its frames; with `findInfo` into one of them. */
  bindBottomView(manager?: ManagerBase, findInfo?: { readonly subKey: string }): void {
    const view = this.uiLoader?.view;
    if (!view) return;
    for (const info of this.#tab.infos.values())
      if (!findInfo || info._subKey === findInfo.subKey)
        frameOwner().bindInitPanel(view, manager ?? info._manager, info);
  }

  /** Tells the frame whether the manager's tab shows. */
  checkBottomViewOpen(info: BottomViewInfo, subKey = ''): void {
    const frame = info._bottomView;
    if (!frame) return;
    const key = subKey || info._subKey;
    if (frame.mainIconData.isDirectlyBind) frame.bindShowBySubKey(key, this.directlyOpen(info));
    else if (frameOwner().getIsActivityBySubKey(key))
      frame.bindShowBySubKey(key, this.activityOpen(frame, info), () => this.activityOpenTips());
    else frame.bindShowBySubKey(key, this.nonActivityOpen(info));
  }

  // --- Whether its main icon or tab shows
  directlyOpen(info: BottomViewInfo): boolean {
    return true;
  }
  activityOpen(frame: BottomView, info: BottomViewInfo): boolean {
    return frameOwner().checkIsOpenByActivityMsg(info);
  }
  nonActivityOpen(info: BottomViewInfo): boolean {
    return true;
  }
  /** Why the tab of its activity can't be opened. */
  activityOpenTips(): string {
    return '';
  }

  /** Whether its frame opens the panel. */
  checkOpenBottomView(subKey = ''): boolean {
    return this.#tab.open(subKey);
  }
  setCheckOpenBottomVew(frame: BottomView | null): void {
    this.#tab.opener = frame;
  }
  /** The frame closes with the panel. */
  setCheckCloseBottomVew(frame: BottomView | null, flag: boolean): void {
    this.#tab.closing = frame;
    this.#tab.closes = flag;
  }
  protected checkCloseBottomView(): void {
    this.#tab.close();
  }

  get #manager(): ManagerBase {
    return this as unknown as ManagerBase;
  }
}
