import assert from 'node:assert/strict';
import { readFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import { StandInControl, startStandInServer } from '@yav/stand-in-server';
import { Phone } from './Phone.ts';

const EXPORTED = new URL('../../app/dist/android/', import.meta.url);

/** The app as it is exported for Android. */
function findBundle(): string {
  const { fileMetadata } = JSON.parse(readFileSync(new URL('metadata.json', EXPORTED), 'utf8'));
  return fileURLToPath(new URL(fileMetadata.android.bundle, EXPORTED));
}

/** A phone on which the app has logged in to a server of its own. */
export async function openPhone() {
  const server = await startStandInServer({ port: 0, quiet: true });
  const phone = new Phone(findBundle());
  await phone.type('Session name', 'Atelier');
  await phone.type('Url', server.url);
  await phone.type('Username', 'demo');
  await phone.type('Password', 'demo');
  await phone.press('Login');

  return {
    phone,
    control: new StandInControl(server.url),
    /** What the server would give back of a file that it keeps. */
    download: async (fileId: number) => {
      const url = `${server.url}/ws/rest/com.zolvec.meta.db.MetaFile/${fileId}/content/download`;
      return (await phone.network.send({ method: 'GET', url, hasCookies: true })).body;
    },
    close: async () => {
      phone.close();
      await server.close();
      assert.deepEqual(phone.errors, [], 'The app failed.');
    },
  };
}
