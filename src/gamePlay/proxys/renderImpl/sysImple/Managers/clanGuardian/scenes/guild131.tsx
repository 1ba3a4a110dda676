import { ClanGuardianBossGrid } from '#classes';
import { Actions, Button, Caption, Column, Dialog, FullList } from '#kit';

const spirit = (
  <ClanGuardianBossGrid width={110} height={138} mouseEnabled>
    <picture skin="ring-orange" x={5} y={2} width={100} height={100} />
    <picture name="icon" skin="icon/hero_8009.png" x={13} y={10} width={84} height={84} />
    <Caption name="level" x={56} y={76} width={44} height={24} size="note" textAlign="right" />
    <label name="star" x={-5} y={106} width={120} height={24} size="note" tone="gilt" textAlign="center" />
    <picture name="imgBgTeamId" skin="badge" x={0} y={0} width={44} height={32} visible={false}>
      <label
        name="teamId"
        left={0}
        right={0}
        centerY={0}
        height={24}
        size="note"
        bold
        ground="ink"
        textAlign="center"
      />
    </picture>
  </ClanGuardianBossGrid>
);

export default (
  <Dialog title="随军守护">
    <Column width={470} height={300}>
      <FullList var="listGuardian" cell={spirit} columns={4} gapX={8} selectEnabled empty="守护灵都睡着" />
    </Column>
    <Actions>
      <Button var="btnNone" kind="neutral" label="不带" />
      <Button var="btnClose" kind="neutral" label="返回" />
    </Actions>
  </Dialog>
);
