/*
 * Lists files by name and size, each with a button that asks for its removal. It keeps no state,
 * so a row goes away only when the owner passes a new array.
 */
import { useTranslation } from 'react-i18next'
import { RemoveButton } from '@/components/IconButton/RemoveButton'
import { IconDocument } from '@/components/icons/IconDocument'
import { Typography } from '@/components/Typography/Typography'
import { formatFileSize } from './fileRules'
import styles from './FileUploader.module.css'

interface ChosenFilesProps {
  files: readonly File[]
  disabled: boolean
  /**
   * The index is a position in the current `files`, not a lasting id.
   */
  onRemove: (index: number) => void
}

export function ChosenFiles({ files, disabled, onRemove }: ChosenFilesProps) {
  const { t } = useTranslation()
  // The index in the key keeps files of the same name apart. Removing the first of a.png and b.png
  // turns the key 1:b.png into 0:b.png, so that row is mounted afresh. The file name in each
  // button's label tells the buttons apart.
  return (
    <ul className={styles.files} aria-label={t('common.file_uploader.selected_files')}>
      {files.map((file, index) => (
        <li key={`${index}:${file.name}`} className={styles.file}>
          <IconDocument size={16} className={styles.icon} aria-hidden />
          <Typography type="s-body" truncate className={styles.name}>
            {file.name}
          </Typography>
          <Typography type="xs-body" color="tertiary" noWrap>
            {formatFileSize(file.size)}
          </Typography>
          <RemoveButton
            aria-label={`${t('common.actions.remove')} ${file.name}`}
            size="xs"
            disabled={disabled}
            onClick={() => onRemove(index)}
          />
        </li>
      ))}
    </ul>
  )
}
