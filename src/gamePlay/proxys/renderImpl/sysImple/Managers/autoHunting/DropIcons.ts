import type { Sprite } from '#engine';
import { Ease, Picture, Pool } from '#engine';
import type { CombatStage } from '#game';
import { CombatTween, GamePlayTpl, IconApe, ItemTpl, oneOf, SysRef, YYTween } from '#game';
import type { zhandou1UI } from '#views';

const DROPS = 305; // 巡泽每只怪飞出几个图标（哪些道具在说明里）
/** Ms in which one flies to the chest, and from one to the next. */
const FLY = 500;
const APART = 60;
/** From where they leave, over how high an arc they fly, and how large they are. */
const WAIST = -60;
const ARC = 70;
const SIZE = 0.36;
/** The chest gives way by so much under each. */
const DENT = 4;
/** Ms in which a tone rises, and how far. */
const RING = 900;
const HEAD = -150;
const RISE = 70;
const TONE = 0.8;

/** What beaten monsters leave flies into the chest, and their tone comes back to them. */
export class DropIcons {
  private readonly _dropCnt = GamePlayTpl.queryValueByID(DROPS);
  private readonly _dropIcons = GamePlayTpl.queryDescByID(DROPS)
    .split('_')
    .flatMap((id) => ItemTpl.queryByID(Number(id))?.icon || []);
  private readonly _flying = new Set<IconApe>();

  constructor(private readonly _ui: zhandou1UI) {}

  drop({ root }: CombatStage): void {
    this._ring(root);
    const chest = SysRef.combatInfoManager.view?.imgHuntTreasure;
    if (!chest?.onStage || !this._dropIcons.length) return;
    for (let i = 0; i < this._dropCnt; i++) this._throw(root, chest, i * APART);
  }

  clear(): void {
    for (const icon of this._flying) this._takeBack(icon);
  }

  private _throw(root: Sprite, chest: Sprite, delay: number): void {
    const { boxHighEffLayer } = this._ui;
    const icon = Pool.take('huntDrop', IconApe);
    const start = root.localToLocal(0, WAIST, boxHighEffLayer);
    const end = chest.localToLocal(chest.width / 2, chest.height / 2, boxHighEffLayer);
    icon.resID = `${oneOf(this._dropIcons)}.png`;
    Object.assign(icon, { ...start, alpha: 0, anchorX: 0.5, anchorY: 0.5, scaleX: SIZE, scaleY: SIZE });
    boxHighEffLayer.addChild(icon);
    this._flying.add(icon);
    const update = (): void => {
      const way = (icon.x - start.x) / (end.x - start.x || 1);
      icon.alpha = 1;
      icon.y = start.y + (end.y - start.y) * way * way - ARC * 4 * way * (1 - way);
    };
    const complete = (): void => {
      this._takeBack(icon);
      YYTween.shake(chest, 0, DENT, APART * 3);
    };
    CombatTween.to(icon, { x: end.x }, FLY, { delay, update, complete });
  }

  /** A small bell rises over its head and fades. */
  private _ring(root: Sprite): void {
    const { boxHighEffLayer } = this._ui;
    const { x, y } = root.localToLocal(0, HEAD, boxHighEffLayer);
    const bell = Object.assign(new Picture(), { skin: 'ui/hunt/huntTone.webp', anchorX: 0.5, anchorY: 0.5, x, y });
    bell.scaleX = bell.scaleY = TONE;
    boxHighEffLayer.addChild(bell);
    CombatTween.to(bell, { y: y - RISE, alpha: 0 }, RING, { ease: Ease.circIn, complete: () => bell.destroy() });
  }

  private _takeBack(icon: IconApe): void {
    CombatTween.clearAll(icon);
    icon.removeSelf();
    this._flying.delete(icon);
    Pool.give('huntDrop', icon);
  }
}
