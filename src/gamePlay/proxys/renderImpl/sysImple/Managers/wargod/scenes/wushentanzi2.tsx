/*
 * Builds the schedule scene: a bracket tree and a sheet with a list of matches, both over the same
 * terraces, with four group tabs below and a drop-down of stages. The sheet reaches 18 behind the
 * tab bar (it starts at 84, the bar is 102 high), so the bar has to come after it. The drop-down
 * comes last because it opens over the sheet; its card and its list both start hidden.
 */
import { MatchBox, ViewSwitcher } from '#classes';
import { BracketTree, Button, place, Tabs, Terraces, whole } from '#kit';

/**
 * Two columns and the gap between them fill the list exactly: 2 * 326 + 26 = 678.
 */
const WIDE = 326;
/**
 * Holds two rows of 50 with 2 between them. Four matches and their gaps take 4 * 104 + 3 * 36 =
 * 524 of the list's 560, so eight are in view.
 */
const HIGH = 104;
/** Of the matches of a group, above the tabs. */
const SHEET = 640;

/** Two names, one above the other; who has lost is pale. */
const match = (
  <MatchBox width={WIDE} height={HIGH}>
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
/**
 * As wide as the drop-down's list, and six of them fill its height: 6 * 56 = 336.
 */
const stage = (
  <box width={250} height={56}>
    <label name="name" {...place(16, 12, 218, 32)} bold textAlign="center" />
  </box>
);

/** The schedule of a battlefield group: matches after the selection, and from the last eight on the tree below the bell. */
export default (
  <Terraces>
    <BracketTree var="boxBracket" />
    <box var="boxMatches" left={0} right={0} bottom={84} height={SHEET} ground="paper" mouseEnabled>
      <picture skin="panel" {...whole} />
      <list var="listMatch" {...place(36, 36, 678, 560)} columns={2} gapX={26} gapY={36} cell={match} />
    </box>
    <box var="boxTabs" left={0} right={0} bottom={0} height={102} mouseThrough>
      <picture skin="tabbar" {...whole} />
      <Tabs var="tabGroup" items={['一组', '二组', '三组', '四组']} />
    </box>
    <box {...place(235, 104, 280, 62)} mouseThrough>
      <picture var="imgCheck" skin="plate" {...place(0, 4, 280, 52)} mouseEnabled>
        <label var="labType" {...place(16, 8, 210, 36)} bold textAlign="center" />
      </picture>
      <Button var="btnArrow2" skin="arrow-down" {...place(238, 14, 32, 32)} anchorX={0.5} anchorY={0.5} />
      <box ground="paper" {...place(5, 60, 270, 350)} mouseThrough>
        <picture var="img" skin="card" {...whole} visible={false} />
        <list
          var="listType"
          {...place(10, 8, 250, 336)}
          columns={1}
          rows={6}
          cell={stage}
          selectEnabled
          visible={false}
        />
      </box>
    </box>
  </Terraces>
);
