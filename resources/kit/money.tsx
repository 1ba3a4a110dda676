import { CoinIcon, CostHtml, EditorImg, PriceComp, PriceLabel as PriceLabelControl, ViewSwitcher } from '#classes';
import type { Common, LabelProps, Place } from './controls';
import type { SceneElement } from './element';
import { Row } from './layout';
import { tones } from './style';

type Words = Pick<LabelProps, 'size' | 'color' | 'tone' | 'text'>;

/** The looks that channels can give a price; its widget shows the one of the running channel. */
export const PriceStyles = ({ of, ...place }: Place & { of: (style: string) => SceneElement }): SceneElement => (
  <box name="switchBox" {...place}>
    <ViewSwitcher />
    {['tt', 'tong'].map(of)}
  </box>
);

/** A price, with room for the channel's picture of money in it. */
export const PriceText = ({ name, centerX, centerY, ...words }: Words & Place & { name: string }): SceneElement => (
  <Row live name={name} centerX={centerX} centerY={centerY}>
    <PriceComp priceLabel={words.text} />
    <label name="price" bold {...words} />
    <EditorImg name="icon" visible={false} width={32} height={32} />
    <label name="price2" visible={false} bold {...words} text="" />
  </Row>
);

/** What something costs in money, without a button. */
export const PriceLabel = ({ size, color, tone, text, ...props }: Common & Words): SceneElement => (
  <PriceLabelControl {...props}>
    <PriceStyles of={(name) => <PriceText name={name} size={size} color={color} tone={tone} text={text} />} />
  </PriceLabelControl>
);

interface CostProps extends Common {
  /** Room for a second cost. */
  two?: boolean;
  /** Shows the item with its frame. */
  framed?: boolean;
  /** Says what it is: dialogs ask about it, and a material is known by its picture to few. */
  named?: boolean;
}

/** What something costs of items or game money: "held/needed" beside its icon. The client gives it the cost. */
export function Cost({ two, framed, named, ...props }: CostProps): SceneElement {
  const icon = { y: 2, width: 36, height: 36, anchorX: 0.5, anchorY: 0.5 };
  return (
    <CostHtml height={40} _isNeedQuality={framed} _isNamed={named} _color2={tones.ink.lack} {...props}>
      <picture name="costBg" skin="pill" x={0} y={0} width={140} height={40} />
      {framed && <box name="ctn" x={0} y={0} width={40} height={40} />}
      <EditorImg name="icon" x={4} {...icon}>
        <CoinIcon />
      </EditorImg>
      <richText name="html" ground="ink" x={46} y={5} height={30} />
      {two && (
        <EditorImg name="icon1" x={160} {...icon}>
          <CoinIcon />
        </EditorImg>
      )}
      {two && <richText name="html1" ground="ink" x={202} y={5} height={30} />}
      <box name="btnTip" x={0} y={0} width={140} height={40} mouseEnabled />
    </CostHtml>
  );
}
