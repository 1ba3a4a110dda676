import { WordButton, WornSheet } from '#kit';

/** One book leads, four stand around it. */
export default (
  <WornSheet seats={5} best={{ right: 12, top: 332 }}>
    <WordButton var="btnAttr" label="属性" left={130} top={214} />
  </WornSheet>
);
