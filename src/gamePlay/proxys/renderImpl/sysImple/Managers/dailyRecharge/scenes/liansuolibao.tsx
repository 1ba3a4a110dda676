import { AtFoot, ChainedPackCell, CoinIcon, ModelBox, SunkenPack } from '#classes';
import { Button, Caption, EventPlace, GiftItem, PriceButton, place, whole } from '#kit';

/** It sways in the water until the chain brings it up. */
const sunken = (
  <SunkenPack width={750} height={146} ground="ink">
    <box name="crate" {...place(130, 10, 340, 152)}>
      <picture skin="ui/chain/chainCrate.png" width={340} height={152} />
      <list name="listItem" {...place(22, 46, 296, 88)} columns={3} rows={1} gapX={12} cell={<GiftItem side={88} />} />
    </box>
    <picture skin="lock" {...place(345, -8, 60, 60)} />
    <Caption name="labName" {...place(486, 60, 172, 32)} size="name" />
    <Caption name="labPrice" {...place(486, 94, 172, 32)} size="name" />
  </SunkenPack>
);

/** The fox hauls packs out of the fen, one after another. */
export default (
  <EventPlace
    art="ui/chain/chainWater.webp"
    high={1130}
    sheet={1142}
    low
    floor="#101F3A"
    living={
      <box {...whole} mouseThrough>
        <picture
          var="imgWheel"
          skin="ui/chain/chainWheel.png"
          {...place(506, 286, 84, 84)}
          anchorX={0.5}
          anchorY={0.5}
        />
        <box {...place(630, 362, 1, 1)} scaleX={0.78} scaleY={0.78}>
          <ModelBox modelID="5004" flip />
        </box>
        <picture var="imgEmpty" skin="chest-open" {...place(688, 302, 60, 60)} />
      </box>
    }
    scene={
      <box {...whole} mouseThrough>
        <panel x={0} top={606} bottom={192} width={750} mouseThrough>
          <list var="listGift" x={0} top={22} bottom={0} width={750} scroll="vertical" gapY={0} cell={sunken} />
        </panel>
        <picture skin="ui/chain/chainLinks.png" {...place(355, 560, 40, 80)} />
        <picture var="imgDrips" skin="ui/chain/chainDrips.png" {...place(55, 572, 640, 60)} />
        <ChainedPackCell var="crate" {...place(40, 362, 670, 220)}>
          <picture skin="ui/chain/chainCrateNow.png" width={670} height={220} />
          <label name="labName" {...place(44, 50, 280, 48)} size="title" brush />
          <label name="labLeft" {...place(400, 62, 232, 30)} size="second" tone="soft" textAlign="right" />
          <list
            name="listItem"
            {...place(42, 102, 360, 88)}
            columns={4}
            rows={1}
            gapX={8}
            cell={<GiftItem side={84} />}
          />
          <PriceButton name="btnMoney" {...place(410, 106, 220, 80)} label="" />
          <Button name="btnCoin" kind="gold" {...place(410, 106, 220, 80)} label="">
            <picture name="icon" skin="coin-jade" x={40} y={22} width={36} height={36}>
              <CoinIcon />
            </picture>
            <picture free name="tip" skin="red-dot" right={-6} top={-6} />
          </Button>
          <label name="labSold" {...place(410, 106, 220, 80)} size="name" textAlign="center" />
        </ChainedPackCell>
        <picture
          var="imgLock"
          skin="ui/chain/chainLockOpen.png"
          {...place(345, 482, 60, 76)}
          anchorX={0.5}
          anchorY={0.5}
          visible={false}
        />
      </box>
    }
    title={<label name="labName" {...place(24, 74, 320, 60)} size="title" brush outline="dark" />}
    words={
      <label name="labWords" {...place(46, 1056, 470, 36)} size="second" ground="paper" tone="soft">
        <AtFoot />
      </label>
    }
  >
    <label var="labDesc" {...place(24, 240, 300, 28)} size="second" bold outline="dark" ground="ink" />
    <richText var="labSolved" {...place(510, 1166, 196, 36)} size="name" textAlign="right">
      <AtFoot />
    </richText>
  </EventPlace>
);
