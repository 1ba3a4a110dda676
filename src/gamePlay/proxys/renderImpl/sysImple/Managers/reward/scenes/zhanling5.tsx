import { OpRewardCell, OpRewardTaskCell, ViewSwitcher } from '#classes';
import { Button, Claimed, ItemBox, ListRow, PassStep, TaskPass } from '#kit';
import itemCell from '#scenes/itemCell';

const task = (
  <ListRow
    as={OpRewardTaskCell}
    picture={<list name="listItem" width={100} height={100} cell={itemCell} />}
    title="labName"
    action={
      <box width={150} height={72}>
        <box name="btnGoto" width={150} height={72}>
          <ViewSwitcher />
          <Button name="sbtn_lingqu" kind="gold" small width={150} label="领取" />
          <Button name="sbtn_qianwang" kind="mist" small width={150} label="前往" />
        </box>
        <Claimed name="imgGot" />
      </box>
    }
  >
    <label name="boxProgress" free x={300} y={44} height={36} tone="soft" />
  </ListRow>
);

const state = (name: string, label: string) => (
  <Button name={name} kind="neutral" small x={0} y={0} width={172} label={label} />
);

export default (
  <TaskPass
    dots={['tipAward', 'tipDaily', 'tipWeek']}
    task={task}
    step={<PassStep as={OpRewardCell} />}
    more={
      <box left={0} right={0} top={0} bottom={0} mouseThrough>
        <picture skin="card-dark" x={448} y={334} width={272} height={84} />
        <picture skin="cell-empty" x={460} y={342} width={68} height={68} />
        <picture var="imgTipSelectCus" skin="btn-plus" x={460} y={342} width={68} height={68} mouseEnabled />
        <ItemBox var="imgOpRwd" side={68} x={460} y={342} />
        <box var="btnLockBox" x={538} y={340} width={172} height={72}>
          <ViewSwitcher />
          {state('noSelect', '挑一件')}
          {state('selectNoLock', '锁定奖励')}
          {state('selectLock', '已锁定')}
        </box>
      </box>
    }
  />
);
