/*
 * Draws one chapter on the map from its current state. hideAll blanks it until renderPanel first
 * runs. The caller may then switch the travel label and the next-region mark on again, so those
 * two calls must come after renderPanel, which can hide both.
 */
import type { Label } from '#engine';
import { Tween } from '#engine';
import { ResImage } from '#game';
import type { ShanHaijingChapterVO } from './vo/ShanHaijingChapterVO';

/** How faint a land is that nobody has walked yet. */
const UNSEEN = 0.5;
const marks = ['imgLock', 'imgCanTravel', 'imgCanGetReward', 'imgDone', 'imgNextRegion'] as const;

/** A land on the scroll: only drawn in ink until the player may go there, then it gets its colours. */
export class ShanHaiJingChapterMap extends ResImage {
  private _isDrawn = false;

  hideAll(): void {
    for (const mark of marks) this.nodes[mark].visible = false;
    this.nodes.labCanTravel.visible = false;
    this._label.parent!.visible = false;
  }

  renderPanel(chapter: ShanHaijingChapterVO): void {
    const { currentSpecialEvents, hasUnclaimedReward, isDone, isOpen, name } = chapter;
    const waits = hasUnclaimedReward || currentSpecialEvents.length > 0;
    this._label.text = name;
    this._label.parent!.visible = true;
    this.nodes.imgCanGetReward.visible = waits;
    // Something waiting takes the place of the travel mark: an open, unfinished chapter with one
    // special event shows imgCanGetReward alone.
    this.nodes.imgCanTravel.visible = !waits && isOpen && !isDone;
    this.nodes.imgDone.visible = isDone;
    this.nodes.imgLock.visible = !isOpen;
    if (isDone) this.showCanTravel(false);
    if (isOpen) this.showNextRegion(false);
    this._colour(isOpen);
  }

  showCanTravel(on: boolean): void {
    this.nodes.labCanTravel.visible = on;
  }

  showNextRegion(on: boolean): void {
    this.nodes.imgNextRegion.visible = on;
  }

  private _colour(isOpen: boolean): void {
    const land = this.nodes.imgLand;
    // gray is read here before it is overwritten below. Only a land already drawn gray fades from
    // 0.5 to 1; on the first drawing an open land is set to 1 at once.
    const comesAlive = this._isDrawn && land.gray && isOpen;
    this._isDrawn = true;
    land.gray = !isOpen;
    if (!comesAlive) land.alpha = isOpen ? 1 : UNSEEN;
    else Tween.to(land, { alpha: 1 }, 1200);
  }

  private get _label(): Label {
    return this.nodes.boxName.nodes.labName;
  }
}
