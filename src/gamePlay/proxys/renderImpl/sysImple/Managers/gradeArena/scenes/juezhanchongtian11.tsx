import { JZJCTMatchBox } from '#classes';
import { BracketTree, Button, FullList, ModePlace, place, SubTabs, Tabs, whole } from '#kit';

const fighter = (i: number, label: string, y: number) => [
  <picture name={`imgLine${i}`} skin="row-selected" {...place(8, y, 316, 68)} />,
  <picture name={`imgHead${i}`} {...place(18, y + 6, 56, 56)} />,
  <picture name={`imgPlayer${i}`} skin="ui/arena/matchWon.png" {...place(280, y + 16, 36, 36)} visible={false}>
    <label {...whole} brush color="#FFF5E4" textAlign="center" text="胜" />
  </picture>,
  <label name={label} {...place(84, y + 18, 196, 32)} size="second" bold />,
];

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

const side = (i: number) => {
  const textAlign = i ? 'right' : 'left';
  const x = i ? 360 : 116;
  return [
    <picture var={`imgMedal${i}`} skin="ui/contest/medalIn.webp" {...place(i ? 588 : 16, 22, 86, 86)} />,
    <picture var={`imgFace${i}`} {...place(i ? 598 : 26, 32, 66, 66)} />,
    <label var={`labName${i}`} {...place(x, 28, 214, 34)} size="name" bold textAlign={textAlign} />,
    <label var={`labNote${i}`} {...place(x, 64, 214, 30)} size="second" tone="soft" textAlign={textAlign} />,
  ];
};

/** Who meets whom in the peak: the last eight below the bell, and before them lists of matches. */
export default (
  <ModePlace title="对阵图" picture="ui/contest/bellTerraces.webp" help="" fixed>
    <box var="boxTree" {...whole} mouseThrough>
      <BracketTree var="boxBracket" />
      <box left={30} right={30} bottom={118} height={212} ground="paper" mouseEnabled>
        <picture skin="card-parchment" {...whole} />
        {side(0)}
        {side(1)}
        <label var="labScore" {...place(295, 32, 100, 56)} size="title" brush textAlign="center" />
        <label var="labRound" {...place(26, 140, 380, 34)} size="name" bold tone="notice" />
        <Button var="btnBout" x={440} y={116} width={226} label="看战报" />
      </box>
    </box>
    <box var="boxMatches" left={0} right={0} top={190} bottom={96} ground="paper" mouseEnabled>
      <picture skin="panel" {...whole} />
      <box flow="column" left={36} right={36} top={26} bottom={30}>
        <FullList
          var="listMatch"
          columns={2}
          gapX={14}
          gapY={12}
          cell={match}
          empty="天梯收季后，前一百二十八名在此对阵"
        />
      </box>
    </box>
    <SubTabs var="tabPart" x={36} y={110} width={500} height={72} items={['上半区', '下半区', '第3轮']} />
    <picture skin="tabbar" left={0} right={0} bottom={0} height={102} />
    <Tabs var="tabStage" items={['选拔赛', '淘汰赛', '巅峰赛', '总决赛']} />
  </ModePlace>
);
