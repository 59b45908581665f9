import { readHtml } from './readHtml';

test.each([
  ['Mudou em <b>maio</b>.', ['Mudou em *maio*.']],
  ['<p>Um</p>\n<p class="x">Dois<br/>Tr&ecirc;s &amp; &#233;</p>', ['Um', 'Dois', 'Três & é']],
  ['<ul><li>Rua A</li><li><strong>Rua B</strong></li></ul>', ['• Rua A', '• *Rua B*']],
  [
    'Antes<script>alert("<b>x</b>")</script><img src=x onerror=alert(1)><iframe src="y">z</iframe> e depois',
    ['Antes e depois'],
  ],
  ['&lt;script&gt; é só texto, 2 < 3', ['<script> é só texto, 2 < 3']],
])('only paragraphs and bold runs are drawn: %s', (html, expected) => {
  const written = readHtml(html).map((runs) => runs.map(({ text, bold }) => (bold ? `*${text}*` : text)).join(''));
  expect(written).toEqual(expected);
});
