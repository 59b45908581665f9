/** A small real PDF file of one page: a title and some lines. */
export function makePdf(title: string, lines: string[]): Uint8Array {
  const written = (line: string) => `(${line.replace(/[\\()]/g, '\\$&')}) Tj`;
  const text = [
    'BT /F2 18 Tf 56 770 Td 24 TL',
    written(title),
    'T* /F1 11 Tf 18 TL T*',
    ...lines.flatMap((line) => [written(line), 'T*']),
    'ET',
  ].join('\n');
  const font = (name: string) => `<< /Type /Font /Subtype /Type1 /BaseFont /${name} /Encoding /WinAnsiEncoding >>`;
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    '<< /Type /Pages /Kids [3 0 R] /Count 1 >>',
    '<< /Type /Page /Parent 2 0 R /MediaBox [0 0 595 842] /Resources << /Font << /F1 5 0 R /F2 6 0 R >> >> /Contents 4 0 R >>',
    `<< /Length ${text.length} >>\nstream\n${text}\nendstream`,
    font('Helvetica'),
    font('Helvetica-Bold'),
  ];
  // The second line tells programs that the file holds bytes above 127, as every real one does.
  let file = '%PDF-1.4\n%âãÏÓ\n';
  const places = objects.map((object, index) => {
    const place = file.length;
    file += `${index + 1} 0 obj\n${object}\nendobj\n`;
    return place;
  });
  const table = places.map((place) => `${String(place).padStart(10, '0')} 00000 n \n`).join('');
  file += `xref\n0 ${objects.length + 1}\n0000000000 65535 f \n${table}trailer\n<< /Size ${objects.length + 1} /Root 1 0 R >>\nstartxref\n${file.length}\n%%EOF\n`;
  return Buffer.from(file, 'latin1');
}
