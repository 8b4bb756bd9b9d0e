/*
 * Weighs a signed-in page's heap after two and after ten rounds through a tour's routes, and
 * reports the growth between them. Both weighings are of the same page, so whatever the first
 * rounds leave behind is still there at the second. Each weighing gives two figures, the whole
 * used heap and that heap less compiled code, and each figure becomes a result of its own. The lab
 * is reset after a tour, which closes its page before the next one signs in.
 */
import type { CDPSession, Page } from '@playwright/test'
import { ROUTES } from '@/utils/routes'
import { repeat, type Measure, type Result } from '../support/results'
import { goRound, TOURS } from '../support/tour'

const LIMIT = 1.1

interface HeapSnapshot {
  snapshot: { meta: { node_fields: string[]; node_types: [string[]] } }
  nodes: number[]
}

/** The engine keeps optimising what runs often, and stores the outcome on the heap. That growth is no leak. */
async function compiledCodeBytes(session: CDPSession): Promise<number> {
  // The snapshot comes in pieces through events, so the listener must be in place before the
  // request. Only the joined pieces are valid JSON.
  const chunks: string[] = []
  session.on('HeapProfiler.addHeapSnapshotChunk', ({ chunk }) => chunks.push(chunk))
  await session.send('HeapProfiler.takeHeapSnapshot')
  const { snapshot, nodes }: HeapSnapshot = JSON.parse(chunks.join(''))
  const {
    node_fields: fields,
    node_types: [types],
  } = snapshot.meta
  const [typeField, sizeField, code] = [fields.indexOf('type'), fields.indexOf('self_size'), types.indexOf('code')]

  let bytes = 0
  // All nodes lie in one flat array, each as wide as the list of field names. With 7 fields, the
  // third node starts at 14 and its size is at 14 + sizeField.
  for (let node = 0; node < nodes.length; node += fields.length) {
    if (nodes[node + typeField] === code) bytes += nodes[node + sizeField] ?? 0
  }
  return bytes
}

async function weighHeap(page: Page) {
  const session = await page.context().newCDPSession(page)
  // What one collection finalises, only the next can free.
  await repeat(3, () => session.send('HeapProfiler.collectGarbage'))
  const { usedSize } = await session.send('Runtime.getHeapUsage')
  const code = await compiledCodeBytes(session)
  await session.detach()
  return { whole: usedSize, data: usedSize - code }
}

/**
 * The limit itself still passes: 20 MB growing to 22 MB is 1.1 times and met.
 */
function growth(measure: string, before: number, after: number): Result {
  const megabytes = (bytes: number) => `${(bytes / 1e6).toFixed(1)} MB`
  return {
    measure,
    target: `at most ${LIMIT} times`,
    result: `${(after / before).toFixed(2)} times (${megabytes(after)} against ${megabytes(before)})`,
    met: after / before <= LIMIT,
  }
}

export const heap: Measure = async (lab) => {
  const results: Result[] = []
  for (const { login, paths } of TOURS) {
    const page = await lab.signIn(login, paths.at(-1) ?? ROUTES.HOME)
    await repeat(2, () => goRound(page, paths))
    const second = await weighHeap(page)
    await repeat(8, () => goRound(page, paths))
    const tenth = await weighHeap(page)
    await lab.reset()
    const measure = `heap after ten rounds through the ${login}'s ${paths.length} routes, against after the second`
    results.push(
      growth(measure, second.whole, tenth.whole),
      growth('the same, without the code that the engine has compiled', second.data, tenth.data),
    )
  }
  return results
}
