import type { Model, Row } from '../../suite/ServerModule.ts';

const clients = [1, 2, 3, 4, 5, 6, 7];
const firstFile = 7021;

export const clientPictures: Row[] = clients.map((client, index) => ({
  id: firstFile + index,
  fileName: `Client ${client}.png`,
  fileType: 'image/png',
  drawing: ['bicycle', 'wheel', 'workshop'][index % 3],
  tint: client,
}));

/** Technicians know a client by its picture. */
export const picturedClient: Model = {
  extend: ({ id, picture }) => {
    const index = clients.indexOf(id as number);
    return index < 0 ? undefined : { picture: picture ?? clientPictures[index].id };
  },
};
