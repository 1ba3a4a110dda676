import { GrowWithParent, TabNav } from '#classes';
import { Actions, Button, Card, Cost, FullPanel, ItemBox, Progress, ResultPairs, Row, Tabs, whole } from '#kit';
import heroCell from '#scenes/heroCell';
import type { Skin } from '#skins';
import { entryCell } from './_entryCell';

/** The six camps that marks know, around the gear. */
const camps = [
  [0, 110, { top: 40 }],
  [1, 44, { centerY: -4 }],
  [2, 110, { bottom: 48 }],
  [4, 496, { top: 40 }],
  [5, 562, { centerY: -4 }],
  [6, 496, { bottom: 48 }],
] as const;

/** As high as the phone allows. */
const altar = (
  <picture skin="card-dark" ground="ink" width={678} grow>
    <box centerX={0} centerY={-20} width={420} height={420} anchorX={0.5} anchorY={0.5} mouseThrough>
      <GrowWithParent design={440} />
      <picture skin="burst" {...whole} alpha={0.5} />
      <ItemBox var="boxItem" side={190} x={115} y={108} />
      <box var="boxEffect" x={210} y={203} width={1} height={1} />
    </box>
    <label
      var="labName"
      centerX={0}
      bottom={20}
      width={320}
      height={50}
      size="title"
      brush
      outline="dark"
      textAlign="center"
    />
    <TabNav var="tabCamp" {...whole} selectedIndex={-1}>
      {camps.map(([camp, x, place], i) => (
        <button name={`item${i}`} skin={`camp-${camp}` as Skin} x={x} {...place} width={72} height={72}>
          <picture name="selectBox" skin="cell-selected" left={-8} right={-8} top={-8} bottom={-8} visible={false} />
        </button>
      ))}
    </TabNav>
  </picture>
);

const mark = (
  <box var="boxMark" flow="column" gap={14} {...whole}>
    <Card height={124}>
      <box height={88}>
        <box var="boxAttr" {...whole}>
          <label var="labAttr" left={0} top={0} width={460} height={34} size="name" bold />
          <label var="labShare" right={0} top={0} width={140} height={34} size="name" bold textAlign="right" />
          <Progress var="barShare" left={0} right={0} top={50} />
        </box>
        <box var="boxHint" {...whole}>
          <label
            left={0}
            right={0}
            top={0}
            height={54}
            size="second"
            tone="soft"
            wrap
            text="刻上哪个阵营由器物自己决定，只有那个阵营的英雄戴上才有效。"
          />
          <label var="labRange" left={0} right={0} top={58} height={30} bold tone="gain" />
        </box>
      </box>
    </Card>
    <label var="labFighters" height={30} size="name" bold />
    <box grow>
      <list
        var="listCards"
        cell={heroCell}
        left={0}
        right={0}
        top={0}
        height={160}
        gapX={12}
        scroll="horizontal"
        rows={1}
      />
      <label
        var="labNobody"
        left={0}
        right={0}
        top={50}
        height={30}
        tone="off"
        textAlign="center"
        text="阵容里还没有"
      />
    </box>
  </box>
);

const entries = (
  <box var="boxEntry" {...whole} visible={false}>
    <box var="boxOwn" {...whole}>
      <list
        var="listEntry"
        cell={entryCell}
        left={0}
        right={0}
        top={0}
        bottom={0}
        gapY={10}
        scroll="vertical"
        selectEnabled
      />
      <label
        var="labEntryHint"
        left={40}
        right={40}
        top={60}
        height={70}
        tone="soft"
        textAlign="center"
        wrap
        text="同一位英雄身上的装备，相同的词条会一起作响。"
      />
    </box>
    <box var="boxPairs" flow="column" {...whole} visible={false}>
      <ResultPairs />
    </box>
  </box>
);

export default (
  <FullPanel
    title="铭印"
    coins={['gold', 'jade']}
    help="btnIntro"
    gap={14}
    tabs={<Tabs var="tabEnchantment" items={['铭印', '词条']} />}
  >
    {altar}
    <box height={388}>
      {mark}
      {entries}
    </box>
    <Row justify="center" height={44}>
      <Cost var="boxCost" width={220} />
    </Row>
    <box height={80}>
      <Button var="btnEcho" kind="mist" small left={0} y={4} label="共鸣" visible={false} />
      <Button var="btnDone" centerX={0} y={0} width={290} label="铭印" />
      <Actions left={0} right={0} top={0}>
        <Button var="btnBack" kind="neutral" label="留下原来的" />
        <Button var="btnSave" label="换成新的" />
      </Actions>
    </box>
  </FullPanel>
);
