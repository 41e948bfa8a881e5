/*
 * Serves file contents over HTTP and takes uploads. A file record holds only data about the file;
 * the bytes come from memory if they were uploaded to this process, otherwise they are made on
 * request from the record's barcode, drawing or text. The download routes differ in how they come
 * to a file id and then share one path, which answers 404 when no record is found.
 */
import type { Database, StoredRecord } from '../database/Database.ts';
import { HttpFailure } from '../http/HttpFailure.ts';
import { FileReply, type Route, type ServiceCall } from '../http/routes.ts';
import { models } from '../modules/base/models.ts';
import { drawBarcode } from '../pictures/drawBarcode.ts';
import { drawPicture } from '../pictures/drawPicture.ts';
import { writePdf } from '../pictures/writePdf.ts';

/**
 * Keyed by the record object itself, not by its id: an upload is found again only while the
 * database hands out that same object, and its bytes can be freed together with it.
 */
const uploads = new WeakMap<StoredRecord, Buffer>();

const png = (content: Buffer, fileName?: string) => new FileReply('image/png', content, fileName);

export const logo = (): FileReply => png(drawPicture('logo'));

function contentOf(file: StoredRecord): Buffer {
  const uploaded = uploads.get(file);
  if (uploaded) return uploaded;
  if (file.barcode) return drawBarcode(file.barcode);
  // Last resort is a PDF, whose single line is the file name when the record has no text.
  return file.drawing
    ? drawPicture(file.drawing, file.tint)
    : writePdf(file.text ?? [file.fileName]);
}

function download(database: Database, id: number | string | null): FileReply {
  const file = database.find(models.MetaFile, id);
  if (!file) throw new HttpFailure(404, `There is no file ${id}.`);
  return new FileReply(file.fileType, contentOf(file), file.fileName);
}

function upload({ database, headers, bytes, user }: ServiceCall) {
  const fileName = headers['x-file-name'];
  const size = Number(headers['x-file-size']);
  if (!fileName) throw new HttpFailure(400, 'The header X-File-Name is missing.');
  // Some servers decode it, others don't.
  if (/%|[^\x20-\x7e]/.test(fileName)) throw new HttpFailure(400, 'X-File-Name is no plain text.');
  // Only whole files are taken, no chunks. A missing size header becomes NaN, which equals no
  // length, so it is refused here as well.
  if (headers['x-file-offset'] !== '0' || size !== bytes.length) {
    throw new HttpFailure(400, `${bytes.length} bytes came, ${size} were announced.`);
  }
  const file = database.insert(models.MetaFile, {
    fileName,
    fileType: headers['x-file-type'] ?? 'application/octet-stream',
    fileSize: size,
    createdBy: user.id,
  });
  uploads.set(file, bytes);
  return file;
}

/** The image field of a record; a person without one gets a drawn head. */
const recordImage =
  (field: string) =>
  ({ database, params }: ServiceCall) => {
    const file = database.find(params.model, params.id)?.[field];
    if (file == null && params.model === models.User) return png(drawPicture('person'));
    return download(database, file);
  };

export const fileRoutes: Route[] = [
  { method: 'POST', path: '/ws/files/upload', handle: upload },
  {
    method: 'GET',
    path: `/ws/rest/${models.MetaFile}/:id/content/download`,
    cookieOnly: true,
    handle: ({ database, params }) => download(database, params.id),
  },
  {
    method: 'GET',
    path: '/ws/rest/:model/:id/image/download',
    cookieOnly: true,
    handle: recordImage('image'),
  },
  {
    method: 'GET',
    path: '/ws/rest/:model/:id/picture/download',
    cookieOnly: true,
    handle: recordImage('picture'),
  },
  {
    method: 'GET',
    path: '/ws/dms/inline/:id',
    cookieOnly: true,
    // The id in the path is that of the DMS entry, whose metaFile leads to the file with the
    // content.
    handle: ({ database, params }) =>
      download(database, database.find(models.DMSFile, params.id)?.metaFile ?? null),
  },
  {
    method: 'GET',
    path: '/ws/dms/attachments/:model/:id',
    handle: ({ database, params }) => ({
      status: 0,
      data: database
        .all(models.DMSFile)
        .filter(
          (file) => file.relatedModel === params.model && file.relatedId === Number(params.id),
        )
        .map(({ id, version, fileName }) => ({ id, version, fileName })),
    }),
  },
];
