/*
 * Lays out the main view of the corridor in depth. Lamps on both sides shrink towards the boss at
 * the far end, and the player's figure stands in front. The floor's title with its arrows, the
 * buffs and the round buttons lie over that scene. Parts with a `var` are what code outside
 * reaches, such as `nodeLeft0` or `bossModel`, so renaming one breaks its users.
 */
import { AbysmCell, EditorImg, ModelBox, RoleBox } from '#classes';
import { Button, Caption, Lead, ModePlace, place, RoundButton, whole } from '#kit';

/** From the player to the far end; the other side is its mirror. */
const posts = [
  [96, 1000, 1],
  [156, 836, 0.86],
  [204, 704, 0.74],
  [242, 596, 0.64],
] as const;

/**
 * A post is given by its foot, and the cell's corner is worked out from that: 60 to the left and
 * 130 up, both scaled. For index 1 on the left that is x = 156 - 60 * 0.86 = 104.4 and y = 836 -
 * 130 * 0.86 = 724.2. The right side mirrors the foot in the width of 750, so 156 becomes 594. The
 * scene adds the far posts first, so that nearer ones are drawn over them.
 */
const Post = ({ side, index }: { side: 'Left' | 'Right'; index: number }) => {
  const [left, y, size] = posts[index];
  const x = side === 'Left' ? left : 750 - left;
  return (
    <AbysmCell
      var={`node${side}${index}`}
      x={x - 60 * size}
      y={y - 130 * size}
      width={120}
      height={170}
      scaleX={size}
      scaleY={size}
      mouseEnabled
    >
      <picture name="dark" skin="ui/modes/abyssLampOff.webp" {...place(0, 0, 120, 140)} />
      <picture name="sign" skin="ui/modes/abyssLampNow.webp" {...place(0, 0, 120, 140)} />
      <picture name="effect" skin="ui/modes/abyssLampLit.webp" {...place(0, 0, 120, 140)} />
      <picture name="arrow" skin="arrow-down" {...place(42, -34, 36, 36)} />
      <picture name="roleEffect" skin="guide-ring" {...place(10, 92, 100, 50)} visible={false} />
      <Caption name="labName" {...place(-30, 142, 180, 30)} anchorX={0.5} />
    </AbysmCell>
  );
};

/**
 * Three of these fill `listStar` exactly, 3 * 34 = 102, so another size needs another width there.
 */
const star = (
  <box width={34} height={34}>
    <picture skin="star" {...whole} />
  </box>
);

/**
 * The icon keeps a margin of 2 on every side. Four boxes with gaps of 6 take 4 * 52 + 3 * 6 = 226,
 * the width of `listBuff`.
 */
const buff = (
  <box width={52} height={52}>
    <EditorImg name="icon" {...place(2, 2, 48, 48)} />
  </box>
);

/** A floor of the corridor: four lamps on each side, and who waits at its end. */
export default (
  <ModePlace title="渊廊" picture="ui/modes/abyssHall.webp">
    <box {...place(0, 0, 750, 1334)} mouseThrough>
      <picture var="door" skin="ui/modes/abyssDoor.webp" {...place(285, 330, 180, 212)} mouseEnabled visible={false} />
      <box var="bossModel" {...place(285, 330, 180, 220)} mouseEnabled>
        <box var="bossFigure" x={90} y={212} width={1} height={1} scaleX={0.9} scaleY={0.9}>
          <ModelBox flip />
        </box>
      </box>
      <picture var="bossArrow" skin="arrow-down" {...place(357, 296, 36, 36)} visible={false} />
      <Caption var="labBoss" {...place(225, 548, 300, 30)} size="second" />
      <list var="listStar" cell={star} columns={3} rows={1} gapX={0} {...place(324, 576, 102, 34)} />
      {[3, 2, 1, 0].flatMap((index) => [<Post side="Left" index={index} />, <Post side="Right" index={index} />])}
      <box var="myModel" x={375} y={1080} width={1} height={1}>
        <RoleBox />
      </box>
    </box>
    <Caption var="labFloor" {...place(275, 98, 200, 40)} size="head" />
    <Button var="imgLeft" skin="btn-arrow" {...place(206, 96, 56, 56)} scaleX={-1} />
    <Button var="imgRight" skin="btn-arrow" {...place(488, 96, 56, 56)} />
    <hBox centerX={0} y={144} height={32} space={10}>
      <label var="labDif" height={28} size="second" bold tone="notice" />
      <Lead height={28} size="second" tone="soft" text="离闭廊" />
      <label var="labLev" height={28} size="second" bold />
    </hBox>
    <list var="listBuff" cell={buff} columns={4} rows={1} gapX={6} {...place(350, 184, 226, 52)} mouseEnabled />
    <RoundButton var="btnDoor" picture="nav-home" label="楼层" x={18} y={130} />
    <RoundButton var="btnRwd" picture="chest" label="奖励" x={18} y={256} />
    <RoundButton var="btnSupport" picture="entry-friends" label="支援" dot="imgSupportTip" x={18} y={382} />
    <RoundButton var="btnZhanling" picture="entry-events" label="战令" dot="imgTip" x={648} y={130} />
    <RoundButton var="btnShop" picture="nav-shop" label="商店" x={648} y={256} />
    <RoundButton var="btn_limited" picture="entry-welfare" label="礼包" dot="imgTipLimited" x={648} y={382} />
    <label
      left={40}
      right={40}
      bottom={60}
      height={30}
      size="second"
      tone="soft"
      textAlign="center"
      text="点亮一侧的灯，就能走到尽头"
    />
  </ModePlace>
);
