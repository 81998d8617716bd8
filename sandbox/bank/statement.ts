/** Makes a one-page PDF file of text lines, encoded as Base64. */
export function statementFile(lines: string[]): string {
  // Parentheses delimit strings in PDF, so those in a line need a backslash: "(a)" becomes
  // "\(a\)".
  const escaped = lines.map((line) => `(${line.replace(/[\\()]/g, '\\$&')}) Tj T*`);
  const text = `BT /F1 14 Tf 20 TL 60 720 Td ${escaped.join(' ')} ET`;
  // An object's number is its place here plus one. References such as `4 0 R` break if the order
  // changes.
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    '<< /Type /Pages /Kids [3 0 R] /Count 1 >>',
    '<< /Type /Page /Parent 2 0 R /MediaBox [0 0 612 792] /Contents 4 0 R /Resources << /Font << /F1 5 0 R >> >> >>',
    `<< /Length ${text.length} >>\nstream\n${text}\nendstream`,
    '<< /Type /Font /Subtype /Type1 /BaseFont /Helvetica >>',
  ];
  let file = '%PDF-1.4\n';
  const places = objects.map((object, index) => {
    // Offsets must count bytes. Characters do, because the file is written as Latin-1.
    const place = file.length;
    file += `${index + 1} 0 obj\n${object}\nendobj\n`;
    // Each entry must be exactly 20 bytes long, including the space before the line break.
    return `${String(place).padStart(10, '0')} 00000 n \n`;
  });
  const table = file.length;
  const size = objects.length + 1;
  file += `xref\n0 ${size}\n0000000000 65535 f \n${places.join('')}`;
  file += `trailer\n<< /Size ${size} /Root 1 0 R >>\nstartxref\n${table}\n%%EOF\n`;
  return Buffer.from(file, 'latin1').toString('base64');
}
