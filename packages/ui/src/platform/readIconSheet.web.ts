import sheet from '../../assets/generated/icons.html';

export async function readIconSheet(): Promise<string> {
  const reply = await fetch((sheet as unknown as { uri: string }).uri);
  if (!reply.ok) {
    throw new Error(`The icons could not be read: ${reply.status}.`);
  }
  return reply.text();
}
