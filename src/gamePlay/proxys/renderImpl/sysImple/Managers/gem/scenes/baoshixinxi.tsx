import { WordButton, WornSheet } from '#kit';

export default (
  <WornSheet seats={4}>
    <WordButton var="btnAttr" label="属性" left={130} top={214} />
    <WordButton var="btnIns" label={'宝石\n副本'} right={130} top={214} />
  </WornSheet>
);
