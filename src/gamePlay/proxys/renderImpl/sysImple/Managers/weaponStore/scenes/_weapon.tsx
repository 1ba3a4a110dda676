/*
 * Draws a weapon's icon once for the scenes that share it. weaponParts takes its sizes from one
 * side length; Weapon wraps those parts in a box of its own class, while a cell with another class
 * can take the parts directly.
 */
import { EditorImg, WeaponStoreIconBox } from '#classes';
import type { Common } from '#kit';
import { Caption, whole } from '#kit';

const STARS = 6;
/**
 * A side of 140 gives Math.round(15.4) = 15, so six stars with gaps of 1 take 6 * 16 - 1 = 95.
 */
const starOf = (side: number): number => Math.round(side * 0.11);

const star = (size: number) => (
  <box width={size} height={size}>
    <picture name="stard" skin="star-empty" {...whole} />
    <picture name="star" skin="star" {...whole} />
  </box>
);

/** The parts of a weapon's icon, in the frame of its quality. */
export const weaponParts = (side: number) => [
  <EditorImg name="imgBg" codeUI x={0} y={0} width={side} height={side} mouseEnabled />,
  <box name="imgEff" x={0} y={0} width={side * 2} height={side * 2} scaleX={0.5} scaleY={0.5} />,
  <EditorImg name="ctn" x={side * 0.06} y={side * 0.06} width={side * 0.88} height={side * 0.88} />,
  <Caption name="lvl" x={0} y={side - 36} width={side - 10} height={28} textAlign="right" />,
  <list
    name="listStar"
    cell={star(starOf(side))}
    columns={STARS}
    gapX={1}
    rows={1}
    centerX={0}
    y={side + 4}
    width={STARS * (starOf(side) + 1) - 1}
    height={starOf(side)}
  />,
];

export const Weapon = ({ side = 140, ...props }: Common & { side?: number }) => (
  <WeaponStoreIconBox width={side} height={side + 26} {...props}>
    {weaponParts(side)}
  </WeaponStoreIconBox>
);

/**
 * Index 0 stands for no filter; the tabs of the hall and the library follow this order.
 */
export const qualities = ['全部', '圣品', '仙品', '灵品', '珍品', '良品'];
