/*
 * Draws one place of a building from its slot and decides what a tap on it does. Setting the slot
 * chooses between a worker, an invitation to add one and a lock, then shows a worker as a hero
 * card or as a pet. A tap reads the slot again and either calls the slot's own function or says
 * why the place is closed.
 */
import { Box } from '#engine';
import { Card, SendMsgTools } from '#game';
import { HomeLandTools } from './HomeLandTools';
import type { Slot } from './slots';

const OPENS_LATER = 2302; // &0&达到&1&级后开放
const NOT_YET = 2307; // 暂未开放

/** A place in a building: who works there, or what it waits for. */
export class HomeLandCardCell extends Box<Slot> {
  override set dataSource(slot: Slot) {
    super.dataSource = slot;
    this.off('click', this);
    if (!slot) return;
    // `lock` is true when the place is open: it shows `add` and lets a tap through.
    const { desc, info, lock, red, tpl } = slot;
    const star = (info instanceof Card ? info.Star : info?.star) || 0;
    const row = star ? HomeLandTools.queryCardTplsByAppearAndLevel(tpl.appear, star) : null;
    this.nodes.petBg.visible = !slot.isCard && !info;
    this.nodes.add.visible = lock && !info;
    this.nodes.lock.visible = !lock && !info;
    this.nodes.redTip.visible = red;
    const tip = this.nodes.tip;
    tip.visible = !lock && !info;
    tip.text = desc;
    const efficient = this.nodes.efficient;
    efficient.visible = !!info;
    // Ten-thousandths become per cent: 1500 gives +15%.
    efficient.text = row ? `+${row.efficiency / 100}%` : '';
    this._showWorker(info);
    this.on('click', this, this._tap);
  }

  private _showWorker(info: Slot['info']): void {
    const card = this.nodes.card;
    const pet = this.nodes.pet;
    card.visible = info instanceof Card;
    pet.visible = !!info && !card.visible;
    card.canOperate = card.mouseEnabled = pet.mouseEnabled = false;
    if (info instanceof Card) card.dataSource = { dwBaseId: 0, dwCount: 1, card: info };
    else if (info) pet.dataSource = info;
  }

  private _tap(): void {
    const { fun, index, info, lock, opener, tpl } = this.dataSource;
    if (lock || info) fun(index);
    else if (opener) SendMsgTools.messageLocalText(OPENS_LATER, [tpl.name, opener.level]);
    else SendMsgTools.messageLocalText(NOT_YET);
  }
}
