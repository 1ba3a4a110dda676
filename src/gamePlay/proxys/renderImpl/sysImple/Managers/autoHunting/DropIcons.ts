import { Ease, Pool } from '#engine';
import type { CombatStage } from '#game';
import { CombatTween, GamePlayTpl, IconApe, ItemTpl, SysRef } from '#game';
import type { zhandou1UI } from '#views';

const DROPS = 305; // 巡泽每只怪飞出几个图标（哪些道具在说明里）
/** Ms in which they fall. */
const FALL = 600;
/** Ms for which they lie. */
const REST = 1400;
/** Ms in which they fly to the chest. */
const FLY = 1000;
const SPREAD = 80;
const HEIGHT = 200;

/** What beaten monsters leave flies into the chest. */
export class DropIcons {
  private readonly _dropCnt = GamePlayTpl.queryValueByID(DROPS);
  private readonly _dropIcons = GamePlayTpl.queryDescByID(DROPS)
    .split('_')
    .flatMap((id) => ItemTpl.queryByID(Number(id))?.icon || []);
  private readonly _flying = new Set<IconApe>();

  constructor(private readonly _ui: zhandou1UI) {}

  drop({ root }: CombatStage): void {
    const chest = SysRef.combatInfoManager.view?.imgHuntTreasure;
    const { boxHighEffLayer } = this._ui;
    if (!chest?.onStage || !this._dropIcons.length) return;
    for (let i = 0; i < this._dropCnt; i++) {
      const icon = Pool.take('huntDrop', IconApe);
      const { x, y } = root.localToLocal(SPREAD * (2 * Math.random() - 1), -HEIGHT, boxHighEffLayer);
      icon.resID = `${this._dropIcons[Math.floor(Math.random() * this._dropIcons.length)]}.png`;
      Object.assign(icon, { x, y, anchorX: 0.5, anchorY: 0.5, scaleX: 0.5, scaleY: 0.5 });
      boxHighEffLayer.addChild(icon);
      this._flying.add(icon);
      const fly = (): void => {
        const goal = chest.localToLocal(chest.width / 2, chest.height / 2, boxHighEffLayer);
        const complete = (): void => this._takeBack(icon);
        CombatTween.to(icon, { x: goal.x, y: goal.y }, FLY, { delay: REST, ease: Ease.circIn, complete });
      };
      CombatTween.to(icon, { y: y + HEIGHT }, FALL, { ease: Ease.bounceOut, complete: fly });
    }
  }

  clear(): void {
    for (const icon of this._flying) this._takeBack(icon);
  }

  private _takeBack(icon: IconApe): void {
    CombatTween.clearAll(icon);
    icon.removeSelf();
    this._flying.delete(icon);
    Pool.give('huntDrop', icon);
  }
}
