/*
 * Shows one building with its name, its lock, its filling store and the time left of an upgrade.
 * Setting the site wires the nodes once, binds the red dots when the type changes and then draws
 * everything through `initView`. That method also restarts two timers, one counting the store
 * forward and one counting the upgrade down. Each timer writes its text as it runs and calls
 * `initView` again when its end is reached. Times are worked out from the server's clock, so the
 * counts can be stopped and resumed without losing anything.
 */
import { Box } from '#engine';
import {
  CoinType,
  MyLogicData,
  RDBinder,
  ResGetTools,
  ResUrls,
  SysRef,
  TimerCountMode,
  TimerServer,
  WealthType,
} from '#game';
import type { pbBuildingInfo } from '#netData';
import type { HomeLandBuildTpl } from './HomeLandBuildTpl';
import { HomeLandBuildType } from './HomeLandBuildType';
import { HomeLandTools } from './HomeLandTools';
import { buildTipOf } from './homeDots';

interface Site {
  readonly tpl: HomeLandBuildTpl;
  readonly buildInfo: pbBuildingInfo;
  readonly funId: number;
}

const FORMAT = '[hh]:[mm]:[ss]';
/** The privilege that lets stores hold more, in seconds. */
const MORE_STORE = 29;

/** A building in the yard, with what has gathered there. */
export class HomeLandCell extends Box<Site> {
  private readonly _storage = new TimerServer(TimerCountMode.COUNT_FORWARD, true, FORMAT, this);
  private readonly _upgrading = new TimerServer(TimerCountMode.COUNT_DOWN, true, FORMAT, this);
  private _canRise = false;
  private _isWired = false;

  override set dataSource(site: Site) {
    // Has to be read before the base setter replaces it, or the types below would always be equal
    // and no dot would be bound.
    const before = this.dataSource;
    super.dataSource = site;
    if (!site) return;
    this._wire();
    const { type } = site.tpl;
    if (before?.tpl.type !== type) {
      RDBinder.bindRD(this.nodes.updateSuccess, buildTipOf(type));
      RDBinder.bindRD(this._sign.nodes.tip, HomeLandBuildType.getRedType(type));
    }
    this.initView();
  }

  /** In seconds. */
  get storegeTime(): number {
    const { buildInfo } = this.dataSource ?? {};
    return buildInfo ? Math.max(0, MyLogicData.data.srvSysSec - buildInfo.start) : 0;
  }
  get maxTime(): number {
    const { tpl } = this.dataSource ?? {};
    return tpl ? tpl.maxTime + HomeLandTools.getAddCountByPrivilege(MORE_STORE) : 0;
  }
  /** In ms. */
  get timeNum(): number {
    // With a start at 1000, a clock at 4600 and a limit of 3000 seconds, 3600 have passed but
    // 3000000 ms are shown.
    return 1000 * Math.min(this.storegeTime, this.maxTime);
  }
  get progressValue(): number {
    // Without a site the limit is 0, and the check avoids dividing by it.
    return this.maxTime ? Math.min(1, this.storegeTime / this.maxTime) : 0;
  }
  get isUpgradeOver(): boolean {
    const { time = 0 } = this.dataSource?.buildInfo ?? {};
    // A time of 0 means that nothing is being built; otherwise the end must already have passed.
    return time === 0 || time < MyLogicData.data.srvSysSec;
  }

  initView(): void {
    const { buildInfo, tpl } = this.dataSource;
    const isLocked = HomeLandTools.isGray(tpl);
    this.gray = isLocked;
    this.nodes.lock.visible = isLocked;
    const opens = this.nodes.opens;
    opens.visible = isLocked;
    opens.text = HomeLandTools.lackOf(tpl);
    this._sign.nodes.name.text = isLocked ? tpl.name : `${tpl.name} ${buildInfo.level}级`;
    this._showHouse(tpl.spine);
    this._storage.stopCount();
    // A store past its limit gets no timer: the next line writes its capped time once, and that
    // stays.
    if (!isLocked && this.storegeTime <= this.maxTime) this._storage.startCount(this.storegeTime * 1000);
    this._writeTime(this.timeNum);
    this.freshUpgradeEffect();
  }

