/*
 * Builds parts shared by the inscription scenes. With side 96 at 14, 14 the level caption lands at
 * x 70, y 76, inside the icon's lower right corner.
 */
import type { SceneElement } from '#kit';
import { Caption, ItemBox } from '#kit';

/** An inscription's icon with its level. */
export const carving = (side: number, place: { x?: number; y?: number } = {}): SceneElement[] => [
  <ItemBox name="ctn" side={side} x={0} y={0} {...place} />,
  <Caption
    name="lev"
    x={(place.x ?? 0) + side - 40}
    y={(place.y ?? 0) + side - 34}
    width={30}
    height={26}
    size="second"
    textAlign="right"
  />,
];

/**
 * The centre anchor lets a scene mirror or rotate the arrow without moving it.
 */
export const arrow = { skin: 'btn-arrow', width: 40, height: 40, anchorX: 0.5, anchorY: 0.5 } as const;
