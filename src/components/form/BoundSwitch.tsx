import { Switch, type SwitchProps } from '@/components/Switch/Switch'
import { useField, type BoundProps } from './useField'

export function BoundSwitch({ name, ...props }: BoundProps<SwitchProps, 'checked' | 'onBlur'>) {
  const field = useField<boolean | null>(name)
  return (
    <Switch {...props} name={name} checked={field.value ?? false} onChange={field.setValue} onBlur={field.onBlur} />
  )
}
