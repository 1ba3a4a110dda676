/*
 * Lays out the star-drawing stage: two rings of round places on one centre, doors to the side
 * pages, and a bar with points and draw buttons at the foot. `Ring` works out its places from a
 * count and a radius, and `Door` gives the four side buttons one shape. The `var` and `name`
 * values are the handles by which parts are found, so renaming one breaks whoever looks it up.
 */
import {
  Beside,
  Broad,
  Button,
  Caption,
  Choice,
  DrawButtons,
  Help,
  LotteryStage,
  place,
  RedDot,
  WinStrip,
  whole,
} from '#kit';

const SIDE = 82;

/** Places around the middle of a ring. */
const Ring = ({ count, name, radius }: { name: string; count: number; radius: number }) => {
  // Room for a whole icon at each edge: radius 250 gives 2 * 250 + 82 = 582.
  const size = 2 * radius + SIDE;
  return (
    <box
      var={name}
      x={339 - size / 2}
      y={446 - size / 2}
      width={size}
      height={size}
      anchorX={0.5}
      anchorY={0.5}
      mouseThrough
    >
      {Array.from({ length: count }, (_, i) => {
        // Starts at the top and goes clockwise, as y grows downwards; without the quarter turn,
        // `icon0` would sit at the right.
        const turn = (i / count) * 2 * Math.PI - Math.PI / 2;
        // Half a side is taken off because x and y are an icon's corner. In the ring of 12,
        // `icon0` lands at 250, 0 and `icon3` at 500, 250.
        const [x, y] = [Math.cos(turn), Math.sin(turn)].map((way) => Math.round(size / 2 + way * radius - SIDE / 2));
        return (
          <box name={`icon${i}`} x={x} y={y} width={SIDE} height={SIDE} anchorX={0.5} anchorY={0.5} mouseThrough>
            <picture name="iconBg" skin="btn-round" {...whole} />
          </box>
        );
      })}
    </box>
  );
};

interface DoorProps {
  name: string;
  x: number;
  y: number;
  picture: string;
  label: string;
  /**
   * Name of the red dot; a door without it gets none.
   */
  dot?: string;
}

const Door = ({ dot, label, name, picture, ...at }: DoorProps) => (
  <Button var={name} skin="btn-round" width={76} height={76} {...at}>
    <picture skin={picture as 'nav-shop'} {...place(13, 11, 50, 50)} />
    <Caption {...place(-12, 70, 100, 28)} size="second" text={label} />
    {dot && <RedDot var={dot} />}
  </Button>
);

/** The chart of the stars. */
export default (
  <LotteryStage grows art="ui/common/starChart.webp" artAt={place(0, -132, 678, 1206)} foot="#141C3C">
    <Button var="BntRewardPreview" kind="mist" small x={522} y={4} width={76} label="预览" />
    <Help var="btnRecord" x={602} y={4} width={72} height={72} />
    <WinStrip list="listRec" />
    <Broad most={1.12} share={0.26}>
      <box var="boxEff" {...place(239, 346, 200, 200)} />
      <Ring name="boxNormal" count={12} radius={250} />
      <Ring name="boxNQ" count={6} radius={148} />
    </Broad>
    <Door name="btnTask" x={12} y={168} picture="ui/shenbing/book_3.png" label="札记" dot="imgTaskTip" />
    <Door name="btnWeekCard" x={590} y={168} picture="ui/mill/lantern_3.png" label="星灯" dot="imgWeekTip" />
    <Beside y={800}>
      <Door name="btnShop" x={12} y={636} picture="nav-shop" label="星铺" />
      <Door name="btnGift" x={590} y={636} picture="nav-bag" label="礼包" />
    </Beside>
    <box left={0} right={0} bottom={0} height={216} mouseThrough>
      <picture var="imgPoint" skin="ui/stars/bead_670041.png" {...place(24, 24, 40, 40)} />
      <label var="labPoints" {...place(70, 28, 90, 32)} bold />
      <richText var="htmlMIG" {...place(150, 27, 340, 34)} textAlign="center" />
      <box {...place(500, 8, 170, 72)}>
        <Choice var="checkEffect" label="跳过动画" />
      </box>
      <DrawButtons x={24} y={76} words={['观星一次', '观星十次']} />
    </box>
    <box var="boxSky" {...whole} mouseEnabled mouseThrough={false} visible={false} />
    <Beside y={446}>
      <box var="boxBoomEff" {...place(139, 246, 400, 400)} mouseThrough />
    </Beside>
  </LotteryStage>
);
