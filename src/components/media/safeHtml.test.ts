/** @jest-environment jsdom */
import { addressIn, safeHtml } from './safeHtml';

// Browsers skip a line break inside an address, so the split `java\nscript:` has to go like the
// plain one. Of the form only the tag itself is dropped; the field in it stays.
test.each([
  ['<p>a<script>alert(1)</script></p>', '<p>a</p>'],
  ['<img src="x" onerror="alert(1)">', '<img src="x">'],
  ['<a href="javascript:alert(1)">a</a>', '<a>a</a>'],
  ['<a href=" java\nscript:alert(1)">a</a>', '<a>a</a>'],
  ['<iframe src="https://a"></iframe><b>b</b>', '<b>b</b>'],
  ['<svg onload="alert(1)"></svg>', '<svg></svg>'],
  ['<form action="https://a"><input name="b"></form>', '<input name="b">'],
  [
    '<p data-pm-slice="1 1 [&quot;box&quot;,{&quot;looks&quot;:{&quot;onclick&quot;:&quot;a()&quot;}}]">a</p>',
    '<p>a</p>',
  ],
])('%s loses what could act', (html, safe) => expect(safeHtml(html)).toBe(safe));

// The style comes first on purpose: without FORCE_BODY the parser would move it into the head, and
// it would be missing from the result.
test('ordinary content stays as it was written', () => {
  const html =
    '<style>p { color: red }</style><h2 style="text-align: center">\'关于\' \\ "我们"</h2>\n' +
    '<table><tbody><tr><td>1</td></tr></tbody></table><img src="https://a/b.png"><a href="https://a/?b=1">c</a>';
  expect(safeHtml(html)).toBe(html);
});

// The first two cases tap an element inside the link, so the address has to come from further
// along the path.
test.each([
  ['a link', '<a href="https://a/"><b>x</b></a>', 'b'],
  ['a link in a drawing', '<svg><a xlink:href="https://a/"><text>x</text></a></svg>', 'text'],
  ['a part of a picture', '<map name="m"><area href="https://a/"></map>', 'area'],
])('%s is known as one', (_case, html, tapped) => {
  document.body.innerHTML = safeHtml(html);
  let address: string | undefined;
  // Read inside the handler, since an event's path is empty once its dispatch is over.
  document.body.onclick = (event) => {
    address = addressIn(event.composedPath());
  };
  document.querySelector(tapped)?.dispatchEvent(new MouseEvent('click', { bubbles: true }));
  expect(address).toBe('https://a/');
});
