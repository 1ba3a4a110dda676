import { ClanBox } from '#classes';
import { Button, Choice, FullList, FullPanel, ListRow, Row } from '#kit';

const guild = (
  <ListRow
    as={ClanBox}
    height={132}
    title="name"
    picture={<picture name="imgFlag" skin="icon/banner_1.png" width={84} height={84} />}
    action={<Button name="btnApply" kind="gold" small label="加入" />}
  >
    <Row gap={8} height={28}>
      <label width={48} size="second" tone="soft" text="宗主" />
      <label name="master" width={170} size="second" />
      <label width={48} size="second" tone="soft" text="同门" />
      <label name="num" width={80} size="second" />
    </Row>
    <Row gap={14} height={28}>
      <label name="condi1" width={90} size="second" />
      <label name="condi2" width={200} size="second" />
    </Row>
  </ListRow>
);

export default (
  <FullPanel title="宗门" coins={[]}>
    <Row gap={12}>
      <picture skin="field" grow height={72}>
        <textInput
          var="iSearch"
          left={20}
          right={12}
          top={18}
          height={36}
          prompt="找一个宗门"
          maxChars={7}
          restrict="一-龥"
        />
      </picture>
      <Button var="btnSearch" kind="mist" small width={120} label="寻找" />
    </Row>
    <box height={56}>
      <box var="boxFull" left={0} right={0} height={56}>
        <Choice var="cNotFullMem" x={0} y={-8} label="只看还有空位的" />
      </box>
      <Button var="btnReturn" kind="neutral" small right={0} y={-8} width={120} label="返回" visible={false} />
    </box>
    <FullList var="listGuild" cell={guild} empty="没有这样的宗门，不如自己立一个" ink="tea" />
    <box height={80}>
      <Row live centerX={0} y={0} gap={30}>
        <Button var="btnAuction" kind="neutral" label="全泽拍卖" />
        <Button var="btnCreate" label="创建宗门" />
      </Row>
    </box>
  </FullPanel>
);
