/** "Blood Coin" gives "BCs"; a single word stays as it is. */
export function abbreviateCurrencyName(name: string): string {
  const words = name.trim().split(/\s+/)
  return words.length < 2 ? name : `${words.map(([letter = '']) => letter.toUpperCase()).join('')}s`
}
