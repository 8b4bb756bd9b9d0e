/*
 * A lint plugin that keeps imports pointing one way. For an import or re-export, create makes the
 * linted file's path relative to the working directory and hands it with the source text to
 * findViolation, which resolves the source to a repository path and checks it against the room
 * order and the feature edges. A returned string becomes the reported message; undefined lets the
 * import pass.
 */
import path from 'node:path'

/** Highest first: a room may import its own files and the rooms after it. */
const ROOMS = [
  'src/shell',
  'src/pages',
  'src/components',
  'src/hooks',
  'src/api',
  'src/store',
  'src/utils',
  'src/locales',
  'common',
]

/** The only imports between features. For any other, move the shared piece down instead. */
const FEATURE_EDGES: Record<string, string[]> = {
  events: ['skills'],
  'drop-splitting': ['events', 'parties'],
  locations: ['events'],
  guides: ['parties'],
  bots: ['drop-splitting'],
  settings: ['bots', 'assistant', 'events', 'parties'],
  admin: ['settings', 'assistant'],
}

const isInside = (file: string, folder: string) => file === folder || file.startsWith(`${folder}/`)
const roomIndex = (file: string) => ROOMS.findIndex((room) => isInside(file, room))
const featureOf = (file: string) => /^src\/pages\/([^/]+)/.exec(file)?.[1]
const isTest = (file: string) => /\.test\.tsx?$/.test(file) || isInside(file, 'src/testing')

/**
 * Packages resolve to undefined and so go unchecked. From src/pages/skills/A.tsx, '../events/B'
 * becomes src/pages/events/B.
 */
function resolve(importer: string, source: string): string | undefined {
  if (source.startsWith('@/')) return `src/${source.slice('@/'.length)}`
  if (source.startsWith('@host/')) return `main-process/${source.slice('@host/'.length)}`
  return source.startsWith('.') ? path.posix.join(path.posix.dirname(importer), source) : undefined
}

/** Why `importer` (a path from the repository's root) may not import `source`, if it may not. */
export function findViolation(importer: string, source: string): string | undefined {
  const target = resolve(importer, source)
  if (!target || isTest(importer)) return undefined

  if (isInside(importer, 'main-process')) {
    return isInside(target, 'main-process') ? undefined : 'The desktop host imports nothing from the pages.'
  }
  const from = roomIndex(importer)
  if (from === -1) return undefined
  if (target === 'main-process/messages' || isInside(target, 'src/assets')) return undefined
  // A target in no room has index -1, below that of every room, so src/api/a.ts importing
  // sandbox/server is refused here too.
  if (roomIndex(target) < from) return `${ROOMS[from]} may not import ${target}: imports only point downwards.`

  const [feature, other] = [featureOf(importer), featureOf(target)]
  if (feature && other && feature !== other && !FEATURE_EDGES[feature]?.includes(other)) {
    return `The feature "${feature}" may not import "${other}": move the shared piece down instead.`
  }
  return undefined
}

interface ImportNode {
  source?: { value?: unknown } | null
}

interface RuleContext {
  filename: string
  cwd: string
  report: (problem: { node: ImportNode; message: string }) => void
}

function create(context: RuleContext) {
  // The folders above are written with forward slashes, so Windows separators must go before a
  // prefix can match.
  const importer = path.relative(context.cwd, context.filename).replaceAll(path.sep, '/')
  const check = (node: ImportNode) => {
    // An export without a from clause has a null source, and a computed dynamic import has no
    // string value: neither can be checked.
    const source = node.source?.value
    const message = typeof source === 'string' && findViolation(importer, source)
    if (message) context.report({ node, message })
  }
  return {
    ImportDeclaration: check,
    ImportExpression: check,
    ExportNamedDeclaration: check,
    ExportAllDeclaration: check,
  }
}

export default { meta: { name: 'tarnwick' }, rules: { 'import-directions': { create } } }
