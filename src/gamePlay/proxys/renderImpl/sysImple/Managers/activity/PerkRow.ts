import type { Sprite } from '#engine';
import { Box, Button, List, RichText } from '#engine';
import { StrTools } from '#src/game/orv/render/sysTools/utils/StrTools';
import { Texts } from '#src/game/orv/render/sysTools/utils/Texts';
import { UITools } from '#src/game/orv/render/sysTools/utils/UITools';
import type { ItemEntry } from '#src/game/resource/pattern/resource/templates/ItemEntry';
import { ItemTool } from '../item/ItemTool';
import { showReach } from './showReach';

export interface PerkLook {
  /** What is to be done. */
  readonly text: string;
  /** How far the player is. */
  readonly progress?: string;
  readonly items: string | readonly ItemEntry[];
  readonly state: 'open' | 'ready' | 'got';
  /** There is no way to where it is reached. */
  readonly hasNoWay?: boolean;
  /** On the button, if it isn't the usual word. */
  readonly label?: string;
}

const INK = '#242424';
const OFF = '#969696';
const TEXT = 24;

/** Something to reach outside of events, with its reward: it fills a `<GoalRow>`. */
export abstract class PerkRow<T = object> extends Box<T> {
  protected override onAwake(): void {
    super.onAwake();
    this._part('get').on('click', this, () => this.claim(this.dataSource));
    this._part('go').on('click', this, () => this.go(this.dataSource));
  }

  override set dataSource(entry: T) {
    super.dataSource = entry;
    if (!entry) return;
    const { hasNoWay = false, items, label, progress = '', state, text } = this.lookOf(entry);
    const isGot = state === 'got';
    const desc = UITools.getFirstChildByName(this, 'desc', RichText)!;
    desc.innerHTML = StrTools.formatHTML(text, isGot ? OFF : INK, TEXT);
    const list = UITools.getFirstChildByName(this, 'listItem', List)!;
    list.array = typeof items === 'string' ? ItemTool.splitAsItems(items) : items;
    list.alpha = isGot ? 0.5 : 1;
    const [count = 0, need = 0] = progress.split('/').map(Number);
    showReach(this, { state, count, need, label, leads: !hasNoWay, isNext: false });
    UITools.getFirstChildByName(this, 'get', Button)!.label = label ?? StrTools.getLocalText(Texts.CLAIM);
  }

  protected abstract lookOf(entry: T): PerkLook;
  protected claim(_entry: T): void {}
  protected go(_entry: T): void {}

  private _part(name: string): Sprite {
    return UITools.getFirstChildByName(this, name)!;
  }
}
