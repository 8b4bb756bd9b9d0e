import { useTranslation } from 'react-i18next'
import { IconButton } from '@/components/IconButton/IconButton'
import { IconDocument } from '@/components/icons/IconDocument'
import { IconTrash } from '@/components/icons/IconTrash'
import { Typography } from '@/components/Typography/Typography'
import { formatFileSize } from './fileRules'
import styles from './FileUploader.module.css'

interface ChosenFilesProps {
  files: readonly File[]
  disabled: boolean
  onRemove: (index: number) => void
}

export function ChosenFiles({ files, disabled, onRemove }: ChosenFilesProps) {
  const { t } = useTranslation()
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
          <IconButton
            icon={<IconTrash />}
            aria-label={`${t('common.actions.remove')} ${file.name}`}
            variant="ghost"
            color="danger"
            size="xs"
            disabled={disabled}
            onClick={() => onRemove(index)}
          />
        </li>
      ))}
    </ul>
  )
}
