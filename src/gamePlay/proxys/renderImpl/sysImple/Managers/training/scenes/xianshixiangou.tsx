import { FitsList, ListNullShow } from '#classes';
import { Button, Lead, PackRow, place, TitlePlate } from '#kit';

/** What a mode sells in its first days. */
export default (
  <box width={690} height={930}>
    <FitsList />
    <picture skin="dialog" left={0} right={0} top={12} bottom={0} />
    <picture var="imgBanner" {...place(44, 80, 602, 160)} />
    <TitlePlate centerX={0} top={0} width={320} height={66} var="labName" />
    <Button var="btnClose" skin="btn-close" right={-10} top={10} />
    <box {...place(84, 110, 300, 100)} ground="ink">
      <label {...place(0, 0, 300, 34)} size="name" bold outline="dark" text="头几日的心意" />
      <Lead {...place(0, 42, 70, 30)} size="second" tone="soft" outline="dark" text="剩余" />
      <label var="labTime" outline="dark" {...place(56, 42, 240, 30)} bold tone="notice" />
    </box>
    <ListNullShow
      var="listGift"
      x={56}
      top={254}
      bottom={56}
      width={578}
      scroll="vertical"
      gapY={10}
      cell={<PackRow width={578} />}
    />
  </box>
);
