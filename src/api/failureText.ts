/** How every backend failure reads: code, colon, message. */
export const failureText = (body: { code?: unknown; message?: unknown }) =>
  `${body.code ?? '未知'}:${body.message || '未知'}`;
