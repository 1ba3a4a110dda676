import { ThreeRealmsAwardCell } from '#classes';
import { PlacedDialog, place, Stakes, SubTabs, whole } from '#kit';

const reward = (
  <ThreeRealmsAwardCell width={580} height={96}>
    <picture skin="row" {...whole} />
    <label name="labRank" {...place(20, 30, 150, 36)} bold />
    <Stakes name="listRwd" side={72} count={4} x={176} y={12} />
  </ThreeRealmsAwardCell>
);

/** What each race gives. */
export default (
  <PlacedDialog width={700} height={980} title="三界战奖励">
    <SubTabs var="tabRace" x={60} y={96} width={580} items={['初争', '争锋', '问路', '敲钟']} />
    <SubTabs var="tabType" x={60} y={166} width={580} items={['宗门', '宗主', '个人']} />
    <list var="list" cell={reward} scroll="vertical" gapY={8} {...place(60, 240, 580, 676)} />
  </PlacedDialog>
);
