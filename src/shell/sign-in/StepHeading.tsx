/*
 * Renders a step's title and description with ids made from `name`, which the form around it
 * refers to in its aria attributes, so the prefix must be the same there.
 */
import { Typography } from '@/components/Typography/Typography'
import styles from './SignIn.module.css'

interface StepHeadingProps {
  /** The two texts get the ids "<name>-title" and "<name>-description". */
  name: string
  title: string
  description: string
}

export function StepHeading({ name, title, description }: StepHeadingProps) {
  return (
    <div className={styles.heading}>
      <Typography tag="h1" type="2xl-strong" id={`${name}-title`}>
        {title}
      </Typography>
      <Typography tag="p" color="secondary" id={`${name}-description`}>
        {description}
      </Typography>
    </div>
  )
}
