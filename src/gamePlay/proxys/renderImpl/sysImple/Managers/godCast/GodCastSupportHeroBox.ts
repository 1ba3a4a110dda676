/*
 * Shows one hero with a button that either hires it from a guild mate or lends it out, depending
 * on the tab stored in the data. A click only sends the request; the new state of the button comes
 * when the list is filled with new data.
 */
import { Box } from '#engine';
import type { AnyCard } from '#game';
import { StrTools, SysRef, UITools } from '#game';
import type { Int64 } from '#netData';
import { SG_GodCastCmd } from './SG_GodCastCmd';
import { eOperate, tabEnum } from './supportRules';

const HIRED = 2422; // 已借用
const HIRE = 2423; // 借用
const LENT = 1074; // 已助战
const LEND = 1075; // 助战

/** A hero to hire from a guild mate, or an own one to lend. */
export interface SupportHero {
  readonly card: AnyCard;
  readonly cardonlyid: number;
  /**
   * 0 for an own hero; a hire request needs the real owner, since the card id alone does not tell
   * whose hero it is.
   */
  readonly playerid: Int64;
  readonly playerName: string;
  readonly cp: number;
  /** The tab that shows it. */
  readonly index: number;
  /**
   * Set on hiring rows only, as isSupp is on lending rows; a missing flag counts as false.
   */
  readonly isSupped?: boolean;
  readonly isSupp?: boolean;
  /** The button does nothing now. */
  readonly isGray: boolean;
  readonly openType: number;
}

export class GodCastSupportHeroBox extends Box<SupportHero> {
  protected override onAwake(): void {
    super.onAwake();
    this.nodes.upBtn.on('click', this, this._choose);
  }

  override get dataSource(): SupportHero {
    return super.dataSource!;
  }
  override set dataSource(hero: SupportHero) {
    super.dataSource = hero;
    // A null still reaches this setter despite its type, and then the nodes keep their last
    // content.
    if (!hero) return;
    const { card, cp, index, isGray, isSupp, isSupped, playerName } = hero;
    const isHire = index === tabEnum.supMe;
    this.nodes.cardName.text = card.Name;
    this.nodes.labCp.text = StrTools.getCurrencyStr(cp);
    this.nodes.card.dataSource = card;
    UITools.showViewSwitcherByName(this.nodes.boxJob, card.job);
    const owner = this.nodes.hboxPlayer;
    owner.visible = isHire;
    owner.nodes.labPlayer.text = playerName;
    const button = this.nodes.upBtn;
    const hiring = isSupped ? HIRED : HIRE;
    const lending = isSupp ? LENT : LEND;
    button.label = StrTools.getLocalText(isHire ? hiring : lending);
    button.disabled = isGray;
  }

  private _choose(): void {
    const { cardonlyid, index, openType: type, playerid } = this.dataSource;
    const isHire = index === tabEnum.supMe;
    const asked = isHire ? { operate: eOperate.Hire, playerid } : { operate: eOperate.Dispatch };
    SysRef.sendRpcNotice(SG_GodCastCmd.SUPPORT_OPER, { ...asked, type, cardonlyid });
  }
}
