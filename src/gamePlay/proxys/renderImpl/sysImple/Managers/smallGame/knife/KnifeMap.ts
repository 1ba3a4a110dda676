import { Ease, Tween } from '#engine';
import { ResGetTools, ResImage, SysRef, UITools } from '#game';
import type { pindaoUI } from '#views';
import { KnifeItemUI } from '#views';
import { MGameTools } from '../MGameTools';
import type { Character } from './Character';
import { CharacterView, knifePicture, UPRIGHT } from './CharacterView';
import type { Place } from './clashes';
import type { Knife } from './Knife';
import type { FieldShow, KnifeField } from './KnifeField';
import type { KnifeItem } from './KnifeItem';
import { MGknifemapTpl } from './MGknifemapTpl';
import { CharaType } from './MGknifeNpcTpl';

const TILE = 600;
/** Title and score cover so much of the view: the field begins below them. */
const HEAD = 170;
/** Beyond the edge of the view, things still show: knives reach far. */
const MARGIN = 180;
/** How far from the edge the arrow stands. */
const EDGE = 56;
/** How far a lost knife flies. */
const FLIES = 520;
/** Ms that it flies. */
const FLIGHT = 260;
/** Ms between two sounds of the same kind. */
const SOUND_REST = 70;

/** Shows a field, as far as it can be seen. */
export class KnifeMap implements FieldShow {
  private readonly _characters = new Map<Character, CharacterView>();
  private readonly _items = new Map<KnifeItem, KnifeItemUI>();
  private readonly _heard = new Map<string, number>();

  constructor(private readonly _ui: pindaoUI) {}

  creatMap({ height, passTpl, width }: KnifeField): void {
    this.recover();
    Object.assign(this._ui.boxMap, { width, height });
    const skin = `ui/common/${MGknifemapTpl.getMapById(passTpl.mapId)?.resId}.webp`;
    for (let x = 0; x < width; x += TILE)
      for (let y = -TILE; y < height; y += TILE) {
        const tile = Object.assign(new ResImage(), { skin, x, y, width: TILE + 1, height: TILE + 1 });
        this._ui.boxGround.addChild(tile);
      }
  }

  recover(): void {
    const { boxCharas, boxFlying, boxGround, boxItems } = this._ui;
    for (const box of [boxCharas, boxFlying, boxGround, boxItems])
      for (const child of [...box.children]) child.destroy();
    this._characters.clear();
    this._items.clear();
  }

  /** Follows the player, and shows what is near. */
  creamUpdate(field: KnifeField): void {
    const { boxMap, boxView } = this._ui;
    boxMap.x = cameraAt(field.player.x, boxView.width, field.width);
    boxMap.y = cameraAt(field.player.y, boxView.height, field.height, HEAD);
    const isNear = ({ x, y }: Place): boolean =>
      x + boxMap.x > -MARGIN &&
      x + boxMap.x < boxView.width + MARGIN &&
      y + boxMap.y > -MARGIN &&
      y + boxMap.y < boxView.height + MARGIN;
    this._showCharacters([...field.characters, field.player].filter(isNear));
    this._showItems(field.items.filter(isNear));
    this._showWay(field);
  }

  /** Where to go while nothing is in sight: to the next foe, or to a knife for whoever has none. */
  private _showWay({ characters, items, player }: KnifeField): void {
    const { boxMap, boxView, imgWay } = this._ui;
    const wanted = player.knifeCount ? characters.filter(({ type }) => type === CharaType.FIGHTER) : items;
    const isSeen = ({ x, y }: Place): boolean =>
      x + boxMap.x > 0 && x + boxMap.x < boxView.width && y + boxMap.y > HEAD && y + boxMap.y < boxView.height;
    const far = ({ x, y }: Place): number => Math.hypot(x - player.x, y - player.y);
    const [next] = [...wanted].sort((a, b) => far(a) - far(b));
    imgWay.visible = !!next && !wanted.some(isSeen);
    if (!imgWay.visible) return;
    imgWay.x = MGameTools.clamp(next.x + boxMap.x, EDGE, boxView.width - EDGE);
    imgWay.y = MGameTools.clamp(next.y + boxMap.y, HEAD + EDGE, boxView.height - EDGE);
    imgWay.rotation = (Math.atan2(next.y - player.y, next.x - player.x) * 180) / Math.PI + 90;
  }

