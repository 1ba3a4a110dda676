/*
 * Lays out the panel where heroes are borrowed and lent: tabs on top, the day's count, what each
 * loan pays, and the list of heroes. The count and the pay are two boxes built from the same
 * `views` table, so each mode and tab has a child of the same name in both. Names such as
 * `labAwdNum` occur once in each view and must be looked up inside the right one, not in the whole
 * panel.
 */
import { CardGrid, GodCastSupportHeroBox, ViewSwitcher } from '#classes';
import { Button, FullList, ItemBox, PlacedDialog, place, SubTabs, whole } from '#kit';

/**
 * The order matters: a picture is named after its index, so '0' shows the tank and '3' the priest.
 * Moving an entry changes which job a number stands for.
 */
const jobs = ['tank', 'war', 'mage', 'priest'] as const;
/**
 * One row serves both tabs, for heroes to borrow as for those to lend, so `upBtn` has no label of
 * its own here.
 */
const hero = (
  <GodCastSupportHeroBox width={580} height={130}>
    <picture skin="row" {...whole} />
    <CardGrid name="card" {...place(20, 15, 100, 100)}>
      <ItemBox name="ctn" side={100} />
    </CardGrid>
    <label name="cardName" {...place(136, 16, 200, 32)} size="name" bold />
    <box name="boxJob" {...place(340, 18, 30, 30)}>
      <ViewSwitcher />
      {jobs.map((job, i) => (
        <picture name={`${i}`} skin={`job-${job}`} {...place(0, 0, 30, 30)} />
      ))}
    </box>
    <box name="hboxPlayer" {...place(136, 52, 240, 28)}>
      <label {...place(0, 0, 60, 28)} size="second" tone="soft" text="来自" />
      <label name="labPlayer" {...place(50, 0, 190, 28)} size="second" />
    </box>
    <label {...place(136, 86, 60, 28)} size="second" tone="soft" text="战力" />
    <label name="labCp" {...place(186, 84, 160, 30)} bold tone="notice" />
    <Button name="upBtn" kind="neutral" small {...place(410, 30, 150, 72)} />
  </GodCastSupportHeroBox>
);

/** The panel shows one view for each mode and tab: "0_1" is the pillar's heroes to lend. */
const views = [
  ['0_0', '今日还可借', '每借来一位，主人得'],
  ['0_1', '今日还可派', '每派出一位，你得'],
  ['1_0', '今日还可借', '每借来一位，主人得'],
  ['1_1', '今日还可派', '每派出一位，你得'],
] as const;

/** Heroes that guild mates lend each other. */
export default (
  <PlacedDialog width={700} height={1040} title="同门支援">
    <SubTabs var="tabSupport" {...place(216, 84, 270, 72)} items={['借英雄', '派英雄']} />
    <box var="boxSupNum" {...place(60, 166, 580, 30)}>
      <ViewSwitcher />
      {views.map(([name, left]) => (
        <hBox name={name} centerX={0} y={0} height={30} space={8}>
          <label height={30} tone="soft" text={left} />
          <label name="labAwdNum" height={30} bold tone="notice" text="0" />
          <label height={30} tone="soft" text="/" />
          <label name="labAwdTotal" height={30} tone="soft" text="0" />
        </hBox>
      ))}
    </box>
    <box var="boxAwd" {...place(60, 200, 580, 28)}>
      <ViewSwitcher />
      {views.map(([name, , gives]) => (
        <hBox name={name} centerX={0} y={0} height={28} space={8}>
          <label height={28} size="second" tone="soft" text={gives} />
          <label name="labAwd" height={28} size="second" />
        </hBox>
      ))}
    </box>
    <FullList
      empty="同门还没有派出英雄"
      emptyVar="empty"
      ink="tea"
      var="listHero"
      x={60}
      top={244}
      bottom={60}
      width={580}
      cell={hero}
      gapY={10}
    />
  </PlacedDialog>
);
