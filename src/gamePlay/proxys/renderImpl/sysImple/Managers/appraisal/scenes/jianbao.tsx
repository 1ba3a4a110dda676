/*
 * Lays out the appraiser's table: a speech bubble, the stone in its slot, the rewards below it and
 * the buttons at the bottom. The slot holds one view for each look of the stone, and
 * `AppraisalAct` picks one by name: '0' is the empty slot with a faint ore, '1' the raw ore, and
 * '2' to '7' the gems of steps 1 to 6, so the order of `stones` matters. `btnPutin` lies over the
 * same place as `btn1` and `btn10`, since they are shown in turns. The ribbon `ycbb` starts
 * hidden.
 */
import { AppraisalCell, ViewSwitcher } from '#classes';
import { Beside, Button, Caption, Cost, LotteryStage, Odds, place, whole } from '#kit';

/** No stone, a raw one, and what it can be. */
const stones = ['ore_670220', 'gem_670221', 'gem_670222', 'gem_670223', 'gem_670224', 'gem_670225', 'gem_670226'];

/**
 * `AppraisalCell` finds the icon and the name by these names, and the marks it treats as optional
 * are left out here. The icon is centred, with 40 on both sides of its 80. Three cells of 160 fill
 * the list's width of 480, and two rows of 110 with a gap of 4 fill its height of 224.
 */
const reward = (
  <AppraisalCell width={160} height={110}>
    <box name="imgIcon" {...place(40, 0, 80, 80)} />
    <label name="labName" {...place(0, 82, 160, 28)} size="note" outline="dark" textAlign="center" />
  </AppraisalCell>
);

/** The appraiser's table: a stone under the lamp. */
export default (
  <LotteryStage
    art="ui/appraisal/appraiser.webp"
    artAt={place(0, 0, 678, 1300)}
    foot="#2E1B1E"
    living={
      <>
        <box var="boxWords" x={96} y={96} width={486} height={104} anchorX={0.5} anchorY={1} ground="paper">
          <picture skin="bubble" {...whole} />
          <label var="textDesc" {...place(30, 20, 426, 60)} wrap />
        </box>
        <picture skin="burst" {...place(139, 250, 400, 400)} alpha={0.3} />
        <box var="imgBox" {...place(229, 340, 220, 220)}>
          <ViewSwitcher />
          <box name="0" {...whole}>
            <picture skin="ui/appraisal/ore_670220.png" {...place(30, 50, 160, 160)} alpha={0.28} />
            <picture skin="sign" {...place(-20, -20, 260, 52)}>
              <label {...whole} bold textAlign="center" text="放一块原石上来" />
            </picture>
          </box>
          {stones.map((stone, i) => (
            <picture name={`${i + 1}`} skin={`ui/appraisal/${stone}.png`} {...whole} />
          ))}
        </box>
        <box var="gemPoint" {...place(239, 350, 200, 200)} />
        <box {...place(189, 250, 300, 260)} mouseThrough>
          <picture
            var="ycbb"
            skin="ribbon"
            x={0}
            y={192}
            width={300}
            height={56}
            anchorX={0.5}
            anchorY={0.5}
            visible={false}
          >
            <label {...whole} size="head" brush textAlign="center" text="石头开了眼" />
          </picture>
        </box>
      </>
    }
  >
    <box {...place(524, 12, 140, 48)}>
      <picture skin="pill" {...whole} />
      <picture skin="ui/appraisal/ore_670220.png" {...place(6, 3, 42, 42)} />
      <label var="leftStone" {...place(56, 8, 76, 32)} bold />
    </box>
    <Beside y={628}>
      <Caption var="labRwd" {...place(239, 628, 200, 34)} size="name" text="也许会开出" />
      <box {...place(0, 672, 678, 224)}>
        <list var="listReward" {...place(99, 0, 480, 224)} columns={3} gapY={4} cell={reward} />
      </box>
    </Beside>
    <box left={0} right={0} bottom={0} height={150} mouseThrough>
      <box var="costCell" {...place(400, 0, 240, 44)}>
        <Cost var="boxCost10" x={40} y={0} />
      </box>
      <Odds x={283} y={-4} />
      <Button var="btnPutin" {...place(189, 48, 300, 80)} label="放入原石" />
      <Button var="btn1" kind="neutral" {...place(30, 48, 290, 80)} label="就此兑换" />
      <Button var="btn10" {...place(358, 48, 290, 80)} label="再开一刀" />
    </box>
  </LotteryStage>
);
