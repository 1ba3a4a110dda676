/*
 * Draws one seat of the hero page in one of three states: filled, open or closed. Each time data
 * is set, the deputy, the lock and the wish are looked up anew from the hero, and the nodes are
 * shown or hidden to match. A filled seat also tells how much power the deputy brings.
 */
import { Box } from '#engine';
import type { Card } from '#game';
import { AttrType, OpenGridTpl, StrTools, Texts } from '#game';
import { groupDigits } from '#src/game/orv/render/sysTools/utils/numberWords';
import { hasCandidate, wantedWords } from './candidates';
import { deputiesOf, gainsOf } from './deputyGains';

interface DeputyPlace {
  /** From 1 on. */
  readonly pos: number;
  readonly _card: Card;
}

/** A place beside a hero: who serves there and what that gives, or whom it waits for. */
export class DeputySeat extends Box<DeputyPlace> {
  /**
   * Overriding the setter alone would hide the inherited getter, and reading dataSource would give
   * undefined.
   */
  override get dataSource(): DeputyPlace | null {
    return super.dataSource;
  }
  override set dataSource(place: DeputyPlace | null) {
    super.dataSource = place;
    if (!place) return;
    const { _card: card, pos } = place;
    const index = pos - 1;
    const row = OpenGridTpl.queryByTypeNGridIndex(OpenGridTpl.TYPE.fukusho, index);
    // Holds the reason why the place is closed; empty words mean that it is open.
    const closed = row ? OpenGridTpl.isTipByLimited(card, row).str : '';
    const deputy = deputiesOf(card).find((each) => each.place === index)?.deputy ?? null;
    const wants = wantedWords(card, index);
    const icon = this.nodes.ctn;
    icon.canOperate = false;
    icon.dataSource = deputy && { dwBaseId: 0, dwCount: 1, card: deputy };
    this.nodes.ctn.visible = !!deputy;
    this.nodes.filled.visible = !!deputy;
    this.nodes.plus.visible = !closed && !deputy;
    this.nodes.lock.visible = closed !== '';
    this.nodes.dot.visible = !closed && !deputy && hasCandidate(card, index);
    this.nodes.labName.text = deputy?.Name ?? row?.name ?? '';
    // The reason for a closed place goes before the wish, and a deputy leaves no need for either.
    this.nodes.labWants.text = deputy ? '' : closed || `等一位${wants}`;
    this.nodes.labGain.text = deputy ? powerWords(card, index, deputy) : '';
  }
}

function powerWords(card: Card, place: number, deputy: Card): string {
  const { power, star } = gainsOf(card.Sign, place, deputy);
  // Both kinds of gain are added up first and then valued by the hero who is served, not by the
  // deputy.
  const gain = card.powerFrom(AttrType.combineAttrs(star, power));
  return StrTools.getLocalText(Texts.POWER, [`+${groupDigits(gain)}`]);
}
