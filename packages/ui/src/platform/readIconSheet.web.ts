import sheet from '../../assets/generated/icons.html';

export async function readIconSheet(): Promise<string> {
  // In a browser the asset is its address.
  const reply = await fetch(String(sheet));
  if (!reply.ok) {
    throw new Error(`The icons could not be read: ${reply.status}.`);
  }
  return reply.text();
}
