/*
 * Describes the DatepickerField component for the gallery, with single dates, a range, sizes,
 * states and limits. DateDemo holds one date for the samples that take a choice, while the range
 * sample uses Stateful because its value has a different shape. Demos that need the current day
 * store it in state when they mount, so it stays the same across renders.
 */
import { addDays, startOfToday } from 'date-fns'
import { useState } from 'react'
import { EMPTY_RANGE } from '@/components/DatepickerField/calendar'
import { DatepickerField, type DatepickerBaseProps } from '@/components/DatepickerField/DatepickerField'
import { Row, Column } from '../../demo/layout'
import { noop } from '../../demo/noop'
import { Stateful } from '../../demo/Stateful'
import type { ShowcaseEntry } from '../../types'

function DateDemo(props: DatepickerBaseProps) {
  // The type has to be spelled out, since null alone would infer a state that accepts nothing but
  // null. Null stands for no date, both at the start and after clearing.
  const [date, setDate] = useState<Date | null>(null)
  return <DatepickerField {...props} value={date} onChange={setDate} />
}

function DisabledDateDemo() {
  // The function itself is passed, not its result, so React calls it on the first render only.
  // Calling it in the body would create a new Date object each time.
  const [today] = useState(startOfToday)
  return <DatepickerField label="Disabled" disabled value={today} onChange={noop} />
}

/**
 * Takes one midnight and counts both limits from it with addDays, so they move together. A page
 * left open past midnight keeps the old limits until the demo mounts again.
 */
function BoundedDateDemo() {
  const [today] = useState(startOfToday)
  return (
    <DateDemo
      label="Select Date"
      clearable
      helperText="Select a date within the next 30 days"
      minDate={addDays(today, -7)}
      maxDate={addDays(today, 30)}
    />
  )
}

export const datepickerFieldEntry: ShowcaseEntry = {
  id: 'datepicker-field',
  name: 'DatepickerField',
  category: 'forms',
  description: 'Date selection input with calendar dropdown. Supports single date and date range selection.',
  props: [
    { name: 'value', type: 'Date | DateRange | null', description: 'The choice' },
    { name: 'range', type: 'boolean', default: 'false', description: 'Takes a start and an end' },
    { name: 'minDate', type: 'Date', description: 'The first day on offer' },
    { name: 'label', type: 'string | LabelConfig', description: 'Names the field' },
  ],
  demos: [
    {
      title: 'Single Date',
      description: 'Select a single date with clearable option',
      render: () => (
        <Column width={300}>
          <DateDemo label="Date" clearable />
        </Column>
      ),
    },
    {
      title: 'Date Range',
      description: 'Select start and end dates',
      // The field starts from EMPTY_RANGE and not null, which gives Stateful a range type to infer
      // for its value and handler.
      render: () => (
        <Column width={300}>
          <Stateful initial={EMPTY_RANGE}>
            {(field) => <DatepickerField {...field} label="Date Range" range clearable />}
          </Stateful>
        </Column>
      ),
    },
    {
      title: 'Sizes',
      description: 'Small and medium sizes',
      render: () => (
        <Row even align="end">
          <DateDemo label="Small" size="s" />
          <DateDemo label="Medium" size="m" />
        </Row>
      ),
    },
    {
      title: 'States',
      description: 'Error and disabled states',
      render: () => (
        <Row even align="start">
          <DatepickerField label="With Error" error="Date is required" value={null} onChange={noop} />
          <DisabledDateDemo />
        </Row>
      ),
    },
    {
      title: 'With Min/Max Date',
      description: 'Restrict selectable dates',
      render: () => (
        <Column width={300}>
          <BoundedDateDemo />
        </Column>
      ),
    },
  ],
}
