import { EventWareCell } from '#classes';
import { EventPage, FullList, Help, ShopWare } from '#kit';

/** What idle rewards are exchanged for. */
export default (
  <EventPage>
    <box height={52}>
      <hBox height={52} space={12}>
        <label var="labCoin" height={52} tone="soft" />
        <label var="labNum" height={52} size="name" bold />
      </hBox>
      <Help free var="btnIntro" right={0} top={0} />
    </box>
    <FullList var="listItem" cell={<ShopWare as={EventWareCell} />} columns={3} />
  </EventPage>
);
