/*
 * Offers a picker for a JSON schema file, parses the chosen file in the browser and hands the
 * object to `onImport`. A file that can't be used shows a translated reason as the picker's error
 * instead.
 */
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { FileUploader } from '@/components/FileUploader/FileUploader'
import { useFormState } from '@/components/form/useFormState'
import { readSchemaFile, type ImportProblem } from './schemaFile'

/** Imports as soon as a usable file is chosen. */
export function SchemaImportField({ disabled, onImport }: { disabled: boolean; onImport: (content: object) => void }) {
  const { t } = useTranslation()
  const { isSubmitting } = useFormState()
  const [files, setFiles] = useState<File[]>([])
  const [problem, setProblem] = useState<ImportProblem>()

  async function choose(chosen: File[]) {
    setFiles(chosen)
    setProblem(undefined)
    // An empty choice stops here, with the old error already cleared.
    if (!chosen[0]) return
    const content = await readSchemaFile(chosen[0])
    if (typeof content === 'string') setProblem(content)
    else onImport(content)
  }

  return (
    <FileUploader
      size="s"
      label={t('boost_check_schemas.import.import_json')}
      accept=".json"
      value={files}
      onChange={choose}
      error={problem && t(`boost_check_schemas.import.${problem}`)}
      disabled={disabled || isSubmitting}
    />
  )
}
