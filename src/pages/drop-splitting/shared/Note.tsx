import { Typography } from '@/components/Typography/Typography'

/** The small print under a field or a formula. */
export function Note({ children }: { children: string }) {
  return (
    <Typography type="xs-body" color="tertiary" tag="p">
      {children}
    </Typography>
  )
}
