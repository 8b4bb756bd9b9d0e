/*
 * Holds the three catalogues to one another, with English as the model. Each tree is flattened to
 * pairs of key and text, and the expected keys are the English ones plus the plural forms that the
 * language needs. The last test goes through the real translator to see that the right form is
 * picked for a count.
 */
import { describe, expect, test } from 'vitest'
import { translation as en } from './en/translation'
import { loadTranslator } from './i18n'
import { translation as ru } from './ru/translation'
import { translation as uk } from './uk/translation'

/**
 * Walks the tree depth first and joins the names with dots, so `{ a: { b: 'x' } }` gives `['a.b',
 * 'x']`. The order of the source is kept, which the key test relies on.
 */
function flatten(tree: object, prefix = ''): [key: string, text: string][] {
  return Object.entries(tree).flatMap(([name, value]) =>
    typeof value === 'string' ? [[prefix + name, value]] : flatten(value, `${prefix}${name}.`),
  )
}

/**
 * Sorted and without repeats, so a translation may reorder or repeat them: '{{b}} {{a}} {{b}}'
 * gives '{{a}},{{b}}'. A text without any gives an empty string, since `match` returns null and a
 * set takes that as empty.
 */
const placeholdersOf = (text: string) => [...new Set(text.match(/{{.*?}}/g))].toSorted().join()

const english = new Map(flatten(en))

// A family keeps its singular under `_one` or under the base key; a lone `_other` is just a name.
const pluralFamilies = [...english.keys()]
  .filter((key) => key.endsWith('_other'))
  .map((key) => key.slice(0, -'_other'.length))
  .filter((base) => english.has(`${base}_one`) || english.has(base))

describe.each([
  ['en', en],
  ['uk', uk],
  ['ru', ru],
])('the %s catalogue', (language, catalogue) => {
  const texts = flatten(catalogue)
  // Ukrainian and Russian add `few` and `many` here; English adds nothing.
  const extraForms = new Intl.PluralRules(language)
    .resolvedOptions()
    .pluralCategories.filter((form) => form !== 'one' && form !== 'other')

  // Pairs each key with the English text to compare against. A map keeps the order of insertion,
  // so its keys also give the expected order.
  const expected = new Map(
    [...english].flatMap(([key, text]) => {
      const base = key.replace(/_other$/, '')
      // Only an `_other` key changes when the ending is cut, so other keys get no extra forms.
      const extra = base !== key && pluralFamilies.includes(base) ? extraForms : []
      // The extra forms stand right before `_other` and borrow its text, so `n_other` in Russian
      // expects `n_few`, `n_many`, `n_other`, all with the placeholders of the English `n_other`.
      return [...extra.map((form): [string, string] => [`${base}_${form}`, text]), [key, text]]
    }),
  )

  test('has the English keys in their order with the plural forms of its language, and no others', () => {
    expect(texts.map(([key]) => key)).toEqual([...expected.keys()])
  })

  test('uses the placeholders of the English text', () => {
    // Filtering down to the offenders makes a failure list the keys and texts at fault.
    expect(texts.filter(([key, text]) => placeholdersOf(text) !== placeholdersOf(expected.get(key) ?? ''))).toEqual([])
  })

  test('has no empty or padded text', () => {
    expect(texts.filter(([, text]) => text === '' || text !== text.trim())).toEqual([])
  })
})

// 21 tells the rules apart: it takes the singular form in Ukrainian and Russian but the plural in
// English, while 2 and 5 differ in the first two alone.
test.each([
  ['en', 'services.admin.months', ['1 month', '2 months', '5 months', '21 months']],
  ['uk', 'services.admin.months', ['1 місяць', '2 місяці', '5 місяців', '21 місяць']],
  ['ru', 'services.admin.months', ['1 месяц', '2 месяца', '5 месяцев', '21 месяц']],
  ['en', 'guides.detail.comments_count', ['1 comment', '2 comments', '5 comments', '21 comments']],
  ['uk', 'common.validation.min_length', ['1 символ', '2 символи', '5 символів', '21 символ']],
  ['ru', 'event_detail.extract_activity.save_n', ['1 группу', '2 группы', '5 групп', '21 группу']],
  ['ru', 'division.parties_count', ['группа', 'группы', 'групп', 'группа']],
  // Its singular stands under the base key.
  ['ru', 'common.file_uploader.max_files_error', ['1 файл', '2 файла', '5 файлов', '21 файл']],
] as const)('%s counts 1, 2, 5 and 21 in %s', async (language, key, phrases) => {
  const t = await loadTranslator(language)
  const texts = [1, 2, 5, 21].map((count) => t(key, { count }))
  // The phrase must stand between spaces or the ends of the text; otherwise '1 month' would also
  // be found in '21 months'.
  expect(texts).toEqual(phrases.map((phrase) => expect.stringMatching(`(^| )${phrase}( |$)`)))
})
