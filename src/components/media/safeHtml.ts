import DOMPurify from 'dompurify';

/** Removes whatever could act or send; markup, styles, pictures and links stay. */
export const safeHtml = (html: string) =>
  DOMPurify.sanitize(html, {
    FORCE_BODY: true,
    FORBID_TAGS: ['form'],
    // An editor that it is pasted into would build elements of any kind from it.
    FORBID_ATTR: ['data-pm-slice'],
    ADD_ATTR: ['target'],
  });

/** Where a tap leads. Not only `<a>` does: drawings and maps of pictures hold links of their own. */
export function addressIn(tapped: EventTarget[]): string | undefined {
  const addresses = tapped.flatMap((one) =>
    one instanceof Element ? (one.getAttribute('href') ?? one.getAttribute('xlink:href') ?? []) : [],
  );
  return addresses[0];
}
