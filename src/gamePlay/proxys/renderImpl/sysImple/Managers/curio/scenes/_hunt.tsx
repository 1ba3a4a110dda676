/*
 * Lays out the screen that both hunts share; each scene passes in its title, token picture, button
 * labels and scenery. The `var` names are the nodes that the hunt's panel code fills and listens
 * to, so renaming one here breaks it there. Scenery and `boxModel` sit together in the box that
 * grows with the screen, which keeps the effect in its spot in the picture, while texts and
 * buttons lie outside and keep their size. `labTipFree` and `boxCost` overlap above the first
 * button, since the panel shows one or the other.
 */
import { EditorImg, GrowWithParent } from '#classes';
import type { SceneElement } from '#kit';
import { Button, Caption, Cost, ItemBox, Odds, Purse, RedDot, TitlePlate, whole } from '#kit';

/**
 * Position and size as props to spread into a node, in the order x, y, width, height.
 */
export const place = (x: number, y: number, width: number, height: number) => ({ x, y, width, height });

/** Above the tabs of its window. */
const HIGH = 1238;

interface HuntProps {
  title: string;
  /** Picture of what pays a draw. */
  token: string;
  one: string;
  ten: string;
  /** The place, from the back to the front. Taller phones show it larger, and less of its sides. */
  scenery: SceneElement[];
  /**
   * Further nodes of one hunt, in front of the scenery but behind the foot of the panel, and not
   * scaled with the scenery.
   */
  children?: SceneElement[];
}

/** A place to draw treasures from: the next milestone at its side, prices and buttons at its foot. */
export const HuntPanel = ({ title, token, one, ten, scenery, children }: HuntProps): SceneElement => (
  <box width={750} height={HIGH} top={0} bottom={0} ground="ink" mouseThrough>
    <label bgColor="#101425" {...whole} />
    <panel {...whole} mouseThrough>
      <box {...place(0, 0, 750, HIGH)} anchorX={0.5} mouseThrough>
        <GrowWithParent design={HIGH} />
        {scenery}
        <box var="boxModel" {...place(225, 480, 300, 300)} />
      </box>
    </panel>
    <picture skin="shade-top" {...place(0, 0, 750, 150)} />
    <TitlePlate text={title} />
    <Button var="btnIntro" skin="btn-help" x={660} y={20} />
    <box {...place(16, 122, 190, 48)}>
      <picture skin="pill" {...whole} />
      <EditorImg resID={token} {...place(6, 4, 40, 40)} />
      <label var="labCnt" left={54} right={10} centerY={0} bold />
    </box>
    <box {...place(520, 122, 214, 48)}>
      <Purse coin="jade" />
    </box>
    <box var="boxNext" {...place(10, 290, 100, 150)} mouseThrough>
      <box var="imgItem" {...place(6, 0, 88, 88)} mouseEnabled>
        <ItemBox var="iconNext" side={88} x={0} y={0} />
      </box>
      <Caption var="labPro" {...place(0, 94, 100, 30)} />
      <RedDot var="imgTip" />
    </box>
    {children}
    <box left={0} right={0} bottom={0} height={318} mouseThrough>
      <picture skin="sign" {...place(175, 8, 400, 52)}>
        <label var="labNext" {...whole} textAlign="center" />
      </picture>
      <Caption var="labTipFree" {...place(66, 78, 290, 36)} size="name" tone="gain" text="今日免费" />
      <Odds x={319} y={68} />
      <Cost var="boxCost" x={130} y={74} />
      <Cost var="boxCost1" x={458} y={74} />
      <Button var="btn1" kind="neutral" {...place(66, 122, 290, 80)} label={one}>
        <RedDot var="imgTipFree" />
      </Button>
      <Button var="btn10" {...place(394, 122, 290, 80)} label={ten} />
      <label var="labYbTime" {...place(75, 216, 600, 30)} size="second" tone="soft" textAlign="center" />
    </box>
  </box>
);
