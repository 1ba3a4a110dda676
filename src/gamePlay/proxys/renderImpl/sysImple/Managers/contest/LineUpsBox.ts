/*
 * Draws both line-ups of a bout on six places a side, each either taken, covered or free. Every
 * new bout is compared with the one before, so that only figures that have changed fade in.
 */
import { Box, Tween } from '#engine';
import { setTexts } from '#src/game/orv/render/sysTools/utils/ui/setByName';
import { ModelBox } from '#src/script/ModelBox';
import type { Bout, Hand } from './BoutCell';

const PLACES = 6;
const APPEAR = 200;
/** From one to the next. */
const STEP = 30;

/** Names of other servers begin with their mark. */
const initialOf = ({ owner = '' }: Hand): string => owner.replace(/^s\d+\./, '').charAt(0);

/** Two line-ups face each other on the terrace. */
export class LineUpsBox extends Box<Bout> {
  override set dataSource(bout: Bout) {
    // Has to be read before the line below replaces it.
    const before = this.dataSource;
    super.dataSource = bout;
    if (!bout) return;
    setTexts(this.nodes, { flagMine: initialOf(bout.mine), flagTheirs: initialOf(bout.theirs) });
    for (const side of ['mine', 'theirs'] as const) {
      const { heroes, hidden = 0 } = bout[side];
      for (let i = 0; i < PLACES; i++) {
        const place = this.nodes[`${side}${i}` as 'mine0'];
        const hero = heroes[i];
        // With `hidden` 2 and no heroes, places 0 and 1 are covered and 2 to 5 free.
        place.nodes.spot.visible = !!hero || i < hidden;
        place.nodes.free.visible = !place.nodes.spot.visible;
        place.nodes.covered.visible = i < hidden;
        const { model } = place.nodes;
        const isNew = !!hero && (!model.visible || before?.[side].heroes[i]?.panelModel !== hero.panelModel);
        model.visible = !!hero;
        if (!hero) continue;
        model.getComponent(ModelBox).show(hero.panelModel);
        if (isNew) Tween.from(model, { alpha: 0 }, APPEAR, { delay: i * STEP, coverBefore: true });
      }
    }
  }

  /**
   * An accessor with a setter alone would hide the inherited getter, and `before` would be
   * undefined.
   */
  override get dataSource(): Bout | null {
    return super.dataSource;
  }
}
