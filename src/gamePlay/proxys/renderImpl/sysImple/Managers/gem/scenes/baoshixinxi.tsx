import { RoundButton, WornSheet } from '#kit';

export default (
  <WornSheet seats={4}>
    <RoundButton var="btnAttr" label="属性" left={130} top={214} />
    <RoundButton var="btnIns" label={'宝石\n副本'} right={130} top={214} />
  </WornSheet>
);
