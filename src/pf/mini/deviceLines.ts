import type { MiniHost } from './MiniHost';

const SYSTEM = {
  brand: '设备品牌',
  model: '设备型号',
  pixelRatio: '设备像素比',
  version: '微信版本号',
  system: '操作系统及版本',
  platform: '客户端平台',
  SDKVersion: '客户端基础库版本',
  benchmarkLevel: '设备性能等级',
};

/** What the host knows of the device, each name and value in a line of its own. */
export function deviceLines({ getSystemInfoSync, getDeviceInfo }: MiniHost, app: string): string[] {
  const device = {
    cpuType: '[设备 CPU 型号]:',
    memorySize: '[设备内存大小，单位为 MB]:',

    abi: `[应用（${app}）二进制接口类型（仅 Android 支持]:`,
    deviceAbi: '[设备二进制接口类型（仅 Android 支持）]:',
  };
  const lines = (labels: object, values: Readonly<Record<string, unknown>> | undefined): string[] =>
    values ? Object.entries(labels).flatMap(([key, label]) => [label, `${values[key]}`]) : [];
  const system = Object.fromEntries(Object.entries(SYSTEM).map(([key, label]) => [key, `[${label}]:`]));
  return [...lines(system, getSystemInfoSync?.()), ...lines(device, getDeviceInfo?.())];
}
