import DOMPurify from 'dompurify';

/** Without whatever could act or send: markup, styles, pictures and links stay. */
export const safeHtml = (html: string) => DOMPurify.sanitize(html, { FORCE_BODY: true, FORBID_TAGS: ['form'] });
