/*
 * Holds icons drawn as SVG path data in a box of 16 by 16, with the shapes that several of them
 * share kept apart. The icon lookup starts from this table, so a name given here wins over the
 * same name in the other sets. Where a stroke sets evenOdd, its inner outlines become holes
 * whichever way they run.
 */
import type { IconTable } from './IconTable';

/**
 * A head: a circle of radius 3 around (6, 4). The shoulders drawn with it start at 8.5, below its
 * lower edge at 7.
 */
const person = 'M6 1a3 3 0 1 1 0 6 3 3 0 0 1 0-6z';
/**
 * A ring around (x, y), 1.7 in radius with a hole of 0.7. The two circles run in opposite
 * directions, which leaves the hole open without evenOdd; turning one of them round would fill it.
 * For (5, 14) the ring reaches from 12.3 to 15.7, just inside the box.
 */
const wheel = (x: number, y: number) =>
  `M${x} ${y - 1.7}a1.7 1.7 0 1 0 0 3.4 1.7 1.7 0 0 0 0-3.4zm0 1a.7.7 0 1 1 0 1.4.7.7 0 0 1 0-1.4z`;

/** Icons that screens and server settings name, but that the published set doesn't draw. */
export const extraIcons: IconTable = {
  'user-tag': [
    { d: person },
    { d: 'M1 13.5c0-3 2-5 5-5h1.3v3.4L9.5 14h-8a.5.5 0 0 1-.5-.5z' },
    {
      d: 'M8.8 8.5h3c.3 0 .5.1.7.3l3 3c.4.4.4 1 0 1.4l-2.3 2.3c-.4.4-1 .4-1.4 0l-3-3a1 1 0 0 1-.3-.7V9c0-.3.1-.5.3-.5zm1.4 1a.8.8 0 1 0 0 1.6.8.8 0 0 0 0-1.6z',
      evenOdd: true,
    },
  ],
  'user-clock': [
    { d: person },
    { d: 'M1 13.5c0-3 2-5 5-5 .9 0 1.7.2 2.4.5A4.9 4.9 0 0 0 7.5 14h-6a.5.5 0 0 1-.5-.5z' },
    {
      d: 'M12.1 8.2a3.8 3.8 0 1 0 0 7.6 3.8 3.8 0 0 0 0-7.6zm-.5 1.5h1v2.1l1.4.9-.5.8-1.9-1.2z',
      evenOdd: true,
    },
  ],
  'address-book': [
    {
      d: 'M3.5 0h9A1.5 1.5 0 0 1 14 1.5v13a1.5 1.5 0 0 1-1.5 1.5h-9A1.5 1.5 0 0 1 2 14.5V13H1v-1.5h1V8.75H1v-1.5h1V4.5H1V3h1V1.5A1.5 1.5 0 0 1 3.5 0zM8 3.5a2 2 0 1 0 0 4 2 2 0 0 0 0-4zM4.5 12h7c0-2-1.4-3.5-3.5-3.5S4.5 10 4.5 12z',
      evenOdd: true,
    },
  ],
  dolly: [
    { d: 'M.5 1.5h2.7l2.7 8.3-1.4.5L2.1 3H.5z' },
    { d: 'M8 11.4l7-2.3.5 1.4-7 2.3z' },
    { d: 'M5.8 4.1l5.7-1.9 1.9 5.7-5.7 1.9z' },
    { d: wheel(6.2, 12.8) },
  ],
  'dolly-flatbed': [
    { d: 'M.5 1.5H3v9.5h12.5v1.5h-14V3h-1z' },
    { d: 'M4.5 5h5v5h-5zM10.5 2.5h4V10h-4z' },
    { d: wheel(5, 14) },
    { d: wheel(12.5, 14) },
  ],
  pallet: [
    { d: 'M2 2h5.2v5.2H2zM8.8 2H14v5.2H8.8z' },
    {
      d: 'M.5 8.5h15V10h-1v2.5h1V14H.5v-1.5h1V10h-1zM3 10v2.5h4.2V10zm5.8 0v2.5H13V10z',
      evenOdd: true,
    },
  ],
  'truck-loading': [
    { d: 'M6 1.5h9.5v10.5H6z' },
    { d: 'M.5 6h4v4h-4z' },
    { d: 'M.3 12.3l4.7-1.3v1.5L.7 13.7z' },
    { d: wheel(8.3, 13.8) },
    { d: wheel(13.2, 13.8) },
  ],
  'search-dollar': [
    {
      d: 'M6.5 1a5.5 5.5 0 1 0 3.3 9.9l3.7 3.7 1.1-1.1-3.7-3.7A5.5 5.5 0 0 0 6.5 1zm0 1.4a4.1 4.1 0 1 1 0 8.2 4.1 4.1 0 0 1 0-8.2z',
      evenOdd: true,
    },
    {
      d: 'M6 3.4h1v.7h1.3v1H5.9V6h1.6c.5 0 .8.3.8.8v1.3c0 .5-.3.8-.8.8H7v.7H6v-.7H4.7v-1h2.6V7H5.7c-.5 0-.8-.3-.8-.8V4.9c0-.5.3-.8.8-.8H6z',
    },
  ],
};
