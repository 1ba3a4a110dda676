/*
 * Shows one place in a day's list of winners in one of three states: won, still to be drawn, or
 * locked. The state is read from the shape of the data, and a tap on the lock opens the rules that
 * tell how more places open.
 */
import { Box } from '#engine';
import { FeatureTool, IntroPanel, StrTools, Texts } from '#game';
import type { WinnerPlace } from './koiRules';

const RULES = 1099; // 1. 买一份鱼食，就投喂一次。投喂越多，机会越大。 2. 全泽每投喂100次，当…
const SOFT = '#5A5A5A';
const INK = '#242424';

/** A place for a winner. */
export class KoiLotteryNameCell extends Box<WinnerPlace> {
  protected override onAwake(): void {
    super.onAwake();
    this.nodes.imgLock.on('click', this, () => IntroPanel.getMe().showIntro(RULES));
  }

  override set dataSource(place: WinnerPlace) {
    super.dataSource = place;
    if (!place) return;
    // A headid of 0 counts as no winner, and the place then shows the question mark.
    const winner = 'headid' in place && place.headid ? place : null;
    const isLock = 'isLock' in place;
    this.nodes.imgLock.visible = isLock;
    this.nodes.imgAsk.visible = !isLock && !winner;
    const head = this.nodes.imgHead;
    const frame = this.nodes.imgHeadBox;
    head.visible = frame.visible = !!winner;
    const name = this.nodes.name;
    // A locked place has no text, since the lock speaks for it.
    name.text = winner ? `s${winner.zoneid}.${winner.name}` : isLock ? '' : StrTools.getLocalText(Texts.NOBODY_YET);
    name.color = winner ? INK : SOFT;
    if (!winner) return;
    FeatureTool.setPortrait(head, frame, winner.headid, winner.headframeid);
  }
}