  /** What can be seen of its store. */
  freshProgressAndTip(ms: number): void {
    const { tpl } = this.dataSource;
    const [item = 0] = tpl.output[0] ?? [];
    // Output is reckoned by the minute, so nothing shows before a full one has gathered.
    const isShown = !HomeLandTools.isGray(tpl) && ms >= TimerServer.oneMinute && tpl.output.length > 0;
    this.nodes.timebg.visible = isShown;
    const bar = this.nodes.timebg.nodes.progress;
    bar.value = this.progressValue;
    const button = this.nodes.iconBg;
    button.visible = isShown && item !== 0;
    if (button.visible) {
      const file = WealthType.isRes(item) ? CoinType.getCoinResId(item) : CoinType.getItemIcon(item);
      button.nodes.icon.skin = ResUrls.getMe().getFullResUrl('icon', file) ?? '';
    }
  }

  freshUpgradeEffect(): void {
    const { buildInfo, tpl } = this.dataSource;
    const updating = this.nodes.updating;
    updating.visible = !this.isUpgradeOver && !HomeLandTools.isGray(tpl);
    // From seconds to ms: an end at 1060 with a clock at 1000 gives 60000. It never goes below 0.
    const rest = Math.max(0, buildInfo.time - MyLogicData.data.srvSysSec) * 1000;
    this._upgrading.stopCount();
    if (updating.visible && rest > 0) this._upgrading.startCount(rest);
  }

  storageLoop(ms: number): void {
    this._writeTime(ms);
    // The store counts on until it has passed its limit; then `initView` draws it full and starts
    // no new count.
    if (this.storegeTime <= this.maxTime) return;
    this._storage.stopCount();
    this.initView();
  }

  upgradingLoop(_ms: number, text: string): void {
    this.nodes.updating.nodes.updatingNum.text = text;
    if (!this.isUpgradeOver) return;
    this._storage.stopCount();
    this.initView();
  }

  /** Whether the player can pay for the next level; without a word it only looks again whether that shows. */
  upDateEffVis(visible = this._canRise): void {
    // Remembered because HomeLandManager also calls this without an argument when a red dot
    // changes: the effect gives way to `updateSuccess` and must come back once that is gone.
    this._canRise = visible;
    this.nodes.upEff.visible = visible && !this.nodes.updateSuccess.visible;
  }

  openHomeLanUpgrade(): void {
    const { tpl } = this.dataSource ?? {};
    if (!tpl) console.warn(this.dataSource ? 'data.tpl is null' : 'data is null');
    else if (!HomeLandTools.isGray(tpl, true)) SysRef.homelandUpgrade.showView(tpl.type);
  }

  /**
   * Off the stage both counts stop; back on it `initView` starts them afresh from the server's
   * time.
   */
  protected override stageChanged(): void {
    super.stageChanged();
    if (this.onStage && this.dataSource) this.initView();
    else if (!this.onStage) for (const count of [this._storage, this._upgrading]) count.stopCount();
  }

  private get _sign() {
    return this.nodes.nameBg;
  }

  private _wire(): void {
    // The setter runs with each update from the server, and without this check every update would
    // add another set of click handlers.
    if (this._isWired) return;
    this._isWired = true;
    this._storage.timerListener = (ms) => this.storageLoop(ms);
    this._upgrading.timerListener = (ms, text) => this.upgradingLoop(ms, text);
    for (const node of [this.nodes.bg, this.nodes.skNode]) node.on('click', this, this.openHomeLanUpgrade);
    const collect = this.nodes.iconBg;
    // The site is read at the click, so it collects from the building shown then.
    collect.on('click', this, () => SysRef.homeland.sendGet(this.dataSource.buildInfo.buildid));
  }

  private _writeTime(ms: number): void {
    this.nodes.timebg.nodes.time.text = HomeLandTools.formatByDate(FORMAT, ms);
    this.freshProgressAndTip(ms);
  }

  /** Most stand still; one with an effect shows that. */
  private _showHouse(spine: number): void {
    const picture = this.nodes.bg;
    const moving = this.nodes.skNode;
    picture.visible = !spine;
    moving.visible = !!spine;
    // Started only while the node is empty, since `initView` runs often and would pile effects
    // upon each other.
    if (spine && !moving.children.length) ResGetTools.playSkEffect(moving, spine, 'texiao', true);
  }
}
