// Invented country, drawn as SVG from a seed: the world map, and the sandbox's location maps.

type Point = [x: number, y: number]

/**
 * What a caller decides about a map. The same plan gives the same picture, since all chance is
 * derived from `seed`, provided that `land` is itself repeatable.
 */
export interface TerrainPlan {
  width: number
  height: number
  seed: number
  /** The size of a tree, which sets the scale of every other symbol. */
  symbol: number
  /** How much land there is at a place given in fractions of the picture: above 0 is dry, near 1 is mountains. */
  land: (x: number, y: number) => number
  /** Colours from the shore up to the peaks. */
  ground: string[]
  /** In fractions of the picture; a road joins each to the nearest one before it. */
  towns: Point[]
  /**
   * The most rivers to draw; there are fewer when too few of the tried springs give a usable
   * course.
   */
  rivers: number
}

/**
 * From the deepest water to the shallowest; the first colour is the backdrop of the whole picture.
 */
const SEA = ['#0a1722', '#0c1d2b', '#0f2637', '#143246']

/**
 * A repeatable random number from 0 up to but excluding 1. `Math.imul` keeps the products within
 * 32 bits, and `>>> 0` makes the result unsigned before the division, without which half the
 * values would be negative.
 */
function hash(x: number, y: number, seed: number): number {
  let value = Math.imul(x, 374761393) + Math.imul(y, 668265263) + Math.imul(seed, 1274126177)
  value = Math.imul(value ^ (value >>> 13), 1103515245)
  return ((value ^ (value >>> 16)) >>> 0) / 2 ** 32
}

/** Smooth noise of five octaves, roughly from -0.5 to 0.5. */
function noise(x: number, y: number, seed: number): number {
  let sum = 0
  // Each octave doubles the detail and weighs less: about 1, 0.55, 0.31, 0.17 and 0.09. Adding
  // `scale` to the seed gives every octave other lattice values.
  for (let scale = 1; scale <= 16; scale *= 2) {
    const [u, v] = [x * scale, y * scale]
    const [left, top] = [Math.floor(u), Math.floor(v)]
    // Eases between lattice points, a quarter of the way giving about 0.16 of the change. The
    // slope is zero at both ends, so no creases show along the lattice.
    const mix = (a: number, b: number, part: number) => a + (b - a) * part * part * (3 - 2 * part)
    const row = (line: number) => mix(hash(left, line, seed + scale), hash(left + 1, line, seed + scale), u - left)
    sum += (mix(row(top), row(top + 1), v - top) - 0.5) / scale ** 0.85
  }
  return sum * 0.7
}

const isNear = (points: Point[], [x, y]: Point, distance: number) =>
  points.some(([px, py]) => Math.hypot(px - x, py - y) < distance)

const path = (points: Point[]) => `M${points.map(([x, y]) => `${x.toFixed(1)} ${y.toFixed(1)}`).join('L')}`

/** The outlines of all that lies above `level`, by marching squares. The grid's rim is sunk, so that all of them close. */
function contour(grid: number[][], cell: number, level: number): string {
  const at = (x: number, y: number) => grid[y]?.[x] ?? -9
  const links = new Map<string, { point: Point; next: string }>()
  // Starts one cell outside the grid, where `at` returns -9. With land of 0.5 on the edge and a
  // level of 0, the crossing falls 9 / 9.5 ≈ 0.95 of the way in, so the outline closes just
  // outside the samples.
  for (let y = -1; y < grid.length; y++) {
    for (let x = -1; x < (grid[0]?.length ?? 0); x++) {
      // The order is a walk around the cell, and the links below rely on it: after a crossing into
      // high ground, the next one leads out again.
      const sides = [
        [x, y, x + 1, y],
        [x + 1, y, x + 1, y + 1],
        [x + 1, y + 1, x, y + 1],
        [x, y + 1, x, y],
      ] as const
      const crossings = sides.flatMap(([ax, ay, bx, by]) => {
        const [a, b] = [at(ax, ay), at(bx, by)]
        if (a > level === b > level) return []
        const part = (level - a) / (b - a)
        const point: Point = [(ax + (bx - ax) * part) * cell, (ay + (by - ay) * part) * cell]
        // The sum of the two ends names a side alike from both cells that share it: (2, 3) to (3,
        // 3) is "5 6" either way round.
        return [{ key: `${ax + bx} ${ay + by}`, point, isRising: b > level }]
      })
      crossings.forEach(({ key, point, isRising }, index) => {
        const next = crossings[(index + 1) % crossings.length]
        // The neighbouring cell walks the shared side in the opposite direction, so the crossing
        // that leaves here rises there. That carries the outline on from cell to cell, and each
        // side is stored once only.
        if (isRising && next) links.set(key, { point, next: next.key })
      })
    }
  }

  let outlines = ''
  // Deleting each link as it is followed ends the ring on its return to the start, and keeps the
  // outer loop from tracing it again.
  for (const [first] of links) {
    const ring: Point[] = []
    for (let key = first, link = links.get(key); link; key = link.next, link = links.get(key)) {
      ring.push(link.point)
      links.delete(key)
    }
    // Drops specks, be they islets or ponds, of six points or fewer.
    if (ring.length > 6) outlines += `${path(ring)}Z`
  }
  return outlines
}

