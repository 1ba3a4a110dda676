/*
 * Runs the panel that lists players with their builds of one hero, and the super skills they
 * chose. The caller sets card and then opens the panel, which asks with 2.159 for that hero. The
 * answer 2.160 comes to refreshInfo, which fills both lists and makes them visible. Until then
 * they stay hidden.
 */
import type { PointerInput } from '#engine';
import type { Card } from '#game';
import { IntroPanel, ManagerBase, MyLogicData, StrTools, UIStage, UITools } from '#game';
import type { Int64, stDashenInfoList } from '#netData';
import { peizhuangUI } from '#views';
import { reach } from '../../reach';
import { neighbours } from './neighbours';
import { shareSkills } from './superSkills';

const NOBODY = 248; // 还没有玩家分享过养成方案
const HEADING = 1531; // 看看其他玩家的养成方案
const RULES = 1236; // 1. 这里可以查看其他守钟人的养成方案。 2. 方案按战力排列，仅供参考。

/** How the best players build a hero. */
export class PeiZhuangManager extends ManagerBase<peizhuangUI> {
  /**
   * Must be set before opening; the request and the comment button both rely on it.
   */
  card: Card | null = null;

  constructor() {
    super(peizhuangUI);
  }

  protected override initManager(): void {
    this.follow({ '2.160': this.refreshInfo });
  }

  /**
   * Refuses to open without a hero, which is what lets _ask use card without a check.
   */
  override beforeOpen(): boolean {
    return this.card !== null && super.beforeOpen();
  }

  protected override initPanel(): void {
    const { down, imgArrow, imgUp, listFriends, listSuperSkill } = this._ui;
    UIStage.getMe().setFree(this);
    UITools.bindListScrollTip(listSuperSkill, imgArrow, imgUp, true);
    UITools.bindListScrollTip(listFriends, down, null, true);
  }

  protected override afterOpen(): void {
    const { boxFriends, Labletext } = this._ui;
    Labletext.text = StrTools.getLocalText(HEADING);
    // They come with the answer: until then the last hero's would show.
    boxFriends.visible = false;
    this.keepAsking(this._ask);
  }

  private _ask(): void {
    // The hero is named by its Sign rather than by the id of a single card.
    this.sendRequest(this.card!.Sign, MyLogicData.roleOnlyId);
  }

  protected override mouse_click({ target }: PointerInput): void {
    this.tapped(target.name, {
      btnIntro: () => IntroPanel.getMe().showIntro(RULES),
      btnComment: () => reach(neighbours.cardComment)?.open(this.card!),
    });
  }

  sendRequest(type: number, playeruid: Int64): void {
    this.sendRpcNotice('2.159', { type, playeruid });
  }

  /**
   * A null or empty answer clears both lists and shows the tip in their place.
   */
  refreshInfo(info: stDashenInfoList | null): void {
    // The answer may come while the panel has no view to fill.
    if (!this.uiLoader?.view) return;
    const { boxFriends, labTips, listFriends, listSuperSkill } = this._ui;
    const players = info?.players ?? [];
    // Ranks follow the order of the answer, which is not sorted here: the first player gets rank
    // 1.
    listFriends.array = players.map((player, i) => ({ player, rank: i + 1 }));
    listSuperSkill.array = shareSkills(info?.juexue ?? []);
    labTips.text = StrTools.getLocalText(NOBODY);
    labTips.visible = players.length === 0;
    // The tip lies inside boxFriends, so this is needed for an empty answer too.
    boxFriends.visible = true;
  }
}
