/*
 * Builds the how-to guide as a tree of typed nodes, the same GuideDocument shape that GuideColumns
 * takes as content. Small helpers outside the builder know only about nodes; the ones inside it
 * close over t and turn message keys into nodes. Text therefore flows from a key through say into
 * a text node, then into a paragraph, and from there into a list item, table cell or callout. The
 * order of the final list is the order of the guide.
 */
import type { CharacterClass, GuideCalloutKind } from '@tarnwick/common'
import type { TFunction } from 'i18next'
import type { GuideDocument, GuideNode } from '@/api/records/guide'
import type { MessageKey } from '@/locales/i18n'
import { formatEnumLabel } from '@/utils/text'
import { HOW_TO_PICTURES } from './pictures'

/**
 * Cuts a fixed start and end off a key and drops keys that don't fit. With the prefix
 * 'guides.how_to.', the key 'guides.how_to.create.title' becomes 'create.title'; with the suffix
 * '_name', 'text.marks_name' becomes 'text.marks'.
 */
type Below<Key, Prefix extends string, Suffix extends string = ''> = Key extends `${Prefix}${infer Rest}${Suffix}`
  ? Rest
  : never
type HowToKey = Below<MessageKey, 'guides.how_to.'>
/** A pair of messages: "<key>_name" and "<key>_text". */
type NamedKey = Below<HowToKey, '', '_name'>
/** A pair of messages: "<key>_label" and "<key>_text". */
type CalloutKey = Below<HowToKey, '', '_label'>

const node = (type: string, content: GuideNode[], attrs?: GuideNode['attrs']): GuideNode => ({ type, attrs, content })
const plain = (text: string): GuideNode => ({ type: 'text', text })
const marked = (text: string, type: 'bold' | 'italic'): GuideNode => ({ ...plain(text), marks: [{ type }] })
const line = (...parts: GuideNode[]) => node('paragraph', parts)
/**
 * List items and table cells hold block nodes, so callers pass whole paragraphs here rather than
 * bare text.
 */
const items = (lines: GuideNode[]) => lines.map((content) => node('listItem', [content]))
const row = (cellType: string, lines: GuideNode[]) =>
  node(
    'tableRow',
    lines.map((content) => node(cellType, [content])),
  )

export function buildHowToDocument(t: TFunction): GuideDocument {
  // The other helpers get their words through here, and the HowToKey type makes a misspelt or
  // removed message a compile error instead of a raw key on the page.
  const say = (key: HowToKey) => t(`guides.how_to.${key}`)
  const paragraph = (key: HowToKey) => line(plain(say(key)))
  // Level 2 opens a section; the part on picture sizes passes 3 to sit beneath the section on
  // images.
  const heading = (key: HowToKey, level = 2) => node('heading', [plain(say(key))], { level })
  const steps = (...keys: HowToKey[]) => node('orderedList', items(keys.map(paragraph)), { start: 1 })
  const bullets = (...keys: HowToKey[]) => node('bulletList', items(keys.map(paragraph)))
  // One key yields two messages: 'editor.left' reads 'editor.left_name' in bold, then a dash and
  // 'editor.left_text'. A new entry needs both messages.
  const namedLine = (key: NamedKey) => line(marked(say(`${key}_name`), 'bold'), plain(` — ${say(`${key}_text`)}`))
  const named = (...keys: NamedKey[]) => node('bulletList', items(keys.map(namedLine)))
  const callout = (kind: GuideCalloutKind, key: CalloutKey) =>
    node('callout', [line(marked(say(`${key}_label`), 'bold'), plain(` ${say(`${key}_text`)}`))], { kind })
  // The alt text reuses a message, in practice the title of the section the picture belongs to, so
  // pictures need no messages of their own.
  const picture = (src: string, alt: HowToKey) => ({ type: 'image', attrs: { src, alt: say(alt), width: '100%' } })
  // Classes go by the game's English names in every language.
  const classRow = (role: 'tank' | 'heal' | 'damage', characterClass: CharacterClass) =>
    row('tableCell', [
      paragraph(`classes.role_${role}`),
      line({ type: 'icon', attrs: { characterClass, size: 24 } }, plain(` ${formatEnumLabel(characterClass)}`)),
      paragraph(`classes.task_${role}`),
    ])

  // Several sections show the very thing they explain: a real quote, a table with class icons, and
  // one callout of each kind used here. When a feature's text changes, its sample next to it has
  // to be kept in step.
  return node('doc', [
    paragraph('intro'),
    callout('tip', 'short'),

    heading('create.title'),
    steps('create.step_1', 'create.step_2', 'create.step_3', 'create.step_4'),
    paragraph('create.cover'),

    heading('editor.title'),
    paragraph('editor.text'),
    picture(HOW_TO_PICTURES.editor, 'editor.title'),
    named('editor.left', 'editor.right', 'editor.top'),

    heading('text.title'),
    paragraph('text.text'),
    named('text.headings', 'text.marks', 'text.lists', 'text.quote', 'text.link'),
    node('blockquote', [paragraph('text.quote_example')]),

    heading('images.title'),
    paragraph('images.text'),
    steps('images.step_1', 'images.step_2', 'images.step_3'),
    heading('images.size_title', 3),
    paragraph('images.size_text'),
    picture(HOW_TO_PICTURES.sizeRow, 'images.size_title'),
    named('images.quick', 'images.own', 'images.reset', 'images.align'),
    callout('warning', 'images.warning'),

    heading('classes.title'),
    paragraph('classes.text'),
    picture(HOW_TO_PICTURES.classPicker, 'classes.title'),
    paragraph('classes.example'),
    node('table', [
      row('tableHeader', [
        paragraph('classes.col_role'),
        paragraph('classes.col_class'),
        paragraph('classes.col_task'),
      ]),
      classRow('tank', 'SHILLIEN_TEMPLAR'),
      classRow('heal', 'CARDINAL'),
      classRow('damage', 'STORM_SCREAMER'),
    ]),
    paragraph('classes.size'),

    heading('video.title'),
    paragraph('video.text'),
    bullets('video.links', 'video.size'),

    heading('table.title'),
    paragraph('table.text'),
    named('table.rows', 'table.header', 'table.delete'),

    heading('callouts.title'),
    paragraph('callouts.text'),
    callout('tip', 'callouts.tip'),
    callout('warning', 'callouts.warning'),

    heading('save.title'),
    named('save.save', 'save.draft', 'save.unsaved', 'save.publish', 'save.rights'),

    heading('reading.title'),
    paragraph('reading.text'),
    picture(HOW_TO_PICTURES.guidePage, 'reading.title'),
    named('reading.outline', 'reading.rating', 'reading.saved', 'reading.comments'),

    { type: 'horizontalRule' },
    line(marked(say('outro'), 'italic')),
  ])
}
