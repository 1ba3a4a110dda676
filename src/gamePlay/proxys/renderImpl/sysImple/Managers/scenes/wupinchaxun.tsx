/*
 * Lays out a search for items: a field of up to 20 characters above a list that has its own text
 * when empty.
 */
import { FullList, ListRow, SmallSheet } from '#kit';

const item = (
  <ListRow height={72} pad={[0, 26]} title="labName" action={<label name="labId" width={160} textAlign="right" />} />
);

/** Items by name or number. */
export default (
  <SmallSheet title="物品查询" height={900}>
    <textInput var="inputWords" skin="field" height={72} prompt="名称或编号" maxChars={20} />
    <FullList var="listItem" cell={item} gapY={6} empty="没有这样的物品" selectEnabled />
  </SmallSheet>
);
