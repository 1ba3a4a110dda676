/*
 * Lays out the gift draw: six boxes in a ring around a larger one, and below them the price, the
 * draws left and the button. Gift builds all seven from a centre and a side. The cell class
 * reaches the parts inside by name, such as statusBox, ctn and got, and picks 'lighter' or
 * 'changtai' through the switcher, so a renamed part has to be renamed there too. The line with
 * the number of draws and the one for a day already used share nearly the same place, so they are
 * meant to be shown in turn.
 */
import { FuRuiNianShouHuanGeSongZengCell, ViewSwitcher } from '#classes';
import { Button, Caption, Door, ItemBox, ModePlace, Odds, place, whole } from '#kit';

interface GiftProps {
  /**
   * Becomes the var of the cell, by which the window finds the box.
   */
  name: string;
  /**
   * Centre of the box, not its corner: boxMax at 375, 560 with side 200 starts at 275, 460.
   */
  x: number;
  y: number;
  /**
   * 128 if left out. The icon takes 0.72 of it with a margin of 0.14 on either side, which adds up
   * to 1; the check mark keeps its 44 whatever the side.
   */
  side?: number;
}

/** A box of gifts: the light runs over its frame. */
const Gift = ({ name, side = 128, x, y }: GiftProps) => (
  <FuRuiNianShouHuanGeSongZengCell var={name} {...place(x - side / 2, y - side / 2, side, side)}>
    <picture name="maxLighter" skin="burst" centerX={0} centerY={0} width={side * 1.9} height={side * 1.9} />
    <picture name="maxChangtai" skin="btn-round" {...whole} />
    <box name="statusBox" {...whole}>
      <ViewSwitcher />
      <box name="changtai" {...whole} />
      <picture name="lighter" skin="cell-selected" left={-8} right={-8} top={-8} bottom={-8} />
    </box>
    <ItemBox name="ctn" side={side * 0.72} x={side * 0.14} y={side * 0.14} />
    <picture name="got" skin="check-on" right={-4} bottom={-4} width={44} height={44} />
  </FuRuiNianShouHuanGeSongZengCell>
);

/**
 * The name is what the switcher in imgBox tells the two notes apart by; both fill the same place.
 */
const note = (name: string, text: string) => <Caption name={name} {...whole} size="name" tone="title" text={text} />;
/**
 * Shared by the labels at the foot; as const keeps the values literal types instead of plain
 * strings.
 */
const words = { ground: 'ink', size: 'name', bold: true } as const;

/** Sugar goes in, gifts come out. */
export default (
  <ModePlace title="欢歌相送" picture="ui/beast/sugarFair.webp">
    <label bgColor="#2A1620" {...whole} alpha={0.35} text="" />
    <box var="imgBox" {...place(75, 120, 600, 44)}>
      <ViewSwitcher />
      {note('no', '每天一份，六份不重样')}
      {note('yes', '最后一天，能带走多少算多少')}
    </box>
    <Gift name="box0" x={375} y={300} />
    <Gift name="box1" x={601} y={430} />
    <Gift name="box2" x={601} y={690} />
    <Gift name="box3" x={375} y={820} />
    <Gift name="box4" x={149} y={690} />
    <Gift name="box5" x={149} y={430} />
    <Gift name="boxMax" x={375} y={560} side={200} />
    <picture skin="shade-foot" left={-20} right={-20} bottom={-20} height={420} />
    <box left={0} right={0} bottom={0} height={330} mouseThrough>
      <picture skin="plate" {...place(125, 0, 500, 60)} />
      <label {...place(165, 12, 180, 36)} {...words} textAlign="right" text="今日充值满" />
      <label var="buildNum" {...place(352, 12, 60, 36)} {...words} tone="notice" textAlign="center" />
      <label {...place(418, 12, 180, 36)} {...words} text="元，抽一份" />
      <box var="chouQuBox" {...place(225, 74, 300, 40)}>
        <label {...place(0, 4, 170, 32)} {...words} outline="dark" textAlign="right" text="现在能抽" />
        <label var="chouQuNum" {...place(180, 4, 60, 32)} {...words} tone="gain" outline="dark" />
      </box>
      <label
        var="yixuyuan"
        {...place(225, 78, 300, 32)}
        {...words}
        tone="gilt"
        outline="dark"
        textAlign="center"
        text="今天已经唱过了"
      />
      <Button var="btn" {...place(225, 130, 300, 92)} label="抽取赠礼" />
      <Odds x={56} y={150} />
      <Door var="btnRecord" mark="mark-record" x={620} y={138} label="记录" edged />
    </box>
  </ModePlace>
);