  private _showCharacters(shown: readonly Character[]): void {
    const { boxCharas } = this._ui;
    for (const [character, { ui }] of this._characters)
      if (!shown.includes(character)) {
        ui.destroy();
        this._characters.delete(character);
      }
    for (const character of shown) {
      let view = this._characters.get(character);
      if (!view) {
        view = new CharacterView(character);
        boxCharas.addChild(view.ui);
        this._characters.set(character, view);
      }
      view.update();
    }
  }

  private _showItems(shown: readonly KnifeItem[]): void {
    for (const [item, ui] of this._items)
      if (!shown.includes(item)) {
        ui.destroy();
        this._items.delete(item);
      }
    for (const item of shown) if (!this._items.has(item)) this._addItem(item);
  }

  private _addItem(item: KnifeItem): void {
    const { eff, icon, name, quality } = item.tpl;
    const ui = this._ui.boxItems.addChild(new KnifeItemUI());
    ui.x = item.x;
    ui.y = item.y;
    ui.imgItem.skin = icon && `icon/${icon}.png`;
    UITools.showViewSwitcherByName(ui.boxQuality, quality);
    ui.labName.text = name;
    ResGetTools.playSkEffect(ui.boxEff, eff, 'texiao', true);
    Tween.from(ui, { scaleX: 0.2, scaleY: 0.2 }, 260, { ease: Ease.backOut });
    this._items.set(item, ui);
  }

  // --- What happens at a moment
  /** The same one doesn't pile up. */
  sound(name: string): void {
    const now = performance.now();
    if (!name || now - (this._heard.get(name) ?? 0) < SOUND_REST) return;
    this._heard.set(name, now);
    SysRef.soundCtrl.playEffectSound(name);
  }

  clash(who: Character, at: Place): void {
    this.sound(who.knifeTpl?.collisionSound ?? '');
    this._effect(who.knifeTpl?.hitEff ?? '', at);
  }

  hit(who: Character, by: Character): void {
    this._characters.get(who)?.beaten();
    this._characters.get(who)?.playKnifeHitEff(by.knifeTpl?.hitEff ?? '');
    if (who.collider.label === 'staticItem') this.sound(by.knifeTpl?.collisionSound ?? '');
  }

  picked({ tpl, x, y }: KnifeItem): void {
    this.sound(tpl.interactSound);
    this._effect(tpl.interactEff, { x, y });
  }

  /** Lost knives fly away to the side. */
  lost(who: Character, { rotation, x, y }: Knife): void {
    if (!this._characters.has(who)) return;
    const knife = this._ui.boxFlying.addChild(knifePicture());
    knife.skin = `icon/${who.knifeTpl?.resId}.png`;
    Object.assign(knife, { x: who.x + x, y: who.y + y, rotation: rotation + UPRIGHT });
    const away = ((rotation - 60) * Math.PI) / 180;
    const to = { x: knife.x + Math.cos(away) * FLIES, y: knife.y + Math.sin(away) * FLIES };
    Tween.to(knife, { ...to, rotation: knife.rotation + 540, alpha: 0.2 }, FLIGHT, {
      complete: () => knife.destroy(),
    });
  }

  private _effect(effID: string, { x, y }: Place): void {
    const effect = ResGetTools.playSkEffect(this._ui.boxFlying, effID);
    if (effect) Object.assign(effect, { x, y });
  }
}

/** The player stands in the middle, but beyond the field there is nothing to see; a small field stands in the middle itself. */
function cameraAt(at: number, view: number, field: number, head = 0): number {
  if (field + head <= view) return (view + head - field) / 2;
  return Math.round(Math.min(head, Math.max(view - field, view / 2 - at)));
}
