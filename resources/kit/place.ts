/** As large as what it lies in. */
export const whole = { left: 0, right: 0, top: 0, bottom: 0 };

export const place = (x: number, y: number, width: number, height: number) => ({ x, y, width, height });
