/*
 * Builds the page that the sign-in page is compared with. It reads the program's own source files
 * from the entry chunk, finds what they import from libraries, and writes a script that imports
 * the same names and draws one password field. Both the script and its page exist only in memory;
 * the built result goes into the folder that the sandbox serves.
 */
import { readFile } from 'node:fs/promises'
import path from 'node:path'
import { build, type Plugin } from 'vite'
import type { Lab } from './lab'

/**
 * Matches clauses that run over several lines. Type imports, relative paths and the listed
 * prefixes are passed over, and so are imports without a clause, such as those of a stylesheet.
 */
const LIBRARY_IMPORT = /^import (?!type )([^']+) from '((?!\.|@\/|@host\/|@tarnwick\/)[^']+)'/gm

/** "a, { b as c, type D }" gives "default" and "b". */
function importedNames(clause: string): string[] {
  // A clause without braces leaves `inside` empty; the empty name that this yields is dropped at
  // the end.
  const [outside = '', inside = ''] = clause.split(/[{}]/)
  if (outside.includes('*')) return ['*']
  const named = inside.split(',').map((name) => name.trim().split(' ')[0] ?? '')
  return [outside.trim() && 'default', ...named].filter((name) => name !== '' && name !== 'type')
}

/** Takes from each library exactly what the program's entry takes: a whole library would flatter the comparison. */
async function baselineScript(entryFiles: string[]): Promise<string> {
  const ownFiles = entryFiles.filter((file) => /\.tsx?$/.test(file) && !file.includes('node_modules'))
  const sources = await Promise.all(ownFiles.map((file) => readFile(file, 'utf8')))
  const imports = [...sources.join('\n').matchAll(LIBRARY_IMPORT)].flatMap(([, clause = '', library]) =>
    importedNames(clause).map((name) => ({ name, library })),
  )
  const statements = imports.map(({ name, library }, index) => {
    const binding = name === '*' ? `* as kept${index}` : `{ ${name} as kept${index} }`
    // Putting the import on the window counts as a use, without which the bundler could drop it.
    // The index keeps the names apart when two files import the same thing.
    return `import ${binding} from '${library}'; window.kept${index} = kept${index}`
  })
  return `${statements.join('\n')}
    import { createElement } from 'react'
    import { createRoot } from 'react-dom/client'
    createRoot(document.getElementById('root')).render(createElement('input', { type: 'password' }))`
}

/** Builds a page that only loads the entry's libraries and shows one field. Gives its address. */
export async function buildBaseline({ entryFiles, webDir, sandbox }: Lab): Promise<string> {
  const files: Record<string, string> = {
    [path.resolve('baseline.html')]:
      '<!doctype html><script type="module" src="./baseline.js"></script><div id="root"></div>',
    [path.resolve('baseline.js')]: await baselineScript(entryFiles),
  }
  const inMemory: Plugin = {
    name: 'baseline',
    enforce: 'pre',
    // Any other id gives undefined, which leaves it to Vite's usual resolution.
    resolveId: (id) => (path.resolve(id) in files ? path.resolve(id) : undefined),
    load: (id) => files[id],
  }
  // The folder already holds the program's pages, so it must not be emptied.
  await build({
    configFile: false,
    logLevel: 'error',
    publicDir: false,
    plugins: [inMemory],
    build: { outDir: webDir, emptyOutDir: false, rolldownOptions: { input: 'baseline.html' } },
  })
  return `${sandbox.url}/baseline.html`
}
