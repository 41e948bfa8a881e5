const iconExtensions: Record<string, string[]> = {
  'file-earmark-pdf-fill': ['pdf'],
  'file-earmark-image-fill': ['jpeg', 'jpg', 'svg', 'png'],
  'filetype-csv': ['csv'],
  'file-earmark-zip-fill': ['zip'],
  'file-earmark-word-fill': ['docx', 'doc', 'odt', 'txt'],
  'file-earmark-ppt-fill': ['potx', 'pptx', 'ppt', 'odp'],
  'file-earmark-spreadsheet-fill': ['ods', 'xls', 'xlsx', 'xltm'],
  'file-earmark-music-fill': ['mp4', 'mp3'],
};

function getFileExtension<T extends string | null | undefined>(fileName: T): T {
  return fileName == null ? fileName : (fileName.slice(fileName.lastIndexOf('.') + 1) as T);
}

function getFileIcon(fileName?: string | null): string {
  const extension = getFileExtension(fileName);
  const match = Object.entries(iconExtensions).find(
    ([, extensions]) => extension != null && extensions.includes(extension),
  );
  return match?.[0] ?? 'file-earmark-fill';
}

export const File = { getFileExtension, getFileIcon };
