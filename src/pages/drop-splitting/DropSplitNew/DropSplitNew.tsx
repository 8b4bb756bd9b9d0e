/*
 * Renders the shared split page with the new method instead of its classic default.
 */
import { SplitMethod } from '@tarnwick/common'
import { DropSplitting } from '../DropSplitting/DropSplitting'

export function DropSplitNew() {
  return <DropSplitting method={SplitMethod.NEW} />
}
