import { WordButton, WornSheet } from '#kit';

/** One artifact for the art of an immortal. */
export default (
  <WornSheet seats={1}>
    <WordButton var="btnUp" label="进阶" left={130} top={214} hint="imgTipUp" />
    <WordButton var="btnMelt" label="分解" right={130} top={214} />
  </WornSheet>
);
