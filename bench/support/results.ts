/*
 * Turns timing samples into pass-or-fail rows and prints such rows as a Markdown table. `repeat`
 * collects the samples, `mostlyWithin` judges them by their 95th percentile and adds the median
 * for the reader, and `markdownTable` marks the rows that missed their target.
 */
import type { Lab } from './lab'

export interface Result {
  measure: string
  target: string
  result: string
  met: boolean
}

export type Measure = (lab: Lab) => Promise<Result[]>

/** By nearest rank, so the answer is always one of the samples. */
export function percentile(samples: number[], percent: number): number {
  // Of 20 samples the 95th percentile is the 19th smallest: 20 * 95 / 100 - 1 is index 18. An
  // empty list gives index -1, hence the check for undefined.
  const sample = samples.toSorted((a, b) => a - b)[Math.ceil((samples.length * percent) / 100) - 1]
  if (sample === undefined) throw new Error('Nothing was measured.')
  return sample
}

export const median = (samples: number[]) => percentile(samples, 50)

export const ms = (time: number) => `${time.toFixed(time < 20 ? 1 : 0)} ms`

export async function repeat<Sample>(times: number, take: (index: number) => Promise<Sample>): Promise<Sample[]> {
  const samples: Sample[] = []
  // Each run is awaited before the next starts, so that runs do not slow each other down.
  for (let index = 0; index < times; index++) samples.push(await take(index))
  return samples
}

export function mostlyWithin(limitMs: number, measure: string, samples: number[]): Result {
  const slow = percentile(samples, 95)
  return {
    measure,
    target: `95 % within ${limitMs} ms`,
    result: `${ms(slow)} (median ${ms(median(samples))})`,
    met: slow <= limitMs,
  }
}

export function markdownTable(results: Result[]): string {
  const rows = results.map(({ measure, target, result, met }) => [
    measure,
    target,
    met ? result : `${result}: **missed**`,
  ])
  return [['measure', 'target', 'result'], ['---', '---', '---'], ...rows]
    .map((cells) => `| ${cells.join(' | ')} |`)
    .join('\n')
}
