import { JZJCTMatchBox } from '#classes';
import { Button, FullList, FullPanel, place, SubTabs, whole } from '#kit';

const fighter = (i: number, label: string, y: number) => [
  <label name={`imgLine${i}`} bgColor="#CFE9DA" {...place(14, y, 216, 44)} />,
  <picture name={`imgPlayer${i}`} skin="ui/arena/matchWon.png" {...place(190, y + 4, 36, 36)} visible={false}>
    <label {...whole} brush color="#FFF5E4" textAlign="center" text="胜" />
  </picture>,
  <label name={label} {...place(26, y + 6, 164, 32)} size="second" bold />,
];

const match = (
  <JZJCTMatchBox width={332} height={120}>
    <picture skin="card" {...whole} />
    {fighter(0, 'labAttackName', 12)}
    {fighter(1, 'labEnemyName', 64)}
    <Button name="btnLook" kind="mist" small {...place(236, 26, 86, 68)} label="看" />
  </JZJCTMatchBox>
);

/** Who meets whom in the peak. */
export default (
  <FullPanel title="对阵图" coins={[]}>
    <SubTabs var="tabStage" items={['选拔赛', '淘汰赛', '巅峰赛', '总决赛']} />
    <SubTabs var="tabPart" items={['上半区', '下半区', '第3轮']} />
    <FullList var="listMatch" columns={2} gapX={14} gapY={12} cell={match} empty="天梯收季后，前一百二十八名在此对阵" />
  </FullPanel>
);
