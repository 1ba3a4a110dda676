/*
 * Sets up two colourings of one sea scene, a ship and a paper, all drawn by the painters of
 * tradeShips. Only the colours and the ship's number list are chosen here, so a change of shape
 * belongs in that module and reaches its other users too.
 */
import type { Painter } from './parts';
import { paper, sailing, sea, ship } from './tradeShips';

/**
 * The second colour of every peak in both seas; changing it shifts the day and the dawn picture
 * together.
 */
const LIGHT = '#F2EECB';

/** Ships that bring the jade home: offers that give back what they cost. */
export const fleetPictures: Readonly<Record<string, readonly [readonly [number, number], Painter]>> = {
  fleetSea: [
    [750, 1334],
    sea({
      sky: ['#0E3440', '#2B7C82', '#8FCDB8', '#FCE3AE'],
      water: ['#F6E2B0', '#7CC4B2', '#2C8586', '#125059', '#0B2F3B', '#0A1E2C'],
      peaks: [
        ['#2F7F7A', LIGHT],
        ['#5FA898', LIGHT],
        ['#256E70', LIGHT],
      ],
    }),
  ],
  fleetDawn: [
    [750, 1334],
    sea({
      sky: ['#2C1E4C', '#7A4680', '#E08E8C', '#FFE3B4'],
      water: ['#FBD8B0', '#D08E98', '#7A5088', '#43306A', '#241C48', '#120E2A'],
      peaks: [
        ['#7A4A80', LIGHT],
        ['#B07890', LIGHT],
        ['#683E78', LIGHT],
      ],
    }),
  ],
  fleetShip: sailing((w) => ship(w, [2, 4, 6, 7])),
  fleetPaper: [[120, 100], paper],
};