/**
 * Drawn around the origin with sizes near 1, so that `stamp` can scale them by `symbol`.
 */
const SYMBOLS = `
  <g id="tree"><path d="M0-1 .42-.3H.22L.55.25H-.55L-.22-.3H-.42Z" fill="#1d4a38" stroke="#0d2019" stroke-width=".09"/><path d="M0-1-.42-.3H-.22L-.55.25H0Z" fill="#326b4c"/></g>
  <g id="peak"><path d="M-1.9.5-.9-.7-.6-.55 0-1.7.7-.5 1-.6 1.9.5Z" fill="#30363b" stroke="#191e22" stroke-width=".08" stroke-linejoin="round"/><path d="M-1.9.5-.9-.7-.6-.55 0-1.7.1-.7-.2-.2.1.5Z" fill="#747b7c"/><path d="M0-1.7.36-1.08.08-1.15-.12-.9-.36-1.02Z" fill="#c3ccd0"/></g>
  <g id="town"><path d="M-1 .5V-.7h.5v.45h.2v-.8L0-1.5l.3.45v.8h.2V-.7H1V.5Z" fill="#d2bb8a" stroke="#1a1710" stroke-width=".14"/><path d="M-.16.5V.05h.32V.5Z" fill="#1a1710"/></g>`

/** The inside of an SVG of the plan's size. */
export function drawTerrain({ width, height, seed, symbol, land, ground, towns, rivers }: TerrainPlan): string {
  // The widest waves of the noise span 22 symbols, 198 units on a map whose symbol is 9.
  const span = symbol * 22
  const heightAt = (x: number, y: number) => land(x / width, y / height) + noise(x / span, y / span, seed) * 0.62
  const random = (index: number, salt: number) => hash(index, salt, seed)
  const cell = symbol * 0.45
  // One sample more than the rounded-up count, so that the grid reaches the far edge: a length of
  // 1089 in cells of 4.05 gives 270 samples, the last at 1089.45.
  const steps = (length: number) => Array.from({ length: Math.ceil(length / cell) + 1 }, (_, step) => step * cell)
  const grid = steps(height).map((y) => steps(width).map((x) => heightAt(x, y)))

  // Fills everything above `level`, not just a strip, so bands must be painted from low to high.
  // The even-odd rule leaves lower ground inside a ring open as a hole.
  const band = (level: number, attributes: string) =>
    `<path d="${contour(grid, cell, level)}" fill-rule="evenodd" ${attributes}/>`
  // The levels are about -0.25, -0.15 and -0.06, closer together towards the shore. The 3 is the
  // number of colours after the first and must follow `SEA`.
  const sea = SEA.slice(1).map((color, index) =>
    band(-0.06 * (3 - index) ** 1.3, `fill="${color}" stroke="#5d9db5" stroke-opacity=".1"`),
  )
  const relief = ground.map((color, index) =>
    band(
      (index / ground.length) * 0.85,
      index
        ? `fill="${color}" stroke="#000" stroke-opacity=".13"`
        : `fill="${color}" stroke="#8d9670" stroke-width="1.3"`,
    ),
  )

  /** Runs downhill by the broad slope; momentum carries it over small hollows. One that loops or misses the sea is dropped. */
  function river(index: number): Point[] {
    // The heading has no value until the first step sets it straight downhill.
    let [x, y, heading] = [random(index, 1) * width, random(index, 2) * height, Number.NaN]
    if (heightAt(x, y) < 0.42) return []
    const course: Point[] = []
    const reach = symbol * 3
    while (course.length < 170 && heightAt(x, y) > -0.01) {
      // Compares heights three symbols away on either side, so the result points to the lower side
      // and small bumps hardly count.
      const downhill = Math.atan2(
        heightAt(x, y - reach) - heightAt(x, y + reach),
        heightAt(x - reach, y) - heightAt(x + reach, y),
      )
      // The sine turns the shorter way round even where the angle wraps; at a right angle to the
      // slope the turn is 0.3 radians. The noise adds meanders, different for each `index`.
      heading = course.length
        ? heading + Math.sin(downhill - heading) * 0.3 + noise(x / symbol / 2, y / symbol / 2, index) * 1.1
        : downhill
      // The latest eight points are left out, because steps of 0.45 symbol always lie near the
      // ones just before.
      if (isNear(course.slice(0, -8), [x, y], symbol)) return []
      course.push([x, y])
      x += Math.cos(heading) * cell
      y += Math.sin(heading) * cell
    }
    // A course of 170 points never reached water, and one of 30 or fewer is too short to show. The
    // added last point lies below the shore, so that the river meets it.
    return course.length > 30 && course.length < 170 ? [...course, [x, y]] : []
  }

  const courses: Point[][] = []
  for (let index = 0; index < 900 && courses.length < rivers; index++) {
    const course = river(index)
    const others = courses.flat()
    if (course.length && !course.some((point) => isNear(others, point, symbol * 5))) courses.push(course)
  }
  // Three strokes over one another, for the whole course, its last two thirds and its last third,
  // 0.11, 0.19 and 0.27 of a symbol wide, make the river widen downstream.
  const water = courses.flatMap((course) =>
    [0, 1, 2].map(
      (part) =>
        `<path d="${path(course.slice((course.length * part) / 3))}" stroke-width="${symbol * (0.11 + part * 0.08)}"/>`,
    ),
  )

  const places = towns.map(([x, y]): Point => [x * width, y * height])
  const roads = places.slice(1).map(([x, y], index) => {
    // `index` counts from the second town, so the slice holds exactly the towns before this one;
    // being a copy, it can be sorted without reordering `places`.
    const [[fromX, fromY] = [x, y]] = places
      .slice(0, index + 1)
      .sort((a, b) => Math.hypot(a[0] - x, a[1] - y) - Math.hypot(b[0] - x, b[1] - y))
    return Array.from({ length: 41 }, (_, step): Point => {
      const part = step / 40
      // The sine is zero at both ends, so the road still meets its towns; `bend` shifts the points
      // between sideways, as a share of the road's length.
      const bend = noise(part * 1.6, index, seed + 3) * Math.sin(part * Math.PI) * 0.42
      return [fromX + (x - fromX) * part + (y - fromY) * bend, fromY + (y - fromY) * part - (x - fromX) * bend]
    })
  })

  // Top to bottom, so that nearer symbols overlap farther ones.
  const keptClear = [...courses.flat(), ...roads.flat()]
  const stamp = (id: string, [x, y]: Point, size: number) =>
    `<use href="#${id}" transform="translate(${x.toFixed(0)} ${y.toFixed(0)}) scale(${size.toFixed(1)})"/>`
  const symbols: string[] = []
  const peaks: Point[] = []
  // `index` gives each spot its own random numbers. Rows are 0.75 symbol apart and the shift down
  // is below 0.6, so a later row always lies lower.
  for (let top = 0, index = 0; top < height; top += symbol * 0.75) {
    for (let left = 0; left < width; left += symbol * 0.95, index++) {
      const point: Point = [left + random(index, 3) * symbol * 0.8, top + random(index, 4) * symbol * 0.6]
      const level = heightAt(...point)
      const isPeak = level > 0.62 && random(index, 5) < 0.3 && !isNear(peaks, point, symbol * 2.3)
      // A second noise gathers the trees into woods, and the random part of the threshold frays
      // their edges.
      const isTree =
        level > 0.08 &&
        level < 0.52 &&
        noise(left / span / 0.6, top / span / 0.6, seed + 40) > 0.07 + random(index, 6) * 0.1
      if (
        !(isPeak || isTree) ||
        isNear(keptClear, point, symbol * (isPeak ? 1.7 : 0.8)) ||
        isNear(places, point, symbol * 2.6)
      )
        continue
      // Recorded only after the checks for roads, rivers and towns, so that a rejected peak does
      // not keep others away.
      if (isPeak) peaks.push(point)
      symbols.push(
        isPeak
          ? stamp('peak', point, symbol * (0.1 + level + random(index, 7) * 0.35))
          : stamp('tree', point, symbol * (0.7 + random(index, 7) * 0.3)),
      )
    }
  }

  return `<defs>${SYMBOLS}</defs><rect width="${width}" height="${height}" fill="${SEA[0]}"/>${sea.join('')}${relief.join('')}
    <g fill="none" stroke-linecap="round" stroke-linejoin="round"><g stroke="#2c6482">${water.join('')}</g>
    <path d="${roads.map(path).join('')}" stroke="#c2a671" stroke-opacity=".7" stroke-width="${symbol * 0.17}" stroke-dasharray="${symbol * 0.55} ${symbol * 0.45}"/></g>
    ${symbols.join('')}${places.map((place) => stamp('town', place, symbol * 1.05)).join('')}`
}

/** A rounded rise of `strength` at its centre, for shaping `land`. */
export const mound = (
  x: number,
  y: number,
  [cx, cy, rx, ry, strength]: readonly [number, number, number, number, number],
) => strength * Math.exp(-(((x - cx) / rx) ** 2 + ((y - cy) / ry) ** 2))
