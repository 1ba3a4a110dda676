/*
 * Lays out the search for new friends: a name field, a list of players found, and two buttons for
 * the whole list.
 */
import { FriendRecCell } from '#classes';
import { Actions, Button, FullList, FullPanel, Row } from '#kit';
import { Person } from './_person';

const player = (
  <Person as={FriendRecCell}>
    <Button name="btnAdd" kind="gold" small width={128} label="结识" />
  </Person>
);

/**
 * The panel's btnAdd is the search button, while the btnAdd inside each row befriends that player.
 */
export default (
  <FullPanel title="结识道友" coins={[]}>
    <Row gap={14}>
      <textInput var="inputName" skin="field" grow height={72} prompt="道友的名字" maxChars={14} />
      <Button var="btnAdd" kind="neutral" small label="寻找" />
    </Row>
    <label var="labFriendNum1" size="second" tone="soft" />
    <FullList var="listRecFriends" cell={player} gapY={10} empty="没有找到这样的道友" ink="tea" />
    <Actions>
      <Button var="btnRefreshRec" kind="neutral" label="换一批" />
      <Button var="btnAddAllRec" label="全部结识" />
    </Actions>
  </FullPanel>
);
