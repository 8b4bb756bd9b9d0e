/*
 * Checks which elements an answer's markup turns into and which targets isAssistantLink accepts.
 * The drawing cases render to static HTML within a MemoryRouter, which router links need, and
 * compare the bare tags.
 */
import { renderToStaticMarkup } from 'react-dom/server'
import { MemoryRouter } from 'react-router'
import { expect, test } from 'vitest'
import { AssistantText } from './AssistantText'
import { isAssistantLink } from './isAssistantLink'

/** The answer's elements without their attributes. */
function outline(text: string) {
  // i1 is the only icon supplied, so {{i2}} has to come out as nothing.
  const html = renderToStaticMarkup(
    <MemoryRouter>
      <AssistantText text={text} icons={{ i1: '/one.png' }} />
    </MemoryRouter>,
  )
  // React may add preload links for images, and these go first, as a whole. Then attributes are
  // cut, and last the outer div; a table's own div stays, because only the very start and end
  // match.
  return html
    .replace(/<link[^>]*>/g, '')
    .replace(/<(\w+)[^>]*>/g, '<$1>')
    .replace(/^<div>|<\/div>$/g, '')
}

// Several cases pin down limits: seven # signs make no heading, a short table row is not filled
// up, and a link to another site leaves just its label.
test.each([
  ['## **Top** three', '<h4>Top three</h4>'],
  ['####### seven\n#word', '<p>####### seven<br>#word</p>'],
  [' *** \n- - -', '<hr><ul><li>- -</li></ul>'],
  ['one\n\ntwo', '<p>one</p><p>two</p>'],
  ['- a\n  - b\n\n- c', '<ul><li>a<ul><li>b</li></ul></li><li>c</li></ul>'],
  ['7) a\n• b', '<ol><li>a</li></ol><ul><li>b</li></ul>'],
  ['1. a\n\t- b\n  2. c', '<ol><li>a<ul><li>b</li><li>c</li></ul></li></ol>'],
  [
    '| a | b |\n|:--|--:|\n| - |',
    '<div><table><thead><tr><th>a</th><th>b</th></tr></thead><tbody><tr><td>-</td></tr></tbody></table></div>',
  ],
  ['**a** [b](/events) [c](https://c.example)', '<p><strong>a</strong> <a>b</a> c</p>'],
  ['a **** `b` `', '<p>a **** b `</p>'],
  ['**[a](/events)**', '<p><strong>[a](/events)</strong></p>'],
  ['hell_KNIGHT, cardinals', '<p><span><img>Hell Knight</span>, cardinals</p>'],
  ['[Cardinal](/events) [Cardinal](/nowhere)', '<p><a>Cardinal</a> <span><img>Cardinal</span></p>'],
  ['{{i1}}{{i2}}{{c:Hell_Knight}}{{c:constructor}}{{x}}', '<p><img><img>{{x}}</p>'],
  ['<script>', '<p>&lt;script&gt;</p>'],
])('draws %j', (text, html) => expect(outline(text)).toBe(html))

// The query edit=1 passes for a guide but not for an event, so queries are judged by route. The
// last target starts with a slash, yet a browser would take it for another host.
test.each([
  ['/events/5/divisions/2', true],
  ['/guides/3?edit=1', true],
  ['/profile-settings?tab=connections#telegram', true],
  ['/events/5?edit=1', false],
  ['/parties/abc', false],
  ['/admin/tenants', false],
  ['/sign-in', false],
  ['/km-window/1', false],
  ['//evil.example/events', false],
])('link to %s: %s', (target, isAllowed) => expect(isAssistantLink(target)).toBe(isAllowed))
