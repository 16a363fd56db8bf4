import axios from 'axios';
import { Platform } from 'react-native';
import { files } from '@/platform/files';
import type { PickedFile } from '@/platform/files/types';
import { secondTry } from '@/platform/secondTry';
import type { UploadSign, UploadSignParams } from './record/app/upload';
import { progressOf, request } from './request';
import { Toast } from './toast';
import { randomText } from './value/randomText';

interface Upload {
  file: PickedFile;
  params?: UploadSignParams;
  /** Nobody waits for it: it may go on while the app is away, the screen may turn off, and its caller tries again. */
  unattended?: boolean;
  progress?(percent: number, loaded: number, total: number): void;
  /** The address under which the file is stored. */
  success?(url: string): void;
  /** The backend's refusal, which a toast has already shown, or the transport's error. */
  fail?(error: unknown): void;
}

/** Sends a file straight to the object storage, under a policy that the backend issues for it. */
export function uploadFile({ params, success, fail, ...upload }: Upload) {
  let isTold = false;
  request({
    fetchName: 'getUploadSign',
    params,
    isRead: true,
    success: (sign) => {
      // A directory of its own: files of one name never replace each other.
      const dir = `${sign.dir}${sign.dir && !sign.dir.endsWith('/') ? '/' : ''}${randomText(16)}/`;
      const object = `${dir}${plainName(upload.file.name)}`;
      post(sign, object, upload).then(() => success?.(urlOf(sign.host, object)), fail);
    },
    fail: (body) => {
      isTold = true;
      // Only the backend's own words mean something to the user.
      if (body.code === undefined) return fail?.(new Error(body.message));
      Toast.show(body.message);
      fail?.(body);
    },
    final(ok) {
      // The sign-in has expired, of which `request` tells nobody but the user. Callers may hold others up until they hear.
      if (!ok && !isTold) fail?.({});
    },
  });
}

/**
 * A connection that breaks off may never say so: after a minute without any progress the upload has failed. It is looked
 * at several times, since a phone that was asleep finds one timer overdue, however long that was.
 */
const lookedAtEvery = 10_000;
const mostQuietLooks = 6;

const wasAnswered = (error: unknown) => error instanceof Error && 'response' in error && Boolean(error.response);

async function post(
  sign: UploadSign,
  object: string,
  { file, progress, unattended }: Pick<Upload, 'file' | 'progress' | 'unattended'>,
) {
  const fields = {
    name: file.name,
    // Named in full: the storage can't take the name from the file part, where phones send it encoded.
    key: object,
    policy: sign.policy,
    OSSAccessKeyId: sign.accessId,
    success_action_status: '200',
    signature: sign.signature,
  };
  const stall = new AbortController();
  const { signal } = stall;
  let quietLooks = 0;
  const onProgress = (sent: { loaded: number; total?: number }) => {
    quietLooks = 0;
    if (sent.loaded <= (sent.total ?? 0)) progress?.(...progressOf(sent));
  };
  const send = async () => {
    quietLooks = 0;
    const timer = setInterval(() => {
      quietLooks += 1;
      if (quietLooks === mostQuietLooks) stall.abort();
    }, lookedAtEvery);
    try {
      if (files.send) return await files.send(sign.host, fields, file, { onProgress, signal, unattended });
      await axios.post(sign.host, formOf(fields, file), {
        headers: { 'Content-Type': 'multipart/form-data' },
        signal,
        onUploadProgress: onProgress,
      });
    } finally {
      clearInterval(timer);
    }
  };
  // Phones lose uploads to calls, to other apps and with their Wi-Fi.
  const isOver = (error: unknown) => unattended || signal.aborted || wasAnswered(error) || Platform.OS === 'web';
  await secondTry(send, isOver);
}

function formOf(fields: Record<string, string>, file: PickedFile) {
  const form = new FormData();
  for (const [name, value] of Object.entries(fields)) form.append(name, value);
  appendFile(form, file);
  return form;
}

/** On phones a record stands in for the blob, and React Native reads the file itself. */
export function appendFile(form: FormData, { file, name, uri, type }: PickedFile) {
  if (file) form.append('file', file, name);
  else form.append('file', { name, uri, type } as unknown as Blob);
}

/** The name without folders, and never "..", which would be resolved in the address and lead to another object. */
const plainName = (name: string) => name.split(/[\\/]/).at(-1)?.replace(/^\.+$/, '') || 'file';

const urlOf = (host: string, object: string) => `${host}/${object.split('/').map(encodeURIComponent).join('/')}`;
