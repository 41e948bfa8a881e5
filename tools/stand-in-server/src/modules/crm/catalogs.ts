/*
 * Provides the sample catalogs with their files, and stores the picture of a catalog when one is
 * saved. One row yields a catalog, a PDF file and a picture file, tied together by the place of
 * the row. keepPicture is the save hook of the catalog model and passes its content to the same
 * upload route that other files take.
 */
import type { StoredRecord } from '../../database/Database.ts';
import type { ServiceCall } from '../../http/routes.ts';
import { fileRoutes } from '../../services/files.ts';
import { moment } from '../../suite/dates.ts';
import type { Records } from '../../suite/ServerModule.ts';
import { models } from './models.ts';

type CatalogRow = [name: string, type: number, drawing: string | null, text: string[]];

const catalogRows: CatalogRow[] = [
  [
    'Bicycles of the year',
    1,
    'bicycle',
    ['City bike Flâneur, 890 €', 'Touring bike Randonneur, 1450 €'],
  ],
  ['Cargo bikes for companies', 1, 'bicycle', ['Cargo bike Porteur, 2980 €']],
  ['Parts and accessories', 2, 'drivetrain', ['Everything that turns, brakes and shines.']],
  ['Price list for shops', 3, null, ['Discounts start at ten pieces.']],
  ['Frames to order', 1, 'frame', ['Steel frames in three colours and two sizes.']],
];

/**
 * PDFs take 3301 to 3305 and pictures 3351 to 3355. Both share one table with the contacts'
 * pictures, 3101 to 3115, so the ranges must stay apart.
 */
const firstFile = 3301;
const firstPicture = 3351;

/**
 * The price list has no drawing, so its image is null, though a picture row with a null drawing
 * still exists at 3354.
 */
export const catalogs: Records = {
  [models.CatalogType]: ['Bicycles', 'Parts', 'Prices'].map((name, index) => ({
    id: index + 1,
    name,
  })),
  [models.MetaFile]: [
    ...catalogRows.map(([name, , , text], index) => ({
      id: firstFile + index,
      fileName: `${name}.pdf`,
      fileType: 'application/pdf',
      text: [name, ...text],
    })),
    ...catalogRows.map(([name, , drawing], index) => ({
      id: firstPicture + index,
      fileName: `${name}.png`,
      fileType: 'image/png',
      drawing,
      tint: index,
    })),
  ],
  [models.Catalog]: catalogRows.map(([name, catalogType, drawing], index) => ({
    id: index + 1,
    name,
    catalogType,
    pdfFile: firstFile + index,
    image: drawing && firstPicture + index,
    description: index === 3 ? 'Valid until the end of the season.' : null,
    createdOn: moment(-40 + index),
  })),
};

const upload = fileRoutes.find(({ path }) => path === '/ws/files/upload');

/** The picture comes inside the record, as base64 text; it is kept as a file like any other. */
export function keepPicture(call: ServiceCall, catalog: StoredRecord): void {
  // Text means a new picture. Other values, such as a reference to a stored file or null, are left
  // as they are.
  const sent = call.body.data?.image;
  if (typeof sent !== 'string' || sent === '') return;
  // The data prefix is optional: bare base64 counts as image/png. The s flag lets the content run
  // over line breaks.
  const [, type = 'image/png', content] = /^(?:data:([\w/+.-]+);base64,)?(.*)$/s.exec(sent) ?? [];
  const bytes = Buffer.from(content ?? '', 'base64');
  // Announces the content as a single piece: it starts at 0 and its size is the whole length.
  const headers = {
    'x-file-name': 'catalog',
    'x-file-type': type,
    'x-file-size': String(bytes.length),
    'x-file-offset': '0',
  };
  const file = upload?.handle({ ...call, headers, bytes }) as StoredRecord | undefined;
  // Replaces the text by the id of the stored file, or by null if the upload gives none.
  catalog.image = file?.id ?? null;
}
