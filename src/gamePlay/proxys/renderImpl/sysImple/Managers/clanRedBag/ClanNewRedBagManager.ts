/*
 * Keeps what the server says about the red packets a player can send, and shows the window with
 * its tabs. Messages 6.121 and 6.117 both go through _count into the maps by tier; after that the
 * red dots are set and redBagsCounted is sent out. tiersOf joins these maps with the table
 * whenever somebody asks, so nothing derived is stored.
 */
import { PageFrame, RDBinder, RDType, SendMsgTools, SysRef, UIStage } from '#game';
import type { pbClanRedPackPLayerInfo, pbDeliverClanRedPack } from '#netData';
import { guildhongbao01UI } from '#views';
import { GRAB_DOT } from './ClanRedBagManager';
import { ClanRedBagTpl } from './ClanRedBagTpl';
import { ClanRedBagType } from './ClanRedBagType';
import { guild, mayOpen } from './neighbours';

export const WELFARE_DOT: number = RDType.genType(1, 99, 2);

/** A tier, and how many of its packets the player can still send. */
export interface RedBagTier {
  readonly tpl: ClanRedBagTpl;
  readonly canNum: number;
  /** Fen that were counted for it. */
  readonly rechargeVal: number;
}

/** The window around all that is done with red packets. */
export class ClanNewRedBagManager extends PageFrame<guildhongbao01UI> {
  protected override readonly bar = 'tabBag';
  /** By tier. */
  private readonly _sent = new Map<number, number>();
  /**
   * Holds welfare tiers only, with the number of packets the server says are left to send.
   */
  readonly welfareInfo = new Map<number, number>();
  private readonly _recharged = new Map<number, number>();

  constructor() {
    super(guildhongbao01UI);
  }

  /**
   * clanupdated matters as well, since the dots depend on having a guild.
   */
  protected override initManager(): void {
    this.follow({ '6.121': this._told, '6.117': this._delivered, clanupdated: this.checkTip, '6.1': this.closeMe });
  }

  override beforeOpen(): boolean {
    return mayOpen();
  }

  /**
   * Welfare tiers take the server's number, or 0 before it has told one. For others the table sets
   * the limit: a time of 3 with 1 sent leaves 2.
   */
  tiersOf(isWelfare: boolean): RedBagTier[] {
    return ClanRedBagTpl.queryAll()
      .filter(({ redBagType }) => (redBagType === ClanRedBagType.WELFARE) === isWelfare)
      .map((tpl) => ({
        tpl,
        canNum: isWelfare ? (this.welfareInfo.get(tpl.id) ?? 0) : tpl.time - (this._sent.get(tpl.id) ?? 0),
        rechargeVal: this._recharged.get(tpl.id) ?? 0,
      }));
  }

  /**
   * Sends the state to the three dots even when it is off, or they would stay lit after the last
   * packet.
   */
  checkTip(): void {
    const isNew = SysRef.clanWelfareRedBagManager.isRdTips && guild.myClanData.ClanName !== '';
    const isOn = isNew && [...this.welfareInfo.values()].some((count) => count > 0);
    for (const dot of [WELFARE_DOT, RDType.CLAN_RED_BAG, RDType.CLAN]) RDBinder.sendTip(this, dot, isOn);
  }

  protected override initPanel(): void {
    super.initPanel();
    UIStage.getMe().setFriend(this, guild.clanManager);
  }

  /** Where there is something to do. */
  protected override afterOpen(): void {
    // Packets to grab come before those to send; with neither, the first tab opens.
    const tab = RDBinder.isOn(GRAB_DOT) ? 2 : RDBinder.isOn(WELFARE_DOT) ? 1 : 0;
    this._ui.tabBag.selectByTag(tab);
  }

  /**
   * Tiers that a message leaves out keep what was known of them.
   */
  private _told({ infos, rmbs }: pbClanRedPackPLayerInfo): void {
    for (const { delivertimes, redpackindex, usagetimes } of infos) this._count(redpackindex, delivertimes, usagetimes);
    for (const { itemcount, itemid } of rmbs) this._recharged.set(itemid, Number(itemcount));
    this._changed();
  }

  private _delivered({ delivertimes, errcode, redpackindex, usagetimes }: pbDeliverClanRedPack): void {
    SendMsgTools.msgByOper('6.117', errcode);
    // After an error the counts stay as they were, but the dots and the notice follow all the
    // same.
    if (errcode === 0) this._count(redpackindex, delivertimes, usagetimes);
    this._changed();
  }

  /**
   * Both numbers replace the old ones and are not added, so a message that comes twice does no
   * harm.
   */
  private _count(tier: number, sent: number, usable: number): void {
    this._sent.set(tier, sent);
    if (ClanRedBagTpl.queryByID(tier)?.redBagType === ClanRedBagType.WELFARE) this.welfareInfo.set(tier, usable);
  }

  private _changed(): void {
    this.checkTip();
    this.sendNotice('redBagsCounted', null);
  }
}
