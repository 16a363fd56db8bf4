/*
 * Turns a workbook's bytes into rows of strings. Each needed part is found in the archive by its
 * path, parsed from XML and flattened to text. Shared strings are read before the sheet's cells,
 * which refer to them by index.
 */
import { inflateRawSync } from 'node:zlib';
import { XMLParser } from 'fast-xml-parser';

interface Text {
  /**
   * An object when the element has attributes, such as one that preserves spaces.
   */
  t?: string | { '#text'?: string };
  /** The parts of a text that is formatted in several ways. */
  r?: Text[];
}

interface Cell {
  '@r'?: string;
  '@t'?: string;
  v?: string;
  is?: Text;
}

const parser = new XMLParser({
  attributeNamePrefix: '@',
  ignoreAttributes: false,
  parseTagValue: false,
  trimValues: false,
  htmlEntities: true,
  // Without this, an element that occurs once would be parsed as a single value, and map would
  // fail on it.
  isArray: (name) => ['row', 'c', 'si', 'r'].includes(name),
});

const textOf = ({ t = '', r = [] }: Text = {}): string =>
  (typeof t === 'string' ? t : (t['#text'] ?? '')) + r.map(textOf).join('');

/** The texts in the first sheet of a workbook, row by row. */
export function sheetRows(workbook: Buffer): string[][] {
  const read = (path: RegExp) => {
    const content = unzip(workbook, path);
    return content && parser.parse(content);
  };
  const shared = ((read(/^xl\/sharedStrings\.xml$/)?.sst?.si ?? []) as Text[]).map(textOf);
  // Fits both xl/worksheets/sheet1.xml and the xl/sheet.xml that spreadsheet writes.
  const sheet = read(/^xl\/(worksheets\/)?sheet1?\.xml$/)?.worksheet;
  if (!sheet) throw new Error('no sheet');
  return ((sheet.sheetData?.row ?? []) as { c?: Cell[] }[]).map(({ c = [] }) => {
    const texts: string[] = [];
    for (const cell of c) {
      const text = cell['@t'] === 's' ? shared[Number(cell.v)] : (cell.v ?? textOf(cell.is));
      // A cell without a place follows the last one filled.
      texts[columnOf(cell['@r']) ?? texts.length] = text ?? '';
    }
    // Array.from also visits the holes left by skipped columns, which map would pass over.
    return Array.from(texts, (text) => text ?? '');
  });
}

/** Empty cells are left out: "C2" stands in the third column whatever is before it. */
function columnOf(place?: string): number | undefined {
  const letters = place?.match(/^[A-Z]+/)?.[0];
  // Counts in base 26 with A as 1: "AB12" gives 1 * 26 + 2 = 28, so index 27.
  return letters ? [...letters].reduce((sum, letter) => sum * 26 + letter.charCodeAt(0) - 64, 0) - 1 : undefined;
}

/** The first file of an archive whose path fits. */
function unzip(archive: Buffer, path: RegExp): string | undefined {
  let at = archive.readUInt32LE(archive.lastIndexOf('PK\x05\x06', undefined, 'latin1') + 16);
  while (archive.toString('latin1', at, at + 4) === 'PK\x01\x02') {
    const name = archive.readUInt16LE(at + 28);
    if (path.test(archive.toString('utf8', at + 46, at + 46 + name))) {
      const local = archive.readUInt32LE(at + 42);
      // The name and extra field are measured again here, as their lengths may differ from those
      // in the directory.
      const start = local + 30 + archive.readUInt16LE(local + 26) + archive.readUInt16LE(local + 28);
      const content = archive.subarray(start, start + archive.readUInt32LE(at + 20));
      return (archive.readUInt16LE(at + 10) ? inflateRawSync(content) : content).toString();
    }
    at += 46 + name + archive.readUInt16LE(at + 30) + archive.readUInt16LE(at + 32);
  }
}
