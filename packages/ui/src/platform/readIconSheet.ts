import sheet from '../../assets/generated/icons.html';

/** The text of the file that holds every icon of the published set. */
export async function readIconSheet(): Promise<string> {
  const [{ Asset }, { File }] = await Promise.all([
    import('expo-asset'),
    import('expo-file-system'),
  ]);
  const { localUri } = await Asset.fromModule(sheet).downloadAsync();
  return new File(localUri!).text();
}
