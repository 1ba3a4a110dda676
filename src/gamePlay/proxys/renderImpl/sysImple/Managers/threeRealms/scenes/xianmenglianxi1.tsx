import { RoundButton } from '#kit';
import { WarGate } from './_entrance';

/** The entrance of the practice between seasons. */
export default (
  <WarGate title="三界演武" picture="ui/threeRealms/warCampPass.webp">
    <RoundButton var="btnRwd" picture="chest" label="奖励" x={640} y={190} />
    <RoundButton var="btnList" picture="mark-record" label="名单" x={26} y={190} />
  </WarGate>
);
