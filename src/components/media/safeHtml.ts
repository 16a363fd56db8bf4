import DOMPurify from 'dompurify';

/** Removes whatever could act or send; markup, styles, pictures and links stay. */
export const safeHtml = (html: string) =>
  DOMPurify.sanitize(html, {
    FORCE_BODY: true,
    FORBID_TAGS: ['form'],
    // When such HTML is pasted, the rich-text editor would build any kind of element from this attribute.
    FORBID_ATTR: ['data-pm-slice'],
    ADD_ATTR: ['target'],
  });

/** Where a tap leads. Not only `<a>` does: drawings and maps of pictures hold links of their own. */
export function addressIn(tapped: EventTarget[]): string | undefined {
  // No `flatMap`: the web view that came with Android 8 lacks it, and the link would open in place of the text.
  for (const one of tapped) {
    const address = one instanceof Element && (one.getAttribute('href') ?? one.getAttribute('xlink:href'));
    if (typeof address === 'string') return address;
  }
}
