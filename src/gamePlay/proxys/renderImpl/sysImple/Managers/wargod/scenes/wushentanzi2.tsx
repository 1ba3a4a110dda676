import { MatchBox, ViewSwitcher } from '#classes';
import { Button, PlacedDialog, place, SubTabs, whole } from '#kit';

const WIDE = 270;
const HIGH = 104;

/** Two names, one above the other; who has lost is pale. */
const Match = (props: { name?: string; var?: string; x?: number; y?: number }) => (
  <MatchBox width={WIDE} height={HIGH} {...props}>
    {['labAttackName', 'labEnemyName'].map((label, side) => (
      <box {...place(0, side * 52, WIDE, 50)}>
        <box name={`imgPlayer${side}`} {...whole}>
          <ViewSwitcher />
          <picture name="win" skin="row" {...whole} />
          <picture name="lose" skin="row" {...whole} alpha={0.45} />
        </box>
        <label name={`imgLine${side}`} bgColor="#C09223" {...place(4, 6, 5, 38)} />
        <label name={label} {...place(18, 9, WIDE - 80, 32)} size="second" bold />
      </box>
    ))}
    <Button name="btnLook" skin="btn-round" {...place(WIDE - 56, 28, 48, 48)} hitArea={[-10, -10, 68, 68]}>
      <picture skin="mark-record" {...place(10, 10, 28, 28)} />
    </Button>
  </MatchBox>
);
const stage = (
  <box width={250} height={56}>
    <label name="name" {...place(16, 12, 218, 32)} bold textAlign="center" />
  </box>
);

/** Rows of the bracket: its first round stands above and below, the last match in the middle. */
const ROW = 134;
/** What leads from one match to the next. */
const line = (x: number, y: number, width: number, height: number) => (
  <label bgColor="#B9AF98" {...place(x, y, width, height)} />
);
const join = (y: number, onward: number) => [...[line(143, y, 4, 15), line(453, y, 4, 15), line(143, onward, 314, 4)]];

/** The schedule of a battlefield group. */
export default (
  <PlacedDialog width={720} height={980} title="对阵">
    <SubTabs var="tabGroup" {...place(60, 166, 600, 64)} items={['一组', '二组', '三组', '四组']} />
    <box var="listGroup" {...place(60, 250, 600, 640)}>
      <list var="listGroup1" {...place(10, 0, WIDE, 600)} columns={1} rows={4} gapY={44} cell={<Match />} />
      <list var="listGroup2" {...place(320, 0, WIDE, 600)} columns={1} rows={4} gapY={44} cell={<Match />} />
    </box>
    <box var="boxGroup" {...place(60, 250, 600, 660)} mouseThrough>
      <box var="box8" {...whole} mouseThrough>
        {[...join(HIGH, 117), ...join(521, 519), line(298, 119, 4, 15), line(298, 506, 4, 15)]}
        {[0, 1, 2, 3].map((i) => (
          <Match name={`box${i + 1}`} x={i % 2 ? 320 : 10} y={i < 2 ? 0 : 4 * ROW} />
        ))}
      </box>
      <box var="box4" {...whole} mouseThrough>
        {[line(298, 238, 4, 30), line(298, 372, 4, 30)]}
        <Match name="box1" x={165} y={ROW} />
        <Match name="box2" x={165} y={3 * ROW} />
      </box>
      <picture skin="card-parchment" {...place(145, 2 * ROW - 14, 310, 132)} />
      <picture skin="ui/arena/championCrown.webp" {...place(30, 2 * ROW - 6, 110, 110)} />
      <picture skin="ui/arena/championCrown.webp" {...place(460, 2 * ROW - 6, 110, 110)} />
      <Match var="box2" x={165} y={2 * ROW} />
    </box>
    <box {...place(220, 88, 280, 62)} mouseThrough>
      <picture var="imgCheck" skin="plate" {...place(0, 4, 280, 52)} mouseEnabled>
        <label var="labType" {...place(16, 8, 210, 36)} bold ground="ink" textAlign="center" />
      </picture>
      <Button var="btnArrow2" skin="arrow-down" {...place(238, 14, 32, 32)} anchorX={0.5} anchorY={0.5} />
      <picture var="img" skin="card" {...place(5, 60, 270, 350)} visible={false} />
      <list
        var="listType"
        {...place(15, 68, 250, 336)}
        columns={1}
        rows={6}
        cell={stage}
        selectEnabled
        visible={false}
      />
    </box>
  </PlacedDialog>
);
