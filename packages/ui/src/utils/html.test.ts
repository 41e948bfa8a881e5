import { JSDOM } from 'jsdom';
import { sanitizeHtml } from './html';

describe('sanitizeHtml', () => {
  it.each([
    ['<p>Call <b>Ann</b> &amp; <i>Bob</i><br>soon</p>'],
    ['<p style="text-align: center; color: #ff0000;"><u>Mind</u> the <s>gap</s></p>'],
    ['<ul><li>one</li></ul><ol start="3"><li class="x">two</li></ol>'],
    ['<a href="https://example.org/a?b=1&amp;c=2" target="_blank">site</a>'],
    ['<a href="mailto:ann@example.org">mail</a><a href="ws/dms/1#top">file</a>'],
    ['<img src="data:image/png;base64,iVBORw0KGgo=" alt="x" width="10">'],
    ['<table border="1"><tbody><tr><td colspan="2">a</td></tr></tbody></table>'],
    ['<div><input type="checkbox" checked=""> done</div>'],
  ])('keeps the formatting of %s', (html) => {
    expect(sanitizeHtml(html)).toBe(html);
  });

  it.each([
    ['<script>alert(1)</script>safe'],
    ['<SCRIPT SRC=//evil.example/x.js></SCRIPT >safe'],
    ['<scr<script>ipt>alert(1)</script>safe'],
    ['<img src=x onerror=alert(1)>safe'],
    ['<img/src="x"/onerror="alert(1)">safe'],
    ['<img src="x"onerror="alert(1)">safe'],
    [`<img title="a'b" src='x' onerror='alert(1)'>safe`],
    ['<p title="x" ONCLICK = "alert(1)">safe</p>'],
    ['<a href="javascript:alert(1)">safe</a>'],
    ['<a href=" jAvA\tscr\nipt:alert(1)">safe</a>'],
    ['<a href="&#106;avascript&#58;alert(1)">safe</a>'],
    ['<a href="&#x6A&#x61;vascript:alert(1)">safe</a>'],
    ['<a href="java&Tab;script&colon;alert(1)">safe</a>'],
    ['<a href="\u0001javascript:alert(1)">safe</a>'],
    ['<a href="data:text/html;base64,PHNjcmlwdD4=">safe</a>'],
    ['<a href="vbscript:msgbox(1)">safe</a>'],
    ['<img src="data:image/svg+xml,<svg onload=alert(1)>">safe'],
    ['<svg><a xlink:href="javascript:alert(1)"><text>x</text></a></svg>safe'],
    ['<svg onload=alert(1)//<b>unclosed'],
    ['<iframe srcdoc="<script>alert(1)</script>"></iframe>safe'],
    ['<form action="javascript:alert(1)"><button formaction="javascript:alert(1)">safe</button>'],
    ['<noscript><p title="</noscript><img src=x onerror=alert(1)>">safe'],
    ['<style><img src="</style><img src=x onerror=alert(1)//">safe'],
    ['<!--><img src=x onerror=alert(1)>-->safe'],
    ['<meta http-equiv="refresh" content="0;url=javascript:alert(1)">safe'],
    ['<p style="width: expression(alert(1))">safe</p>'],
    ['<p style="background: url(java/**/script:alert(1))">safe</p>'],
    ['<img src="x` `<script>alert(1)</script>"` `>safe'],
    ['<div title="&quot;><img src=x onerror=alert(1)>">safe</div>'],
  ])('leaves nothing that runs in %s', (html) => {
    const page = new JSDOM(`<div>${sanitizeHtml(html)}</div>`).window.document.body;
    for (const element of page.querySelectorAll('*')) {
      expect(element.tagName).not.toMatch(/^(script|iframe|svg|style|meta|form|button|object)$/i);
      for (const { name, value } of element.attributes) {
        expect(name).not.toMatch(/^on|action|srcdoc/i);
        if (name === 'href' || name === 'src') {
          expect(value.replace(/[\s\p{C}]/gu, '')).not.toMatch(
            /^(java|vb)script:|^data:(?!image\/png)/i,
          );
        }
        if (name === 'style') {
          expect(value).not.toMatch(/expression|script/i);
        }
      }
    }
  });

  it.each([
    ['<a '],
    ['<a'],
    ['<a "'],
    [`<a "'`],
    ['<!'],
    ['<!--'],
    ['<style></style'],
    ['<p style="/*'],
    ['<a   = '],
    ['&#'],
  ])('reads a long text of %j in no time', (part) => {
    const hostile = part.repeat(Math.ceil(200_000 / part.length));
    const start = performance.now();
    sanitizeHtml(hostile);
    sanitizeHtml(`${hostile}>`);
    expect(performance.now() - start).toBeLessThan(3_000);
  });

  it('shows stray signs as text', () => {
    expect(sanitizeHtml('3 < 4 and 5 > 2')).toBe('3 &lt; 4 and 5 &gt; 2');
    expect(sanitizeHtml(null)).toBe('');
  });
});
