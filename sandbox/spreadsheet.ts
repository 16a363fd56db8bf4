/*
 * Builds a small xlsx file in memory from rows of text. The XML parts point to one another, from
 * the root relationships to the workbook and from there to the sheet, so their paths and ids have
 * to agree. The parts are then packed without compression.
 */
import { crc32 } from 'node:zlib';

const namespace = 'http://schemas.openxmlformats.org';
const head = '<?xml version="1.0" encoding="UTF-8" standalone="yes"?>';
const escaped = (text: string) => text.replace(/[&<>]/g, (sign) => `&#${sign.charCodeAt(0)};`);

/** A workbook of one sheet. */
export function spreadsheet(rows: string[][]): Buffer {
  // Cells carry no place, so their order alone decides the column. An empty text still needs its
  // cell, or the later ones would move left.
  const cells = (row: string[]) => row.map((text) => `<c t="inlineStr"><is><t>${escaped(text)}</t></is></c>`).join('');
  const part = (type: string) => `application/vnd.openxmlformats-officedocument.spreadsheetml.${type}+xml`;
  // Targets are relative to the folder that holds _rels, hence "sheet.xml" for the workbook's own
  // link.
  const link = (type: string, target: string) =>
    `${head}<Relationships xmlns="${namespace}/package/2006/relationships"><Relationship Id="rId1" Type="${namespace}/officeDocument/2006/relationships/${type}" Target="${target}"/></Relationships>`;
  const main = `${namespace}/spreadsheetml/2006/main`;
  return zip({
    '[Content_Types].xml': `${head}<Types xmlns="${namespace}/package/2006/content-types"><Default Extension="rels" ContentType="application/vnd.openxmlformats-package.relationships+xml"/><Override PartName="/xl/workbook.xml" ContentType="${part('sheet.main')}"/><Override PartName="/xl/sheet.xml" ContentType="${part('worksheet')}"/></Types>`,
    '_rels/.rels': link('officeDocument', 'xl/workbook.xml'),
    'xl/_rels/workbook.xml.rels': link('worksheet', 'sheet.xml'),
    'xl/workbook.xml': `${head}<workbook xmlns="${main}" xmlns:r="${namespace}/officeDocument/2006/relationships"><sheets><sheet name="Sheet1" sheetId="1" r:id="rId1"/></sheets></workbook>`,
    'xl/sheet.xml': `${head}<worksheet xmlns="${main}"><sheetData>${rows.map((row) => `<row>${cells(row)}</row>`).join('')}</sheetData></worksheet>`,
  });
}

/** An archive whose files are kept as they are. */
function zip(files: Record<string, string>): Buffer {
  const parts: Buffer[] = [];
  const entries: Buffer[] = [];
  let offset = 0;
  for (const [path, text] of Object.entries(files)) {
    // Lengths and offsets count bytes, not characters: "姓名" takes 6.
    const [name, content] = [Buffer.from(path), Buffer.from(text)];
    // These 26 bytes stand alike in the local header and the directory entry. What stays zero
    // includes the method, meaning stored, and the length of the extra field.
    const facts = Buffer.alloc(26);
    facts.writeUInt16LE(20, 0);
    facts.writeUInt32LE(crc32(content), 10);
    facts.writeUInt32LE(content.length, 14);
    facts.writeUInt32LE(content.length, 18);
    facts.writeUInt16LE(name.length, 22);
    const start = Buffer.alloc(14);
    start.writeUInt32LE(offset, 10);
    // 6 + 26 + 14 bytes make the fixed 46 before the name.
    entries.push(Buffer.from('PK\x01\x02\x14\x00', 'latin1'), facts, start, name);
    const local = Buffer.concat([Buffer.from('PK\x03\x04', 'latin1'), facts, name, content]);
    parts.push(local);
    // A 12-byte name with 100 bytes of content adds 30 + 12 + 100 = 142. After the loop this is
    // where the directory starts.
    offset += local.length;
  }
  const directory = Buffer.concat(entries);
  const end = Buffer.alloc(22);
  end.write('PK\x05\x06', 'latin1');
  end.writeUInt16LE(Object.keys(files).length, 8);
  end.writeUInt16LE(Object.keys(files).length, 10);
  end.writeUInt32LE(directory.length, 12);
  end.writeUInt32LE(offset, 16);
  return Buffer.concat([...parts, directory, end]);
}
