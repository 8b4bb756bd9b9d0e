/*
 * Checks the rules that the icon components and the functions choosing between them share. The
 * first test walks the icon modules found on disk, so a new `Icon*.tsx` file is covered without an
 * edit here. The others pick single icons to pin down sizes, directions, the empty holder and what
 * the choosers answer to unknown keys. Drawing goes through `draw`, which hands back the rendered
 * `svg` for its attributes and content to be read.
 */
import { render } from '@testing-library/react'
import type { ComponentType, ReactNode } from 'react'
import { expect, test } from 'vitest'
import { IconArrow } from './IconArrow'
import { IconBoxOpen } from './IconBoxOpen'
import { IconChevron } from './IconChevron'
import { IconCrown } from './IconCrown'
import { IconDay } from './IconDay'
import { IconImage } from './IconImage'
import { IconMore } from './IconMore'
import { IconMouseClick } from './IconMouseClick'
import { IconPaste } from './IconPaste'
import { IconSpartanHelmet } from './IconSpartanHelmet'
import { IconWrapper } from './IconWrapper'
import { mediaSectionIcon } from './mediaSectionIcon'
import { roleIcon } from './roleIcon'
import { statIcon } from './statIcon'
import type { SvgIconProps } from './SvgIcon'
import { userStatusIcon } from './userStatusIcon'

/**
 * Eager loading gives the modules themselves instead of loader functions, so the loops can run
 * synchronously. The keys are relative paths such as `./IconDay.tsx`. `IconWrapper` matches the
 * first pattern and has to be excluded, because it is a holder and renders nothing when empty.
 */
const FILES = import.meta.glob<Record<string, ComponentType<SvgIconProps>>>(['./Icon*.tsx', '!./IconWrapper.tsx'], {
  eager: true,
})

const draw = (icon: ReactNode) => render(icon).container.querySelector('svg')

test("every icon is named after its file, takes the caller's attributes and keeps its own shapes", () => {
  for (const [file, exports] of Object.entries(FILES)) {
    for (const [name, Icon] of Object.entries(exports)) {
      // Comparing the pair means that a file may export nothing but the component it is named
      // after: a second runtime export would have another name and fail.
      expect([file, Icon.displayName]).toEqual([`./${name}.tsx`, name])
      const svg = draw(
        <Icon viewBox="10 10 52 52" fill="red">
          intruder
        </Icon>,
      )
      // The child text must not reach the drawing, hence the empty `textContent`, while the
      // caller's `viewBox` and `fill` must win.
      expect([svg?.getAttribute('viewBox'), svg?.getAttribute('fill'), svg?.textContent], name).toEqual([
        '10 10 52 52',
        'red',
        '',
      ])
      expect(svg?.childElementCount, name).toBeGreaterThan(0)
    }
  }
})

// `size` sets both sides for `IconCrown`, so 16 gives width and height "16", but leaves `IconDay`
// at "1em". An explicit `width` of 32 still reaches `IconDay`.
test.each([
  [{ width: '24', height: '24', fill: 'currentColor' }, IconCrown, {}],
  [{ width: '16', height: '16', viewBox: '0 0 32 32' }, IconCrown, { size: 16 }],
  [{ fill: 'none' }, IconPaste, {}],
  [{ width: '1em', height: '1em' }, IconDay, { size: 32 }],
  [{ width: '32' }, IconDay, { width: 32 }],
])('an icon is drawn with %o', (attributes, Icon, props) => {
  const svg = draw(<Icon {...props} />)
  for (const [name, value] of Object.entries(attributes)) expect(svg?.getAttribute(name)).toBe(value)
})

test("a direction replaces the caller's transform and keeps the rest of the style", () => {
  const style = { color: 'red', transform: 'scale(2)' }
  const transformOf = (icon: ReactNode) => {
    const svg = draw(icon)
    expect(svg?.style.color).toBe('red')
    return svg?.style.transform
  }
  expect(transformOf(<IconArrow style={style} />)).toBe('rotate(0deg)')
  expect(transformOf(<IconArrow style={style} direction="up" />)).toBe('rotate(270deg)')
  expect(transformOf(<IconMore style={style} direction="vertical" />)).toBe('rotate(90deg)')
  expect(transformOf(<IconChevron style={style} />)).toBe('rotate(180deg)')
  // With `cssTransform` the chevron leaves the caller's transform alone instead of writing its own
  // rotation.
  expect(transformOf(<IconChevron style={style} cssTransform />)).toBe('scale(2)')
})

test('the mouse marks the named button', () => {
  expect(draw(<IconMouseClick button="left" />)?.innerHTML).not.toBe(draw(<IconMouseClick button="right" />)?.innerHTML)
})

test('a holder without an icon leaves no gap', () => {
  expect(render(<IconWrapper />).container.innerHTML).toBe('')
})

test('choosers know their own keys only', () => {
  expect(mediaSectionIcon('BOX_OPEN').type).toBe(IconBoxOpen)
  expect(statIcon('score')?.type).toBe(IconSpartanHelmet)
  expect(roleIcon('CCL')?.type).toBe(IconCrown)
  // 'Kills' differs from a known key only by its capital, and 'constructor' would be found on a
  // plain object through its prototype.
  for (const stranger of [undefined, '', 'Kills', 'constructor']) {
    expect(mediaSectionIcon(stranger).type).toBe(IconImage)
    expect(statIcon(stranger) ?? roleIcon(stranger) ?? userStatusIcon(stranger)).toBeUndefined()
  }
})
