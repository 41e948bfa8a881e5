/*
 * Derives the chips from the file names at hand and marks those that the parent holds as chosen.
 * It keeps no choice of its own: a change goes up through onChange and comes back as a prop.
 */
import { ChipSelect, type ChipSelectItem, File, HeaderContainer, useThemeColor } from '@yav/ui';
import { useMemo } from 'react';
import type { MetaFile } from '../files/MetaFile';

type ExtensionFilterProps = {
  files: MetaFile[];
  chosen: ChipSelectItem[];
  onChange: (chosen: ChipSelectItem[]) => void;
};

/** One chip for each kind of file, as soon as there are two. */
export function ExtensionFilter({ files, chosen, onChange }: ExtensionFilterProps) {
  const { primaryColor } = useThemeColor();
  const extensions = useMemo(
    () => [...new Set(files.map(({ fileName }) => File.getFileExtension(fileName)))],
    [files],
  );
  // Two PDF files give one extension and no chips; a PNG beside them gives two. The hooks stand
  // above this return, since their order must not change between renders.
  if (extensions.length < 2) return null;

  return (
    <HeaderContainer
      expandableFilter={false}
      chipComponent={
        <ChipSelect
          mode="multi"
          isRefresh
          selectionItems={extensions.map((extension) => ({
            key: extension,
            title: extension.toUpperCase(),
            color: primaryColor,
            isActive: chosen.some(({ key }) => key === extension),
          }))}
          onChangeValue={onChange}
        />
      }
    />
  );
}
