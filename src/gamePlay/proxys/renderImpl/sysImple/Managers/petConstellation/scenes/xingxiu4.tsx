import { Actions, Button, Cost, ResultPairs, SmallSheet } from '#kit';
import { Constellation } from './_constellation';

/** Other attributes for a constellation. */
export default (
  <SmallSheet title="星宿洗练" height={760}>
    <box height={112}>
      <Constellation var="boxXingxiu" bare centerX={0} />
    </box>
    <ResultPairs empty="洗一次，看看能洗出什么" />
    <box height={40}>
      <Cost named var="cost" centerX={0} width={190} />
    </box>
    <Actions>
      <Button var="btnRoll" kind="neutral" label="洗练" />
      <Button var="btnKeep" label="留下新的" />
    </Actions>
  </SmallSheet>
);
