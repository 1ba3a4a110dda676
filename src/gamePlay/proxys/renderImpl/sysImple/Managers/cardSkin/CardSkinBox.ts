/*
 * Draws one look in the wardrobe's list, grey and locked while the player doesn't hold it.
 * CardFeatureTip adds isHeld and isReady to each entry of Skins beforehand, so the cell asks
 * neither the bag nor the clock.
 */
import { Box } from '#engine';
import { StrTools, Texts } from '#game';
import type { SkinEntry } from './Skins';

const WORN = '#147558';
const LACKING = '#5A5A5A';

interface Look extends SkinEntry {
  readonly isHeld: boolean;
  /** Its item waits in the bag. */
  readonly isReady: boolean;
}

/** A look among those that a hero could have. */
export class CardSkinBox extends Box<Look> {
  override set dataSource(look: Look) {
    super.dataSource = look;
    if (!look) return;
    const { card, isHeld, isReady, lev, time, tpl, used } = look;
    const picture = this.nodes.icon;
    picture.resID = `${tpl?.res ?? card.Tpl.pic2}.png`;
    picture.gray = !isHeld;
    this.nodes.lock.visible = !isHeld;
    this.nodes.goted.visible = used;
    this.nodes.labName.text = tpl?.name ?? card.Name;
    const state = this.nodes.labState;
    // A timed skin says so whatever its level; one for good shows its level, or at level 0 just
    // that it is owned.
    const owned = time > 0 ? '限时' : lev ? StrTools.getLocalText(Texts.LEVEL, [lev]) : '已拥有';
    const lacking = isReady ? '可激活' : '未获得';
    state.text = used ? '穿着中' : isHeld ? owned : lacking;
    state.color = used || isReady ? WORN : LACKING;
  }
}
