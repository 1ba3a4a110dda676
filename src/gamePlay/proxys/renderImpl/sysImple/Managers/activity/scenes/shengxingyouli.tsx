import { Button, GoalPage } from '#kit';

export default (
  <GoalPage>
    <Button free var="btnIntro" skin="btn-help" right={10} top={10} visible={false} />
  </GoalPage>
);
