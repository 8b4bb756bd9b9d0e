/*
 * Describes the rich text editor for the showcase, rendering it through LazyRichTextEditor. The
 * editable demos start from an empty string in Stateful, whose field object supplies the editor's
 * value and change handler. The disabled demo passes fixed HTML and a handler that does nothing. A
 * Column of width 500 surrounds each editor.
 */
import { LazyRichTextEditor } from '@/components/RichTextEditor/LazyRichTextEditor'
import { Column } from '../../demo/layout'
import { noop } from '../../demo/noop'
import { Stateful } from '../../demo/Stateful'
import type { ShowcaseEntry } from '../../types'

export const richTextEditorEntry: ShowcaseEntry = {
  id: 'rich-text-editor',
  name: 'RichTextEditor',
  category: 'forms',
  description:
    'Rich text editor with formatting toolbar. Supports bold, italic, underline, strikethrough, lists, and links.',
  props: [
    { name: 'value', type: 'string', description: 'The HTML it starts with' },
    { name: 'onChange', type: '(html: string) => void', description: 'Reports every edit' },
    { name: 'label', type: 'string | LabelConfig', description: 'Names the field' },
    { name: 'error', type: 'string', description: 'Shown in place of the helper text' },
  ],
  demos: [
    {
      title: 'Default',
      description: 'Basic rich text editor with label',
      // The field object is spread first, so a prop written after it would win over one of the
      // same name. Label and placeholder are therefore safe to add, but a value placed here would
      // cut the editor off from the state.
      render: () => (
        <Column width={500}>
          <Stateful initial="">
            {(field) => <LazyRichTextEditor {...field} label="Description" placeholder="Start typing..." />}
          </Stateful>
        </Column>
      ),
    },
    {
      title: 'With Label Options',
      description: 'Required label with helper text',
      // The label is given in its object form here, because a plain string has no place for the
      // required flag.
      render: () => (
        <Column width={500}>
          <Stateful initial="">
            {(field) => (
              <LazyRichTextEditor
                {...field}
                label={{ text: 'Bio', required: true }}
                placeholder="Tell us about yourself..."
                helperText="Use the toolbar to format your text"
              />
            )}
          </Stateful>
        </Column>
      ),
    },
    {
      title: 'With Error',
      description: 'Error state with validation message',
      // The message is passed as a constant, so typing text does not clear it, even though it says
      // the field is required.
      render: () => (
        <Column width={500}>
          <Stateful initial="">
            {(field) => (
              <LazyRichTextEditor
                {...field}
                label="Message"
                placeholder="Enter your message..."
                error="This field is required"
              />
            )}
          </Stateful>
        </Column>
      ),
    },
    {
      title: 'Disabled',
      description: 'Disabled state with pre-filled content',
      // The content is an HTML string, not JSX: the tags inside the quotes are part of the value,
      // and new sample text must be valid markup too.
      render: () => (
        <Column width={500}>
          <LazyRichTextEditor
            label="Read Only Content"
            disabled
            onChange={noop}
            value="<p>This is <strong>formatted</strong> content that <em>cannot</em> be edited.</p>"
          />
        </Column>
      ),
    },
  ],
}
