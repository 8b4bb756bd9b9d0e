/*
 * Pins the sanitizer from three sides: markup that passes unchanged, markup that loses what is not
 * allowed, and link addresses that are completed, kept or dropped.
 */
import { expect, test } from 'vitest'
import { sanitizeHtml } from './sanitizeHtml'

test.each([
  '<p style="text-align: center"><strong>a</strong><em>b</em><u>c</u><s>d</s><br><span style="font-size: 18px">e</span></p>',
  '<blockquote><ol start="3"><li><p>a</p></li></ol></blockquote>',
  '<a href="https://example.com/?a=1" target="_blank" rel="noopener noreferrer">a</a>',
  '',
])('keeps what the field writes: %s', (html) => expect(sanitizeHtml(html)).toBe(html))

// The size of 9000px goes because the pattern takes two digits at most before the unit. In the
// last case the given rel is discarded and the hook writes its own.
test.each([
  ['<p onclick="x()">a<script>x()</script><img src="x" onerror="x()"></p>', '<p>a</p>'],
  ['<a href="javascript:x()">a</a><a href="/settings">b</a>', '<a>a</a><a>b</a>'],
  ['<p class="backdrop" style="position: fixed; text-align: right">a</p>', '<p style="text-align: right">a</p>'],
  ['<span style="font-size: 9000px">a</span>', '<span>a</span>'],
  [
    '<a href="mailto:a@b.c" rel="opener">a</a>',
    '<a href="mailto:a@b.c" target="_blank" rel="noopener noreferrer">a</a>',
  ],
])('disarms %s', (html, safe) => expect(sanitizeHtml(html)).toBe(safe))

// Null stands for a link left without href. Digits after the colon are read as a port, while
// "alert(1)" there is not, so that address stays incomplete and is dropped.
test.each([
  ['www.example.com', 'https://www.example.com'],
  [' example.org/rules?a=1', 'https://example.org/rules?a=1'],
  ['клан.рф', 'https://клан.рф'],
  ['example.org:8080/rules', 'https://example.org:8080/rules'],
  ['example.org:alert(1)', null],
  ['HTTPS://example.org', 'HTTPS://example.org'],
  ['rules.pdf', null],
  ['tel:+380441234567', null],
  ['#rules', null],
  ['example.org@example.com', null],
])('a link written as %s leads to %s', (written, address) => {
  // Read with getAttribute, because the href property would give the address as the browser
  // normalizes it, with a trailing slash or an encoded host.
  const holder = document.createElement('div')
  holder.innerHTML = sanitizeHtml(`<a href="${written}">a</a>`)
  expect(holder.firstElementChild?.getAttribute('href')).toBe(address)
})
