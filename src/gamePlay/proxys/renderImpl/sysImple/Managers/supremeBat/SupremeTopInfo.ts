/*
 * Shows the supreme of each camp and the date of the next contest that can still be joined.
 * Opening the tab starts the requests; an answer passes through `upDataInfo` into a map by camp,
 * and `_render` draws that map. Afterwards `_tellOnce` opens a tip with the same map if the saved
 * season differs from the current one.
 */
import type { PointerInput } from '#engine';
import { IntroPanel, ManagerBase, MyLogicData, SaveDataEnum, ServerDate, StrTools, SysRef, TabNav } from '#game';
import type { pbCampSupremeOperate, stCampSupremeInfo } from '#netData';
import { LoginInfo } from '#src/game/orv/login/business/LoginInfo';
import { zhenyingzhizun11UI } from '#views';
import { CampSupremeCmd } from './CampSupremeCmd';
import { CampSupremeParameter } from './CampSupremeParameter';
import { SupremeBatGroup } from './SupremeBatGroup';
import { SupremeTopInfoTip } from './SupremeTopInfoTip';
import { showSupremes } from './showSupremes';
import { SupremeAsk } from './supremeRules';

const DATE = 1028; // &0&月&1&日
const RULES = 67942000; // 1. 每周一、周三、周五晚九点开场，当天开场前都能报名。 2. 你最强的六位同族…
const SHELF = [1, 2] as const;

/** The third tab: the supreme of each camp. */
export class SupremeTopInfo extends ManagerBase<zhenyingzhizun11UI> {
  private _supremeTopInfo: ReadonlyMap<number, stCampSupremeInfo> = new Map();

  constructor() {
    super(zhenyingzhizun11UI);
  }

  protected override initManager(): void {
    const { RANK } = CampSupremeParameter;
    TabNav.addCoInfo('tabSupremeB', RANK, this, 'boxRank', this.beforeOpen, SysRef.factionSuremeManager);
    this.followOpen({
      [CampSupremeCmd.SYNC_SUPREME]: this.refreshView,
      [CampSupremeCmd.OPERATE]: (answer) => {
        // Answers to other requests come under the same command, so only a successful one to
        // `SupremeInfo` counts, and only while this tab is the one in view.
        if (this.isRankView && !answer.ret && answer.operate === SupremeAsk.SupremeInfo) this.upDataInfo(answer);
      },
    });
  }

  get isRankView(): boolean {
    return this.isOpen && SysRef.factionSuremeManager.NowViewType === CampSupremeParameter.RANK;
  }

  protected override afterOpen(): void {
    super.afterOpen();
    this.keepAsking(this._ask);
  }

  private _ask(): void {
    this.sendRpcNotice(CampSupremeCmd.OPERATE, { operate: SupremeAsk.SupremeInfo });
  }

  refreshView(): void {
    // Going through `afterOpen` again starts the asking anew, rather than redrawing the old map.
    if (this.isOpen) this.afterOpen();
  }

  protected override mouse_click({ target }: PointerInput): void {
    const { btnIntro, btnShop, btnSupreme } = this._ui;
    if (target === btnSupreme) SupremeBatGroup.getMe().open(null);
    if (target === btnShop) SysRef.shopManager.openByType(...SHELF);
    if (target === btnIntro) IntroPanel.getMe().showIntro(RULES);
  }

  upDataInfo({ supremeinfo }: pbCampSupremeOperate): void {
    // Without any info the map is empty and clears the view. If a camp came twice, the later entry
    // would stay.
    this._supremeTopInfo = new Map((supremeinfo?.supreme ?? []).map((supreme) => [supreme.camp, supreme]));
    this._render();
  }

  private _render(): void {
    showSupremes(this._ui, this._supremeTopInfo);
    // `true` leaves out today once the player can no longer sign up or already has. A wait of 0
    // gives today's date; -1 leaves the label as it is.
    const wait = SysRef.supremeEntry.getNextEntryTime(true);
    if (wait >= 0) {
      const { date, month } = new ServerDate(MyLogicData.data.srvSysMS + wait);
      // `month` counts from 0: for 3 May it is 4, and the text gets 5 and 3.
      this._ui.labDate.text = StrTools.getLocalText(DATE, [month + 1, date]);
    }
    this._tellOnce();
  }

  /** Each season has new supremes. Others keep what they have shown in the same place. */
  private _tellOnce(): void {
    // An empty answer must not mark the season as told, or the tip would be missed when the
    // supremes arrive.
    if (!this._supremeTopInfo.size) return;
    const { SeasonIndex: season } = SysRef.factionSuremeManager;
    const known = LoginInfo.getData(SaveDataEnum.CAMP_SUPREME_TIP) as { season?: number } | null;
    // Nothing saved counts as season 0, so no tip opens in a season numbered 0.
    if ((known?.season ?? 0) === season) return;
    // Saved along with the tip, so that the next answer of the same season stops at the check
    // above.
    LoginInfo.changeData([{ type: SaveDataEnum.CAMP_SUPREME_TIP, data: { ...known, season } }], false);
    SupremeTopInfoTip.getMe().open(this._supremeTopInfo);
  }
}
