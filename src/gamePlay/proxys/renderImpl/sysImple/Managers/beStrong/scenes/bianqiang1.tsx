/*
 * Lays out the advice window as two pages under tabs: heroes with a score bar and their areas, and
 * cards with ways to grow. The pieces above the export are cell templates, nested by handing one
 * to the list of the next. Cell classes find their nodes by the names given here, so a name has to
 * change in both places.
 */
import { BeStrongHeroBox, BeStrongWay, BeStrongWayBox, EditorImg } from '#classes';
import { Button, FullList, FullPanel, ListRow, Progress, Tabs } from '#kit';
import heroCell from '#scenes/heroCell';

const area = (
  <ListRow
    as={BeStrongHeroBox}
    picture={<EditorImg name="ctn" width={88} height={88} />}
    title="labIconName"
    note="labDesc1"
    action={<Button name="btnGo" kind="mist" small label="前往" />}
  >
    <Progress name="proRwd" text="labScore" width={300} />
  </ListRow>
);

/**
 * The cell itself takes the mouse, because BeStrongWay listens for the click on the whole box and
 * not on its icon.
 */
const way = (
  <BeStrongWay width={148} height={122} mouseEnabled>
    <EditorImg name="icon" x={34} y={0} width={80} height={80} />
    <label name="labName" left={0} right={0} y={86} height={30} size="second" textAlign="center" />
  </BeStrongWay>
);

/**
 * Four cells of 148 with three gaps of 12 take 628 of the list's 630, and its height of 122 holds
 * a single row.
 */
const ways = (
  <BeStrongWayBox width={678} height={236}>
    <picture skin="card" left={0} right={0} top={0} bottom={0} />
    <label name="labName" x={24} y={14} width={240} height={32} size="name" bold />
    <label name="labDesc" right={24} y={16} width={360} height={28} size="second" tone="soft" textAlign="right" />
    <list name="listWay" cell={way} x={24} y={58} width={630} height={122} columns={4} gapX={12} />
    <label name="labWord" x={24} y={190} width={630} height={32} size="second" tone="notice" />
  </BeStrongWayBox>
);

/**
 * Both pages fill the same space, so just one may be visible at a time; the heroes come first.
 */
export default (
  <FullPanel title="变强" coins={[]} tabs={<Tabs var="tabType" items={['英雄', '门路']} />}>
    <box grow>
      <box var="boxHero" flow="column" gap={16} left={0} right={0} top={0} bottom={0}>
        <list var="listHero" cell={heroCell} width={678} height={158} gapX={22} scroll="horizontal" selectEnabled />
        <box height={70}>
          <label var="labName" left={4} top={0} width={300} height={34} size="name" bold />
          <Progress var="barScore" skin="progress-gold" text="labScore" left={0} right={0} top={40} />
        </box>
        <FullList var="listArea" cell={area} />
      </box>
      <box var="boxWays" flow="column" left={0} right={0} top={0} bottom={0} visible={false}>
        <FullList var="listWays" cell={ways} />
      </box>
    </box>
  </FullPanel>
);
