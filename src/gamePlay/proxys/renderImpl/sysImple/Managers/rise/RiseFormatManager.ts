/*
 * Edits the line-up for one ascending hero, whose id is kept from the moment of opening. Adding,
 * removing and proposing heroes all compare against that id: this hero can't leave, and a friend
 * gives way to the next. Closing refreshes the challenge panel.
 */
import type { Card } from '#game';
import { CardFormatManager, CardTool, SendMsgTools } from '#game';
import { RiseChlgPanel } from './RiseChlgPanel';

const MUST_COME = 1276; // 飞升中的英雄必须上阵
const MOST = 6;

/** The line-up of a tribulation: the hero that ascends, and one friend at most. */
export class RiseFormatManager extends CardFormatManager {
  private _chlgOnlyID = 0;

  openChlgID(type: number, onlyID: number): void {
    // Set before opening, since the candidates and the rule about who must stay depend on it.
    this._chlgOnlyID = onlyID;
    this.openID(type, () => this.sendRpcNotice('7.22', { cardonlyid: onlyID }), null, true);
  }

  protected override initPanel(): void {
    super.initPanel();
    this._ui.imgRise.visible = true;
  }

  protected override get limit(): number {
    return 2;
  }
  protected override get followsMain(): boolean {
    return false;
  }

  /** Another friend takes the place of the one before, unless they are refused. */
  override addCard(card: Card): boolean {
    return this.orElseBack(() => {
      // The friend has to go first, or the limit of two would leave no room for the new one.
      for (const hero of this.heroes) if (!this._ascends(hero)) super.delCard(hero);
      return super.addCard(card);
    });
  }

  override delCard(card: Card, type?: number): boolean {
    if (!this._ascends(card)) return super.delCard(card, type);
    SendMsgTools.messageLocalText(MUST_COME);
    return false;
  }

  /** The one that ascends, then the strongest that may come. */
  protected override getCandiArr(): Card[] {
    const ascending = CardTool.getCard(this._chlgOnlyID);
    const chosen: Card[] = ascending ? [ascending] : [];
    // Each candidate is checked against those chosen so far, so two cards of one Sign can't both
    // be offered.
    const isFree = (card: Card): boolean =>
      !chosen.some(({ Sign }) => Sign === card.Sign) &&
      CardTool.linkCardCanFmt(card, chosen) &&
      CardTool.checkCanFmt(card) &&
      this.canAdd2Candi(card) &&
      !card.Data.fighting;
    for (const card of CardTool.getSortCpCards(true, this.listed))
      if (chosen.length < MOST && isFree(card)) chosen.push(card);
    return chosen;
  }

  override autoFormat(): void {
    // The candidates are sorted by strength, so this is the strongest friend. Adding them replaces
    // the present one.
    const friend = this.getCandiArr().find((card) => !this._ascends(card));
    if (friend) this.addCard(friend);
  }

  protected override afterClose(): void {
    super.afterClose();
    RiseChlgPanel.getMe().refresh();
  }

  private _ascends({ OnlyID }: Card): boolean {
    return OnlyID === this._chlgOnlyID;
  }
}
