import { CoinIcon, HomeLandTipsLine } from '#classes';
import { place } from '#kit';
import { Houses } from './_houses';

/** A line with an icon in it. */
export const line = (
  <HomeLandTipsLine width={508} height={34} ground="ink">
    <richText name="html" x={0} y={3} width={500} height={30} />
    <picture name="icon" skin="coin-gold" x={0} y={0} width={32} height={32}>
      <CoinIcon />
    </picture>
    <richText name="otherHtml" x={0} y={3} width={300} height={30} />
  </HomeLandTipsLine>
);

/** The building that is meant, with a title beside it. */
export const BuildingHead = () => (
  <box name="head" height={176}>
    <picture skin="tip-head-green" {...place(2, 2, 576, 164)} />
    <Houses var="buildImgBox" x={24} y={10} width={150} height={150} />
    <label var="title" x={196} y={62} width={350} height={44} size="head" bold />
  </box>
);
