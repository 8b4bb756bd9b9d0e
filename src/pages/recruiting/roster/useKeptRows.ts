import { replaceEqualDeep } from '@tanstack/react-query'
import { useState } from 'react'

/**
 * The server sorts and searches, so every answer is made of new objects. Rows that have not changed keep their old
 * ones here, and the table only moves them instead of drawing each again.
 */
export function useKeptRows<Row extends { id: number }>(answer: Row[] | undefined): Row[] {
  const [kept, setKept] = useState({ answer, rows: answer ?? [] })
  if (kept.answer === answer) return kept.rows

  const known = new Map(kept.rows.map((row) => [row.id, row]))
  const rows = (answer ?? []).map((row) => replaceEqualDeep(known.get(row.id), row))
  setKept({ answer, rows })
  return rows
}
