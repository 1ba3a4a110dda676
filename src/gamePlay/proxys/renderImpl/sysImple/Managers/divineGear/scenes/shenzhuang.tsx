/*
 * Lays out the sheet of worn divine gear, with four seats and a column of three round buttons down
 * either side.
 */
import { Button, WornSheet } from '#kit';

/**
 * Tops of 96, 184 and 272 leave 16 between buttons 72 high.
 */
const round = {
  skin: 'btn-round',
  width: 72,
  height: 72,
  labelSize: 'note',
  labelTone: 'gilt',
  ground: 'ink',
} as const;

/** A second set of four, forged for the gods. */
export default (
  <WornSheet seats={4}>
    <Button var="btnMaster" label="大师" left={130} top={96} {...round} />
    <Button var="btnSkill" label="技能" left={130} top={184} {...round} />
    <Button var="btnAttr" label="属性" left={130} top={272} {...round} />
    <Button var="btnMelt" label="分解" right={130} top={96} {...round} />
    <Button var="btnRoutte" label="护商" right={130} top={184} {...round} />
    <Button var="btnShop" label="商铺" right={130} top={272} {...round} />
  </WornSheet>
);
