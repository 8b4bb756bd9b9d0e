/*
 * Describes TimeField for the showcase. Times travel as plain strings in the form HH:mm, with the
 * empty string for no time. Enabled fields get their value and change handler from Stateful, so a
 * picked time is kept; the disabled ones show a fixed time with a handler that does nothing.
 */
import { TimeField } from '@/components/TimeField/TimeField'
import { Column } from '../../demo/layout'
import { noop } from '../../demo/noop'
import { Stateful } from '../../demo/Stateful'
import type { ShowcaseEntry } from '../../types'

export const timeFieldEntry: ShowcaseEntry = {
  id: 'time-field',
  name: 'TimeField',
  category: 'forms',
  description: 'Time input field with dropdown picker for hours and minutes.',
  props: [
    { name: 'value', type: 'string', description: 'HH:mm, or empty' },
    { name: 'minuteStep', type: 'number', default: '5', description: 'Between the minutes on offer' },
    { name: 'label', type: 'string | LabelConfig', description: 'Names the field' },
  ],
  demos: [
    {
      title: 'Size M (Default)',
      // An empty initial string means no time is set, which keeps the state a string throughout
      // instead of mixing in undefined.
      render: () => (
        <Column>
          <Stateful initial="">{(field) => <TimeField {...field} label="Start Time" size="m" />}</Stateful>
        </Column>
      ),
    },
    {
      title: 'Size S',
      render: () => (
        <Column>
          <Stateful initial="">{(field) => <TimeField {...field} label="Start Time" size="s" />}</Stateful>
        </Column>
      ),
    },
    {
      title: 'With Helper Text',
      // The time zone is named in the helper text only; the value holds hours and minutes and no
      // zone.
      render: () => (
        <Column>
          <Stateful initial="">
            {(field) => <TimeField {...field} label="Meeting Time" helperText="Server time (UTC)" />}
          </Stateful>
        </Column>
      ),
    },
    {
      title: 'With Error',
      render: () => (
        <Column>
          <Stateful initial="">
            {(field) => <TimeField {...field} label="Event Time" error="Please select a valid time" />}
          </Stateful>
        </Column>
      ),
    },
    {
      title: 'With Value',
      // Hours count from 00 to 23, so 14:30 is half past two in the afternoon. A new sample needs
      // the same two-digit form.
      render: () => (
        <Column>
          <Stateful initial="14:30">{(field) => <TimeField {...field} label="Scheduled Time" />}</Stateful>
        </Column>
      ),
    },
    {
      title: 'Minute Step 15',
      // A step of 15 leaves four minute choices per hour, against twelve with the default step of
      // 5.
      render: () => (
        <Column>
          <Stateful initial="">
            {(field) => <TimeField {...field} label="Appointment" minuteStep={15} helperText="15 minute intervals" />}
          </Stateful>
        </Column>
      ),
    },
    {
      title: 'Disabled',
      render: () => (
        <Column>
          <TimeField label="Locked Time" value="09:00" disabled onChange={noop} />
        </Column>
      ),
    },
    {
      title: 'Disabled with Error',
      // The value is out of range on purpose to suit the message, as hour 25 does not exist. The
      // error is still passed by hand and does not come from a check of the value.
      render: () => (
        <Column>
          <TimeField label="Invalid Time" value="25:00" disabled error="Invalid time format" onChange={noop} />
        </Column>
      ),
    },
  ],
}
