/*
 * Lays out the page on which a hero climbs: a mountain with ten steps, and a sheet at its foot.
 * The mountain hangs from the bottom edge, so the places in the ladder keep fitting the picture on
 * phones of any height. Stones are drawn first, then the steps from the farthest to the nearest,
 * so that nearer ones cover those behind. In the sheet, boxTask, boxChallenge and boxFull take up
 * the same ground and would overlap if shown together.
 */
import { EditorImg, ModelBox, RiseAttrCell, RiseStepBox } from '#classes';
import { Button, Caption, FootSheet, FullList, TitlePlate, whole } from '#kit';
import starMaterial from '#scenes/starMaterial';

/** The hero panel's own head and margins lie under this page. */
const around = { left: -36, right: -36, top: -212, bottom: -32 };
/**
 * The sheet is higher than the mountain's distance from the bottom, 330 against 238, so it hides
 * the lowest 92 of the picture. Changing one of the two moves that edge towards or away from the
 * first step.
 */
const SHEET = 330;
/** The mountain's foot lies behind the sheet. */
const BELOW = 238;

/** Where the ten steps lie: the middle of each, and half its width. The nearest are the largest. */
const ladder: readonly (readonly [x: number, y: number, half: number])[] = [
  ...([
    [104, 842, 62],
    [232, 828, 60],
    [360, 804, 58],
    [486, 768, 55],
    [598, 716, 52],
  ] as const),
  ...([
    [560, 634, 48],
    [444, 604, 45],
    [326, 580, 41],
    [236, 522, 37],
    [296, 456, 33],
  ] as const),
];
/**
 * Shares of the way between the middles of two steps, 0 being the one and 1 the other. From the
 * first step at x 104 to the second at 232, the stones stand at about 142, 160, 178 and 196.
 */
const STONES = [0.3, 0.44, 0.58, 0.72];

/** A hundred and thirty wide before it is scaled. */
const Step = ({ at }: { at: number }) => {
  // Counted from 0 at the foot, so box0 is the nearest step and box9 the top one.
  const [x, y, half] = ladder[at];
  // The offsets are scaled as well, since the box grows from its top left corner. The ladder's
  // point thus stays 65 from the left and 28 from the top in the slab's own measure. The first
  // step, with half 62, has scale 1.033 and begins at about x 37, y 813; the last, with half 33,
  // has 0.55 and begins at about x 260, y 441.
  const scale = half / 60;
  return (
    <RiseStepBox
      var={`box${at}`}
      x={x - 65 * scale}
      y={y - 28 * scale}
      width={130}
      height={104}
      scaleX={scale}
      scaleY={scale}
    >
      <picture name="done" skin="ui/feisheng/stepDone.png" {...whole} />
      <picture name="now" skin="ui/feisheng/stepNow.png" {...whole} />
      <picture name="ahead" skin="ui/feisheng/stepAhead.png" {...whole} />
      <label name="number" outline="dark" x={25} y={10} width={80} height={36} size="title" brush textAlign="center" />
    </RiseStepBox>
  );
};

/** Stones from a step to the next one. */
const Way = ({ from }: { from: number }) => {
  const [x, y, half] = ladder[from];
  // There must be a next step. The page makes one way fewer than there are steps, so from ends at
  // 8.
  const [toX, toY, toHalf] = ladder[from + 1];
  return (
    <box {...whole}>
      {STONES.map((share) => {
        // Stones shrink along with the steps. The first one is (62 - 2 * 0.3) * 0.5 = 30.7 wide,
        // and the last one before the top (37 - 4 * 0.72) * 0.5, about 17.
        const size = (half + (toHalf - half) * share) * 0.5;
        const left = x + (toX - x) * share - size / 2;
        // A stone is half as high as it is wide, so taking off a fifth of the width rather than a
        // quarter sets its middle slightly below the line between the steps.
        const top = y + (toY - y) * share - size / 5;
        return <picture skin="ui/feisheng/stepStone.png" x={left} y={top} width={size} height={size * 0.5} />;
      })}
    </box>
  );
};

/**
 * A row reads name, old value, arrow, new value. The arrow picture points up and is turned by 90
 * degrees to point at the new value. Without an old value the cell hides the arrow, but the new
 * value keeps its x of 210, so the values of all rows stay in one column.
 */
const gain = (
  <RiseAttrCell width={316} height={30}>
    <label name="labName" x={0} y={0} width={110} height={30} size="second" tone="soft" />
    <label name="labOld" x={112} y={0} width={64} height={30} size="second" bold />
    <picture
      name="arrow"
      skin="arrow-up"
      x={174}
      y={4}
      width={22}
      height={22}
      anchorX={0.5}
      anchorY={0.5}
      rotation={90}
    />
    <label name="labValue" x={210} y={0} width={106} height={30} size="second" bold tone="gain" />
  </RiseAttrCell>
);

