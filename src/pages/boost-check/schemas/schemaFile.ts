/*
 * Turns a schema and its sections into a named JSON text, and reads such a file back, answering
 * with a problem code instead of throwing.
 */
import type { BoostCheckSchema, BoostCheckSchemaExport, BoostCheckSection } from '@/api/records/boostCheck'
import { isRecord } from '@/utils/validators'

export function toSchemaFile({ name, description }: BoostCheckSchema, sections: BoostCheckSection[]) {
  const content: BoostCheckSchemaExport = { name, description, sections }
  // Each run of whitespace becomes one hyphen: "My  Boss List" gives "my-boss-list-schema.json".
  return { fileName: `${name.toLowerCase().replace(/\s+/g, '-')}-schema.json`, text: JSON.stringify(content, null, 2) }
}

export type ImportProblem = 'read_error' | 'parse_error' | 'invalid_format'

/** Only the name is looked at; judging the rest is the server's job. */
export async function readSchemaFile(file: Pick<Blob, 'text'>): Promise<object | ImportProblem> {
  const text = await file.text().catch(() => undefined)
  if (text === undefined) return 'read_error'
  try {
    const content: unknown = JSON.parse(text)
    if (content === null) return 'parse_error'
    // An empty name is refused just like a missing one.
    return isRecord(content) && content.name ? content : 'invalid_format'
  } catch {
    return 'parse_error'
  }
}
