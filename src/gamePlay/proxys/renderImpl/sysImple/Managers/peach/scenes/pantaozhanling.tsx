/*
 * Fills the shared pass panel with peach rewards: its steps come from one row, and boxKingRew is
 * an extra that stays hidden until code shows it.
 */
import { PeachRewardCell } from '#classes';
import { PassPanel, PassStep, Row } from '#kit';

const row = (
  <PassStep as={PeachRewardCell}>
    <label name="labName" x={226} y={82} width={92} height={24} size="note" tone="soft" textAlign="center" />
  </PassStep>
);

export default (
  <PassPanel
    list="listCusGoods"
    step={row}
    more={
      <Row var="boxKingRew" x={42} y={360} width={420} height={34} visible={false}>
        <label var="labKingRewName" width={160} />
        <label var="labKingRew" width={240} />
      </Row>
    }
  />
);
