import { EditorImg, GrowthGiftItemCell, GrowthTierCell, TabNav, ViewSwitcher } from '#classes';
import { Button, Page, RedDot, whole } from '#kit';
import { tones } from '#kit/style';
import { StarGift, TierGift } from '#scenes/_starGift';

const colours = `${tones.paper.soft},${tones.paper.soft},${tones.ink.normal}`;

const state = (name: string, label: string, kind: 'gold' | 'neutral') => (
  <Button name={name} kind={kind} x={0} y={0} width={220} label={label} />
);

export default (
  <Page gap={14}>
    <box height={250} ground="ink">
      <picture skin="card-dark" {...whole} />
      <picture skin="burst" x={400} y={0} width={250} height={250} />
      <label x={30} y={24} width={360} height={70} size="ribbon" brush tone="title" text="陪他长大" />
      <box var="boxCus" {...whole} mouseThrough>
        <label
          x={32}
          y={100}
          width={360}
          height={30}
          size="second"
          tone="soft"
          text="选一位英雄，他每添一颗星，都有礼。"
        />
        <box var="btnLockBox" x={30} y={146} width={220} height={80}>
          <ViewSwitcher />
          {state('noSelect', '选择英雄', 'gold')}
          {state('selectNoLock', '锁定英雄', 'gold')}
          {state('selectLock', '已锁定', 'neutral')}
        </box>
        <label var="labCusCD" x={266} y={170} width={140} height={30} size="second" tone="notice" />
        <picture
          var="imgSelectedHero"
          skin="ui/contest/unknownRival.webp"
          x={412}
          y={12}
          width={226}
          height={237}
          mouseEnabled
        />
        <picture var="imgTipSelectCus" skin="btn-plus" x={483} y={120} width={84} height={84} mouseThrough />
        <box var="boxSelectedCus" x={420} y={0} width={230} height={250} mouseThrough>
          <EditorImg var="imgHero" x={30} y={4} width={175} height={245} />
          <label var="labHero" x={-60} y={206} width={120} height={34} size="name" bold outline="dark" />
        </box>
      </box>
      <label
        var="boxPacks"
        x={32}
        y={100}
        width={360}
        height={60}
        size="second"
        tone="soft"
        wrap
        text="这几位英雄自己备了礼，见面就送。"
      />
    </box>
    <TabNav var="tabDingZhiChengZhang" height={72} selectedIndex={0}>
      {['灵品', '仙品', '圣品', '同行'].map((label, i) => (
        <button
          name={`item${i}`}
          skin="subtab"
          x={170 * i}
          width={162}
          height={72}
          label={label}
          labelSize="body"
          labelColors={colours}
        >
          <RedDot name="tip" />
        </button>
      ))}
    </TabNav>
    <box grow>
      <list var="listCusGoods" {...whole} scroll="vertical" gapY={12} cell={<TierGift as={GrowthTierCell} />} />
      <list var="listOpt" {...whole} scroll="vertical" gapY={12} cell={<StarGift as={GrowthGiftItemCell} />} />
    </box>
  </Page>
);
