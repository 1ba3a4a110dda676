/*
 * The sheet of worn runes with two seats and two word buttons.
 */
import { WordButton, WornSheet } from '#kit';

export default (
  <WornSheet seats={2}>
    <WordButton var="btnSkill" label={'符文\n技能'} left={130} top={214} />
    <WordButton var="btnForge" label="锻造" right={130} top={214} />
  </WornSheet>
);
