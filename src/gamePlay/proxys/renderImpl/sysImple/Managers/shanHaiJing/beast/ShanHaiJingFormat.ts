/*
 * Holds the line-up to the event's eventLimit. A card passes when meets() accepts its camp and
 * sign; one passing hero turns the message to the MET colour and opens the way to save. Without a
 * limit the message stays hidden.
 */
import type { Card } from '#game';
import { CardFormatManager, SendMsgTools } from '#game';
import { meets } from '../seasRules';
import type { ShanHaiJingEventVO } from '../vo/ShanHaiJingEventVO';
import { limitText } from './limitText';

const LACKS = '#FFD16D';
const MET = '#3BBF98';

/** The line-up against a beast, which may ask for somebody. */
export class ShanHaiJingFormat extends CardFormatManager {
  event: ShanHaiJingEventVO | null = null;

  private get _limit(): readonly number[] {
    return this.event?.tpl?.eventLimit ?? [];
  }

  canAddCard({ Camp: camp, Sign: sign }: Card): boolean {
    return meets(this._limit, { camp, sign });
  }

  /** One hero is enough. */
  get isReachLimit(): boolean {
    return this.heroes.some((card) => this.canAddCard(card));
  }

  protected override afterOpen(): void {
    super.afterOpen();
    const { shanhaiMessage } = this._ui;
    shanhaiMessage.visible = this._limit.length > 0;
    shanhaiMessage.text = limitText(this._limit);
    this.refreshChlgInfo();
  }

  protected override refreshChlgInfo(): void {
    super.refreshChlgInfo();
    this._ui.shanhaiMessage.color = this.isReachLimit ? MET : LACKS;
  }

  protected override reqSingleSave(): void {
    // The length comes first: with no limit the save must go through even for an empty line-up,
    // where some() makes isReachLimit false.
    if (this._limit.length && !this.isReachLimit) SendMsgTools.message(this._ui.shanhaiMessage.text);
    else super.reqSingleSave();
  }
}
