/*
 * Shows the pairings of the peak in two ways, a bracket tree and a two-column list of matches,
 * which share the space between the tabs above and below. The scene itself doesn't switch between
 * them; it only gives names to the parts that other code addresses.
 */
import { JZJCTMatchBox } from '#classes';
import { BracketTree, Button, FullList, place, SubTabs, Tabs, Terraces, Verdict, whole } from '#kit';

/**
 * The parts are named by `i`, so the two fighters of a cell need different numbers. The mark of
 * victory starts invisible.
 */
const fighter = (i: number, label: string, y: number) => [
  <picture name={`imgLine${i}`} skin="row-selected" {...place(8, y, 316, 68)} />,
  <picture name={`imgHead${i}`} {...place(18, y + 6, 56, 56)} />,
  <Verdict won name={`imgPlayer${i}`} {...place(280, y + 16, 36, 36)} visible={false} />,
  <label name={label} {...place(84, y + 18, 196, 32)} size="second" bold />,
];

/**
 * The rows begin at 8 and 84 and are 68 high, which leaves 8 between them. The round button lies
 * over their seam, and its hit area reaches 12 further on each side.
 */
const match = (
  <JZJCTMatchBox width={332} height={160}>
    <picture skin="card" {...whole} />
    {fighter(0, 'labAttackName', 8)}
    {fighter(1, 'labEnemyName', 84)}
    <Button name="btnLook" skin="btn-round" {...place(142, 56, 48, 48)} hitArea={[-12, -12, 72, 72]}>
      <picture skin="mark-record" {...place(10, 10, 28, 28)} />
    </Button>
  </JZJCTMatchBox>
);

/** Who meets whom in the peak: the last eight below the bell, and before them lists of matches. */
export default (
  <Terraces>
    <BracketTree var="boxBracket" />
    <box var="boxMatches" left={0} right={0} top={190} bottom={96} ground="paper" mouseEnabled>
      <picture skin="panel" {...whole} />
      <box flow="column" left={36} right={36} top={26} bottom={30}>
        <FullList
          var="listMatch"
          columns={2}
          gapX={14}
          gapY={12}
          cell={match}
          empty="段位赛收季后，前一百二十八名在此对阵"
        />
      </box>
    </box>
    <SubTabs var="tabPart" x={36} y={110} width={500} height={72} items={['上半区', '下半区', '第3轮']} />
    <picture skin="tabbar" left={0} right={0} bottom={0} height={102} />
    <Tabs var="tabStage" items={['选拔赛', '淘汰赛', '巅峰赛', '总决赛']} />
  </Terraces>
);
