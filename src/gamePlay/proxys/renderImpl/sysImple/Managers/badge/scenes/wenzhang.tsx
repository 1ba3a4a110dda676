import { RoundButton, WornSheet } from '#kit';

export default (
  <WornSheet seats={4}>
    <RoundButton var="btnAttr" label="属性" left={130} top={214} />
    <RoundButton var="btnLib" label="图鉴" left={130} top={302} />
    <RoundButton var="btnSuit" label="套装" right={130} top={214} />
  </WornSheet>
);
