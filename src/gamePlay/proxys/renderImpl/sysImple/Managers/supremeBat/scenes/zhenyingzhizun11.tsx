import { AtFoot } from '#classes';
import { Door, Help, Lead, Page, place } from '#kit';
import { supremes } from './_supreme';

/** The supreme of each camp, in the middle of taller phones. */
export default (
  <Page height={1040}>
    <box grow mouseThrough>
      <box {...place(0, 0, 678, 836)} mouseThrough>
        <AtFoot share={0.4} />
        <box {...place(0, 0, 678, 780)} ground="ink" mouseThrough>
          <picture var="imgAdptBg" skin="ui/arena/summit.webp" {...place(0, 0, 678, 780)} />
          {supremes(70)}
          <Help var="btnIntro" x={596} y={16} />
          <picture skin="frame" left={-4} right={-4} top={-4} bottom={-4} mouseThrough />
        </box>
        <hBox centerX={0} y={800} height={36} space={10}>
          <Lead height={36} tone="soft" text="下一次报名" />
          <label var="labDate" height={36} size="name" bold tone="notice" />
        </hBox>
      </box>
      <box {...place(0, 0, 678, 1)} mouseThrough>
        <AtFoot share={0.6} />
        <Door var="btnSupreme" x={210} y={856} mark="mark-war" label="对阵图" />
        <Door var="btnShop" x={392} y={856} mark="nav-shop" label="商店" />
      </box>
    </box>
  </Page>
);