/** Ten steps up a mountain, and the next one below. */
export default (
  <box width={678} height={994} top={0} bottom={0}>
    <box {...around} ground="ink" mouseEnabled>
      {/* Taller phones show more of the sky. */}
      <label bgColor="#191836" {...whole} />
      <box left={0} right={0} bottom={BELOW} height={1000} mouseThrough>
        <picture skin="ui/feisheng/ascensionPeak.webp" x={0} y={0} width={750} height={1000} />
        <box var="lineBox" x={0} y={0} width={750} height={916}>
          {ladder.slice(1).map((_, i) => (
            <Way from={i} />
          ))}
        </box>
        {ladder.map((_, i) => (
          <Step at={ladder.length - 1 - i} />
        ))}
        <box var="boxHero" x={0} y={0} width={1} height={1} scaleX={0.86} scaleY={0.86}>
          <ModelBox />
        </box>
      </box>
      <picture skin="shade-top" left={0} right={0} top={0} bottom={BELOW + 870} />
      <Button var="btnBack" skin="btn-back" x={14} y={14} />
      <TitlePlate text="飞升" />
      <Button var="btnHelp" skin="btn-help" x={660} y={20} />
      <picture skin="plate" x={215} y={112} width={320} height={48}>
        <label var="labWay" {...whole} bold textAlign="center" />
      </picture>
      <label
        var="labRealm"
        x={30}
        y={186}
        width={76}
        height={260}
        size="ribbon"
        brush
        tone="title"
        outline="dark"
        wrap
      />
      <Caption var="labSteps" x={14} y={440} width={130} height={32} />
      <box var="boxSkill" right={14} y={190} width={96} height={130} mouseEnabled>
        <picture skin="btn-round" x={6} y={0} width={84} height={84} />
        <EditorImg var="imgSkill" x={20} y={14} width={56} height={56} />
        <Caption var="labSkillLev" x={50} y={56} width={34} height={26} size="second" textAlign="right" />
        <Caption var="labSkill" x={-24} width={144} y={88} height={28} size="second" />
      </box>
      <Button
        var="btnAttr"
        skin="btn-round"
        right={20}
        y={326}
        width={84}
        height={84}
        label="属性"
        labelSize="second"
        labelTone="gilt"
      />
      <FootSheet high={SHEET}>
        <picture skin="wash-foot" left={18} right={18} bottom={18} height={180} />
        <label var="labName" x={40} y={22} width={130} height={28} size="second" tone="soft" />
        <label x={170} y={22} width={50} height={28} size="second" tone="soft" text="战力" />
        <label var="labCP" x={220} y={22} width={140} height={28} size="second" bold />
        <box var="boxTask" {...whole} mouseThrough>
          <label var="labStep" x={40} y={50} width={320} height={44} size="title" brush />
          <label var="labBuff" x={40} y={96} width={320} height={52} size="second" tone="soft" wrap />
          <box flow="column" x={380} y={20} width={330} height={142}>
            <FullList var="listAttrs" cell={gain} gapY={2} empty="" />
          </box>
          <list
            var="listCardStar"
            cell={starMaterial}
            x={30}
            y={156}
            width={440}
            height={152}
            gapX={2}
            scroll="horizontal"
          />
          <Button var="btnDone" label="登上" x={490} y={172} width={220} />
          <label
            var="labCrystal"
            x={480}
            y={258}
            width={240}
            height={28}
            size="second"
            tone="lack"
            textAlign="center"
          />
        </box>
        <box var="boxChallenge" {...whole} mouseThrough>
          <label x={40} y={70} width={670} height={50} size="title" brush textAlign="center" text="雷云已经压到山顶" />
          <label
            x={40}
            y={126}
            width={670}
            height={34}
            tone="soft"
            textAlign="center"
            text="最多带一位朋友同去，胜了便入下一境"
          />
          <Button var="btnChlg" label="迎战天劫" centerX={0} y={196} width={290} />
        </box>
        <box var="boxFull" {...whole}>
          <label x={40} y={96} width={670} height={50} size="title" brush textAlign="center" text="山顶到了，风很好" />
          <label
            x={40}
            y={156}
            width={670}
            height={34}
            tone="soft"
            textAlign="center"
            text="四境走完，没有更高的路了"
          />
        </box>
      </FootSheet>
    </box>
  </box>
);
