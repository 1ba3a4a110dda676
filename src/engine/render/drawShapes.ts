/*
 * Translates the display list's shapes into calls on a pixi `Graphics`. The target is emptied
 * first and then filled in list order, so later shapes lie over earlier ones. A path is laid down
 * before the fill or stroke that paints it.
 */
import type { Graphics as PixiGraphics } from 'pixi.js';
import type { Shape } from '../display/Graphics';
import { pixiTexture } from './textures';

const RADIANS = Math.PI / 180;

export function drawShapes(target: PixiGraphics, shapes: readonly Shape[]): void {
  target.clear();
  for (const shape of shapes) drawShape(target, shape);
}

function drawShape(target: PixiGraphics, shape: Shape): void {
  switch (shape.kind) {
    case 'rect':
      target.rect(shape.x, shape.y, shape.width, shape.height).fill(shape.color);
      break;
    case 'circle':
      target.circle(shape.x, shape.y, shape.radius);
      if (shape.lineWidth) target.stroke({ color: shape.color, width: shape.lineWidth });
      else target.fill(shape.color);
      break;
    case 'pie': {
      const { x, y, radius, from, to } = shape;
      // A full turn has no wedge: from 90 to 450 gives 360 and a plain circle, without edges to
      // the centre.
      if (to - from >= 360) target.circle(x, y, radius);
      else
        target
          .moveTo(x, y)
          .arc(x, y, radius, from * RADIANS, to * RADIANS)
          .closePath();
      target.fill(shape.color);
      break;
    }
    case 'line': {
      const [first, ...rest] = shape.points;
      // Without points there is nothing to start from; a stroke here would have no path of its
      // own.
      if (!first) break;
      target.moveTo(first.x, first.y);
      for (const point of rest) target.lineTo(point.x, point.y);
      target.stroke({ color: shape.color, width: shape.lineWidth, join: 'round', cap: 'round' });
      break;
    }
    case 'texture': {
      const { x, y, width, height, rotation } = shape;
      target.save();
      // Turns about the middle: 100 by 40 at (10, 20) moves the origin to (60, 40) and draws from
      // (-50, -20). `restore` keeps this from the next shapes.
      target.translateTransform(x + width / 2, y + height / 2).rotateTransform(rotation * RADIANS);
      target.texture(pixiTexture(shape.texture), 0xffffff, -width / 2, -height / 2, width, height);
      target.restore();
    }
  }
}
