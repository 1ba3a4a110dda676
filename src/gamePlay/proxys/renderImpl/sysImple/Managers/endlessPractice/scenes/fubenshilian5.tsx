import { BuffBox, BuffPartnerBox, EditorImg } from '#classes';
import { Button, ItemBox, PlacedDialog, place, whole } from '#kit';

const buff = (
  <BuffBox width={182} height={360}>
    <picture skin="card-parchment" {...whole} />
    <EditorImg name="imgBuff" {...place(41, 24, 100, 100)} />
    <label name="labName" {...place(6, 134, 170, 40)} size="name" bold textAlign="center" />
    <richText name="htmlDesc" {...place(16, 178, 150, 90)} textAlign="center" wrap />
    <Button name="btnChoose" kind="gold" small {...place(16, 276, 150, 64)} label="就它" />
  </BuffBox>
);

const partner = (
  <BuffPartnerBox width={84} height={104}>
    <ItemBox name="boxCard" side={80} x={2} y={0} />
    <progressBar name="proHp" skin="hp" {...place(2, 84, 80, 18)} value={1} />
  </BuffPartnerBox>
);

/** Three blessings for the next wave. */
export default (
  <PlacedDialog width={690} height={760} title="择一祝福">
    <hBox centerX={0} y={86} height={36} space={4}>
      <label height={32} tone="soft" text="前方是第" />
      <label var="labNextIndex" height={32} size="name" bold tone="notice" />
      <label height={32} tone="soft" text="波" />
    </hBox>
    <list var="listBuff" cell={buff} columns={3} rows={1} gapX={12} {...place(60, 136, 570, 360)} />
    <list var="listPartner" cell={partner} columns={6} rows={1} gapX={10} {...place(68, 520, 554, 104)} />
    <richText var="htmlTime" x={60} bottom={88} width={570} height={32} size="second" textAlign="center" />
  </PlacedDialog>
);
