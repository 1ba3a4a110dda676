/*
 * A goal page with a help button that starts hidden.
 */
import { GoalPage, Help } from '#kit';

export default (
  <GoalPage>
    <Help free var="btnIntro" right={10} top={10} visible={false} />
  </GoalPage>
);
