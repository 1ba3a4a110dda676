import { GrowWithParent, ModelBox } from '#classes';
import type { Common, SceneElement } from '#kit';
import { Button, Caption, Choice, ItemBox, NextGoal, Progress, place, RedDot, signedLoot, whole } from '#kit';

const hurt = (
  <box width={332} height={32} ground="ink">
    <label name="rank" {...place(0, 1, 26, 28)} size="second" bold tone="notice" />
    <label name="name" {...place(28, 1, 158, 28)} size="second" />
    <label name="titleDesc" {...place(188, 1, 56, 28)} size="note" tone="soft" />
    <label name="val" {...place(240, 1, 92, 28)} size="second" bold textAlign="right" />
  </box>
);

interface BeastProps extends Common {
  /** What stands above its main button. */
  words: string;
  /** Where it stands, and how large it is. */
  foot?: number;
  size?: number;
  /** Height of its place. */
  room: number;
}

/** Larger ones would stand beyond the sheet. */
const WIDEST = 1.15;

/** What stands in the street as the beast does: taller phones show both larger. `room` is the height of its place. */
export const InStreet = ({ room, children }: { room: number; children: Common['children'] }): SceneElement => (
  <box {...place(0, 0, 678, room)} anchorX={0.5} mouseThrough>
    <GrowWithParent design={room} most={WIDEST} />
    {children}
  </box>
);

/** A beast in its street, 678 wide: its life, who has hurt it most, itself, and below what frightens it. */
export const YearBeast = ({ children, foot = 590, room, size = 1.95, words, ...props }: BeastProps): SceneElement => (
  <box width={678} mouseThrough ground="ink" {...props}>
    <label var="labBossName" {...place(24, 0, 460, 44)} size="title" brush tone="title" outline="dark" />
    <Progress var="barHP" text="labHP" {...place(24, 50, 630, 34)} />
    <InStreet room={room}>
      <box var="boxModel" x={339} y={foot} width={1} height={1} scaleX={size} scaleY={size}>
        <ModelBox flip />
      </box>
    </InStreet>
    <box var="btnDetail" {...place(20, 94, 360, 118)} mouseEnabled>
      <picture skin="card-dark" {...whole} alpha={0.8} />
      <list var="listDmg" {...place(14, 10, 332, 98)} cell={hurt} rows={3} gapY={0} />
    </box>
    {children}
    <InStreet room={room}>
      <box var="boxHit" x={339} y={foot - 90} width={1} height={1} scaleX={1.8} scaleY={1.8} mouseThrough />
      <Caption var="labHarm" {...place(139, foot - 330, 400, 70)} size="ribbon" tone="lack" visible={false} />
    </InStreet>
    <box left={0} right={0} bottom={0} height={356} mouseThrough>
      <NextGoal box="imgItem" icon="iconTarget" progress="labPro" dot="imgRwdTip" x={40} y={0} />
      <list var="listRwd" cell={signedLoot} columns={5} rows={1} gapX={12} {...place(178, 0, 484, 116)} />
      <picture skin="plate" {...place(20, 132, 638, 72)} />
      <box {...place(40, 132, 210, 72)}>
        <Choice var="checkBack" label="跳过战斗" />
      </box>
      <box {...place(250, 132, 210, 72)}>
        <Choice var="checkRage" label="狂暴挑战" />
      </box>
      <box var="boxChlg" {...place(470, 132, 180, 72)}>
        <ItemBox var="imgWealth1" side={56} x={0} y={8} />
        <label var="labWealth1" {...place(62, 20, 116, 34)} size="name" bold />
      </box>
      <Button var="btnZhan" {...place(199, 228, 280, 88)} label={words}>
        <RedDot quiet var="imgBtnZhanTip" />
      </Button>
    </box>
  </box>
);
