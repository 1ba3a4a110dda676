import type { Sprite } from '#engine';
import { Box, Button, Label, RichText } from '#engine';
import { UITools } from '#src/game/orv/render/sysTools/utils/UITools';
import type { ItemEntry } from '#src/game/resource/pattern/resource/templates/ItemEntry';
import { UITools as IconTools } from '../../UITools';
import type { GridEntry } from '../grid/GridItem';
import type { IconGrid } from '../grid/IconGrid';

/**
 * A row of a ladder of rewards: its threshold, the player's progress as a bar that runs through all rows, a free
 * reward, and those that must be bought. Subclasses answer what a row is like.
 */
export abstract class ProgressAwardBaseCell<T extends object = object> extends Box<T> {
  private _freeIcon: IconGrid | null = null;

  override set dataSource(row: T | null) {
    if (!row) return;
    super.dataSource = row;
    this.setProgress();
    this.setFreeAward();
    this.setPayAward();
    this._showOffer();
  }

  // --- What a subclass answers
  abstract get proGress(): number;
  abstract get nowProGressCondition(): number;
  /** 0 without a row before, or after. */
  abstract get preProGressCondition(): number;
  abstract get nextProGressCondition(): number;
  abstract get labPointsLabel(): string;
  abstract get freeArr(): readonly ItemEntry[];
  abstract get freeAwardHasGot(): boolean;
  abstract get canGet(): boolean;
  /** Shows what must be bought. */
  protected abstract setPayAward(): void;
  /** Says what a tap on the free reward does. */
  protected abstract setFreeAwardClickFun(icon: IconGrid): void;

  // --- An offer on the row itself; most have none.
  get btnBuyLabel(): string {
    return '';
  }
  get btnBuyVis(): boolean {
    return false;
  }
  get btnBuyGray(): boolean {
    return false;
  }
  get btnBuyDisable(): boolean {
    return true;
  }
  get btnRed(): boolean {
    return false;
  }
  get actedVisible(): boolean {
    return false;
  }
  /** How many may still be bought, as rich text. */
  get limitedHtmlText(): string {
    return '';
  }
  get limitedHtmlVis(): boolean {
    return this.limitedHtmlText !== '';
  }
  protected btnBuyCall(): void {}

  /** Each half of the way to the next row belongs to the nearer one. */
  protected setProgress(): void {
    const { nextProGressCondition: next, nowProGressCondition: now, preProGressCondition: before, proGress } = this;
    const half = (name: 'Up' | 'Down', length: number, done: number): void => {
      this.setSpriteVis(length > 0, `img${name}Bg`, `img${name}Prog`);
      const bar = this.part(`img${name}Prog`);
      if (bar && length > 0) bar.scaleY = Math.min(1, Math.max(0, done) / length);
    };
    const up = before && (now - before) / 2;
    const down = next && (next - now) / 2;
    half('Up', up, proGress - before - up);
    half('Down', down, proGress - now);
    this.setSpriteVis(proGress >= now, 'imgAv');
    const points = this.part('labPoints');
    if (points instanceof Label) points.text = this.labPointsLabel;
  }

  protected setFreeAward(): void {
    const box = this.part('listFreeRwd');
    if (!box) return;
    const { canGet, freeArr, freeAwardHasGot: got } = this;
    const [first] = freeArr;
    const ctn = UITools.getFirstChildByName(box, 'ctn');
    if (ctn && first) {
      this._freeIcon = IconTools.refreshIcon(ctn, this._freeIcon, first as GridEntry);
      this._freeIcon.setLockState(got);
    }
    if (ctn) ctn.visible = !!first;
    this.setSpriteVis(!!first && got, 'act');
    this.setSpriteVis(!canGet, 'lock');
    this.setSpriteVis(!!first && canGet && !got, 'effget');
    this.setSpriteVis(false, 'imgBuy');
    if (this._freeIcon) this.setFreeAwardClickFun(this._freeIcon);
  }

  /** Nodes of the free reward come first: those of paid ones lie in cells of their own. */
  protected part(name: string): Sprite | null {
    const free = UITools.getFirstChildByName(this, 'listFreeRwd');
    return (free && UITools.getFirstChildByName(free, name)) ?? UITools.getFirstChildByName(this, name);
  }

  protected setSpriteVis(shows: boolean, ...names: readonly string[]): void {
    for (const name of names) {
      const node = this.part(name);
      if (node) node.visible = shows;
    }
  }

  private _showOffer(): void {
    this.setSpriteVis(this.btnRed, 'tip');
    this.setSpriteVis(this.actedVisible, 'acted');
    const limited = this.part('limitedHtml');
    if (limited instanceof RichText) {
      limited.visible = this.limitedHtmlVis;
      limited.innerHTML = this.limitedHtmlText;
    }
    const button = this.part('btnBuy');
    if (!(button instanceof Button)) return;
    Object.assign(button, { visible: this.btnBuyVis, label: this.btnBuyLabel, gray: this.btnBuyGray });
    button.disabled = this.btnBuyDisable;
    button.on('click', this, this.btnBuyCall);
  }
}
