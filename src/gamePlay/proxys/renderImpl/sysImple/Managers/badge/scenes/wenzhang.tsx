/*
 * Lays out the page of worn badges as a WornSheet with four seats and three word buttons.
 */
import { WordButton, WornSheet } from '#kit';

export default (
  <WornSheet seats={4}>
    <WordButton var="btnAttr" label="属性" left={130} top={214} />
    <WordButton var="btnLib" label="图鉴" left={130} top={302} />
    <WordButton var="btnSuit" label="套装" right={130} top={214} />
  </WornSheet>
);
