/*
 * Lays out the window of the box: title and stars at the top, the chest below them, and from y 840
 * down a sheet with the packs, their progress bar and the buttons to raise and open. Elements with
 * `var` are those that code reaches as members of the panel, as the tests do with `btnUp`; names
 * inside a pack are looked up by its cell.
 */
import { AtFoot, EditorImg, StarPackCell, ViewSwitcher } from '#classes';
import { Button, Odds, Overlay, PriceLabel, Progress, place, RedDot, TitlePlate, whole } from '#kit';

/**
 * The width of 750 less a margin of 36 on either side.
 */
const ROOM = 678;
/**
 * Step from one pack to the next. The cells are 10 wider than that, so neighbours overlap a
 * little: they begin at 60, 260 and 460, and the last ends at 670.
 */
const THIRD = 200;
/** Where it begins; taller phones see more of the sky above it. */
const SHEET = 840;

/** Closed, and open; each quality has a chest of its own. */
const chests = [1, 2, 3, 4, 5].flatMap((quality) => [`${quality}_0`, `${quality}_1`]);

/**
 * `StarPackCell` looks up `guang`, `content`, `sale`, `num` and `got`, so a new name here needs
 * one there. The burst comes first and lies behind the content. The check mark stands outside
 * `content`, which turns gray after the claim, and so keeps its colour.
 */
const pack = (name: string, i: number) => (
  <StarPackCell var={name} x={60 + THIRD * i} y={946} width={THIRD + 10} height={150} mouseEnabled>
    <picture name="guang" skin="burst" x={30} y={-14} width={150} height={150} visible={false} />
    <box name="content" {...whole}>
      <EditorImg x={65} y={6} width={80} height={80} resID="bead_701172.png" />
      <label
        name="num"
        x={120}
        y={56}
        width={70}
        height={32}
        size="name"
        bold
        ground="ink"
        tone="notice"
        outline="dark"
      />
      <PriceLabel name="sale" centerX={0} y={108} height={30} size="second" text="0" />
    </box>
    <picture name="got" skin="check-on" x={84} y={24} visible={false} />
  </StarPackCell>
);

/**
 * Both names of a quality, such as `3_0` and `3_1`, lead to the same picture, because the skin
 * uses just the first character of the name. `imgShield` comes last and spans the window: made
 * visible, it lies over the buttons and catches the taps meant for them. It starts hidden, or
 * nothing could be tapped.
 */
export default (
  <Overlay top={0} bottom={0} mouseThrough={false} decoration="无" ground="ink">
    <picture skin="ui/common/starChart.webp" x={0} y={0} width={750} height={1334} />
    <picture skin="shade-top" left={0} right={0} top={0} height={130} />
    <TitlePlate text="封神宝匣" />
    <Button var="btnClose" skin="btn-back" x={14} y={14} />
    <Button var="btnIntro" skin="btn-help" x={660} y={20} />
    <label var="labTime" x={36} y={124} width={300} height={32} outline="dark" />
    <picture skin="pill" right={36} y={116} width={180} height={48}>
      <EditorImg x={6} y={4} width={40} height={40} resID="bead_701172.png" />
      <label var="labCnt" x={54} width={110} centerY={0} height={34} size="name" bold text="0" />
    </picture>
    <box {...place(0, 0, 750, SHEET)} mouseThrough>
      <AtFoot share={0.5} />
      <picture skin="burst" centerX={0} y={210} width={560} height={560} alpha={0.5} />
      <box var="Gift" centerX={0} y={330} width={300} height={300}>
        <ViewSwitcher />
        {chests.map((name) => (
          <picture name={name} skin={`icon/large_chest_6467000${name[0]}.png`} width={300} height={300} />
        ))}
      </box>
      <box var="imgEff" centerX={0} y={420} width={10} height={180} mouseThrough />
      <picture skin="plate" centerX={0} y={650} width={320}>
        <label var="nameGift" {...whole} size="head" brush tone="title" textAlign="center" />
      </picture>
      <Odds x={36} y={566} />
      <Button var="btnGift" kind="mist" small right={36} y={560} label="看宝物" />
    </box>
    <box {...place(0, 0, 750, 1334)} mouseThrough ground="paper">
      <AtFoot />
      <picture skin="panel" {...place(0, SHEET, 750, 1334 - SHEET)} />
      <box var="boxPaid" x={36} y={866} width={ROOM} height={34}>
        <label {...whole} size="second" tone="soft" textAlign="center" text="今日充值可拾星" />
      </box>
      <Progress var="proStar" x={75} y={910} width={600} height={24} />
      {(['shop1', 'shop2', 'shop3'] as const).map(pack)}
      <picture var="boxCost1" skin="pill" x={126} y={1126} width={150} height={44} ground="ink">
        <EditorImg x={6} y={2} width={40} height={40} resID="bead_701172.png" />
        <label var="labNeed" x={54} width={80} centerY={0} height={32} size="name" bold />
      </picture>
      <Button var="btnUp" kind="gold" x={76} y={1180} width={250} label="提升品质">
        <RedDot quiet var="imgTipUp" />
      </Button>
      <label var="labTip" x={400} y={1132} width={290} height={34} size="second" tone="soft" textAlign="center" />
      <Button var="btnOne" x={420} y={1180} width={250} label="开启宝箱">
        <RedDot var="imgTipOne" />
      </Button>
    </box>
    <box var="imgShield" {...whole} mouseEnabled visible={false} />
  </Overlay>
);
