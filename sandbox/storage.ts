import { Hono } from 'hono';
import type { UploadSign } from '@/api/record/app/upload';
import { records } from './backend/records';
import type { Firm } from './firm';
import { sign } from './keys';
import { startMedia } from './media/startMedia';
import { picture } from './pictures/picture';
import { spreadsheet } from './spreadsheet';

const accessId = 'sandbox';
const largest = 512 * 1024 * 1024;

interface Policy {
  expiration: string;
  conditions: [['content-length-range', number, number], ['starts-with', '$key', string]];
}

/** Permission to store files in a directory, for ten minutes. */
export function uploadSign(host: string, dir: string): UploadSign {
  const document: Policy = {
    expiration: new Date(Date.now() + 600_000).toISOString(),
    conditions: [
      ['content-length-range', 0, largest],
      ['starts-with', '$key', dir],
    ],
  };
  const policy = Buffer.from(JSON.stringify(document)).toString('base64');
  return { accessId, dir, host, policy, signature: sign(policy) };
}

export const importColumns = ['姓名', '性别', '电话1', '电话2', '意向', '意向楼盘', '跟进内容'];

export const sheetFile = (name: string, rows: string[][]) =>
  new File([new Uint8Array(spreadsheet(rows))], name, {
    type: 'application/vnd.openxmlformats-officedocument.spreadsheetml.sheet',
  });

/** The empty spreadsheet that users fill in to import customers. */
const importTemplate = () => sheetFile('客户导入.xlsx', [importColumns]);

/** The stored files by name. Records tell of a file as "oss://" and its name. */
export const storedFiles = records(() => new Map([['file/客户导入.xlsx', importTemplate()]]));

/** The object storage: takes files by signed form posts, and holds the pictures and media that the start data names. */
export function storage(firm: Firm) {
  const files = storedFiles(firm);
  const routes = new Hono();

  routes.post('/', async (c) => {
    const form = await c.req.formData();
    const [policy, file, key] = ['policy', 'file', 'key'].map((field) => form.get(field));
    if (!(file instanceof File)) return c.text('InvalidArgument', 400);
    const object = String(key).replace(/\$\{filename}/, () => file.name);
    if (form.get('OSSAccessKeyId') !== accessId || form.get('signature') !== sign(String(policy)))
      return c.text('SignatureDoesNotMatch', 403);
    const { expiration, conditions }: Policy = JSON.parse(Buffer.from(String(policy), 'base64').toString());
    const [[, , most], [, , dir]] = conditions;
    if (new Date(expiration) < new Date() || !object.startsWith(dir)) return c.text('AccessDenied', 403);
    if (file.size > most) return c.text('EntityTooLarge', 400);
    files.set(object, file);
    return c.body(null, form.get('success_action_status') === '200' ? 200 : 204);
  });

  routes.get('/:object{.+}', async (c) => {
    // Addresses end in the style in which a picture is wanted; here all styles are the picture itself.
    const object = c.req.param('object').replace(/\/\w+-(morlyx|tesmora)-com$/, '');
    const file = files.get(object) ?? (await startMedia(object));
    if (!file) {
      const drawn = picture(object);
      c.header('cache-control', 'public, max-age=3600');
      return drawn ? c.body(new Uint8Array(drawn), 200, { 'content-type': 'image/webp' }) : c.text('NoSuchKey', 404);
    }
    c.header('content-type', file.type || 'application/octet-stream');
    c.header('accept-ranges', 'bytes');
    // Players ask for parts of sounds and videos.
    const [, from, to] = c.req.header('range')?.match(/^bytes=(\d+)-(\d*)$/) ?? [];
    if (!from) return c.body(await file.arrayBuffer());
    const end = Math.min(to ? Number(to) : file.size - 1, file.size - 1);
    c.header('content-range', `bytes ${from}-${end}/${file.size}`);
    return c.body(await file.slice(Number(from), end + 1).arrayBuffer(), 206);
  });
  return routes;
}
