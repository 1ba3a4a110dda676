import { Actions, Button, Card, EventPage, Space } from '#kit';

export default (
  <EventPage>
    <Card align="center" gap={20}>
      <Space height={20} />
      <picture skin="icon/jades_4.png" width={390} height={260} />
      <richText var="descript" width={600} height={80} wrap textAlign="center" />
    </Card>
    <Actions>
      <Button var="btnCharge" label="前往充值" />
    </Actions>
  </EventPage>
);
