/** A one-page PDF of plain lines, the first of them large. */
export function writePdf(lines: string[]): Buffer {
  // Brackets delimit a string in PDF and the backslash escapes, so these three need a backslash in
  // front.
  const escaped = lines.map((line) => line.replace(/[\\()]/g, '\\$&'));
  // Td moves on after a line is drawn, so the larger step of 34 makes room below the title.
  const text = escaped
    .map(
      (line, index) =>
        `/F1 ${index === 0 ? 20 : 11} Tf (${line}) Tj 0 -${index === 0 ? 34 : 18} Td`,
    )
    .join('\n');
  const content = `BT 60 770 Td\n${text}\nET`;
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    '<< /Type /Pages /Kids [3 0 R] /Count 1 >>',
    '<< /Type /Page /Parent 2 0 R /MediaBox [0 0 595 842] /Contents 4 0 R /Resources << /Font << /F1 5 0 R >> >> >>',
    `<< /Length ${Buffer.byteLength(content, 'latin1')} >>\nstream\n${content}\nendstream`,
    '<< /Type /Font /Subtype /Type1 /BaseFont /Helvetica /Encoding /WinAnsiEncoding >>',
  ];
  let file = '%PDF-1.4\n';
  // The cross-reference table needs the byte position of each object, taken before the object is
  // appended: the first starts at 9, right after the version line. Each entry has to be exactly 20
  // bytes long, so the space before its line break counts.
  const offsets = objects.map((object, index) => {
    const offset = Buffer.byteLength(file, 'latin1');
    file += `${index + 1} 0 obj\n${object}\nendobj\n`;
    return `${String(offset).padStart(10, '0')} 00000 n \n`;
  });
  // Positions are measured in latin1 because the file is written in it, with one byte for each
  // character.
  const start = Buffer.byteLength(file, 'latin1');
  file += `xref\n0 ${objects.length + 1}\n0000000000 65535 f \n${offsets.join('')}`;
  file += `trailer << /Size ${objects.length + 1} /Root 1 0 R >>\nstartxref\n${start}\n%%EOF\n`;
  return Buffer.from(file, 'latin1');
}
