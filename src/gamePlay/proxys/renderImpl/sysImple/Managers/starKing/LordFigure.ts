import { Box, Ease, Tween } from '#engine';
import type { StarLord } from './StarLords';

/** A star comes from the one before in so many ms, then its part of the lord brightens. */
const COMES = 300;
const BRIGHTENS = 400;
/** Of the lord's height: what shines as soon as it is called. */
const CALLED = 0.25;
/** What a star is drawn as, and how wide. */
const LOOKS = {
  lit: { skin: 'ui/kit/star.png', side: 44 },
  next: { skin: 'ui/stars/starNext.webp', side: 80 },
  far: { skin: 'ui/stars/starFar.webp', side: 26 },
} as const;
const NIGHT = 0.45;

/** A star lord below its stars: with each that it has, more of it shines. */
export class LordFigure extends Box<StarLord> {
  override get dataSource(): StarLord | null {
    return super.dataSource;
  }
  override set dataSource(lord: StarLord | null) {
    const before = super.dataSource;
    super.dataSource = lord;
    if (!lord) return;
    const { imgNight, lit, star1, star2, star3, star4, star5, star6, star7, star8, star9 } = this.nodes;
    const stars = [star1, star2, star3, star4, star5, star6, star7, star8, star9];
    const { isActive, jyLv, tpl } = lord;
    const skin = `${tpl.icon}.png`;
    imgNight.resID = lit.nodes.imgLit.resID = skin;
    imgNight.gray = !isActive;
    imgNight.alpha = isActive ? NIGHT : 1;
    for (const [i, star] of stars.entries()) {
      const { side, skin } = LOOKS[i < jyLv ? 'lit' : i === jyLv && isActive ? 'next' : 'far'];
      Object.assign(star, { skin, width: side, height: side });
    }

    const height = isActive ? imgNight.height * (CALLED + ((1 - CALLED) * jyLv) / stars.length) : 0;
    const isSame = before?.tpl.modelId === tpl.modelId;
    if (isSame && before.jyLv === jyLv && before.isActive === isActive) return;
    Tween.clearAll(lit);
    if (!isSame || !isActive) {
      lit.height = height;
      return;
    }
    const star = stars[jyLv - 1];
    const last = stars[jyLv - 2];
    if (star && last) Tween.from(star, { x: last.x, y: last.y }, COMES, { ease: Ease.cubicOut });
    Tween.to(lit, { height }, BRIGHTENS, { delay: COMES, ease: Ease.quadOut });
  }
}
