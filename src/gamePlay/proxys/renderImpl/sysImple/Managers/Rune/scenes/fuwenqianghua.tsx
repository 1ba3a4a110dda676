/*
 * Lays out the strengthening page with two tabs over one shared header. The header holds the rune,
 * its name, its level now and next, and the bar for experience. Below it boxFeed and boxGrade fill
 * the same area: the first feeds runes to raise the level, the second lists the grades with costs
 * and a button to rise. Only one of the two may be visible at a time.
 */
import { ClosesGaps, FitsList, GradeRow } from '#classes';
import { Button, Cost, FullList, FullPanel, feedBar, ItemBox, pickCell, ResultPairs, Row, Tabs, whole } from '#kit';

/**
 * The on picture lies above the card but below the labels, so that marking a row does not cover
 * its words.
 */
const grade = (
  <GradeRow height={44}>
    <picture skin="card" {...whole} />
    <picture name="on" skin="row-selected" {...whole} visible={false} />
    <label name="words" x={24} centerY={0} width={380} height={30} />
    <label name="state" right={24} centerY={0} width={220} height={30} size="second" bold textAlign="right" />
  </GradeRow>
);

/**
 * boxShine is a single point in the middle of icnRune: 30 + 130 / 2 = 95 on both axes; it has to
 * move if the item does. listGrade shows five rows without scrolling, as 5 × 44 + 4 × 8 = 252.
 */
export default (
  <FullPanel title="符文强化" coins={[]} gap={14} tabs={<Tabs var="tabPage" items={['强化', '进阶']} />}>
    <picture skin="card-dark" ground="ink" width={678} height={190}>
      <ItemBox var="icnRune" side={130} x={30} y={30} />
      <box var="boxShine" x={95} y={95} width={1} height={1} />
      <label var="labName" x={184} y={22} width={320} height={48} size="title" brush />
      <hBox x={184} y={78} height={36} space={14}>
        <label var="labLev" height={36} size="name" bold />
        <picture var="imgTo" skin="btn-arrow" width={32} height={32} />
        <label var="labPreLev" height={36} size="name" bold tone="gain" />
      </hBox>
      {feedBar({ more: 'barMore', bar: 'barExp', words: 'labExp', x: 184, y: 130, width: 460 })}
    </picture>
    <box grow>
      <box var="boxFeed" flow="column" gap={14} {...whole}>
        <ClosesGaps />
        <FullList
          var="listFood"
          cell={pickCell}
          columns={6}
          gapX={15}
          gapY={12}
          empty="没有可以喂的符文"
          selectEnabled
        />
        <box flow="column" height={334}>
          <FitsList _least={0} />
          <ResultPairs heads={['现在', '强化后']} />
        </box>
        <Row justify="center" gap={30} height={80}>
          <Button var="btnAuto" kind="neutral" label="一键选" />
          <Button var="btnInten" label="强化" />
        </Row>
      </box>
      <box var="boxGrade" flow="column" gap={14} {...whole} visible={false}>
        <ResultPairs var="listRise" heads={['现在', '进阶后']} />
        <list var="listGrade" cell={grade} width={678} height={252} gapY={8} />
        <Row justify="center" gap={20} height={44}>
          <Cost var="cost0" width={200} />
          <Cost var="cost1" width={200} />
        </Row>
        <Row justify="center" height={80}>
          <Button var="btnUpgrade" label="进阶" />
        </Row>
      </box>
    </box>
  </FullPanel>
);
