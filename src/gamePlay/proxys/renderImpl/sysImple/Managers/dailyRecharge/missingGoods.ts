import { NetUtils } from '#game';

/** Tells the operators of something for sale that has no row among what can be paid for. */
export const missingGoods = (where: string, field: string, id: number): void =>
  NetUtils.submitErrorInfo(`${where} 错误日志:\n充值表中没有对应的数据\n[dataSource.${field}]${id}`);
