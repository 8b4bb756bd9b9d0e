/*
 * Shows the card while a tour is running, and nothing otherwise.
 */
import { TourCard } from './TourCard'
import { useTour } from './useTour'

export function TourRunner({ onOpenChat }: { onOpenChat: () => void }) {
  const tour = useTour()
  return tour && <TourCard tour={tour} onOpenChat={onOpenChat} />
}
