/** One page of a list held in full. A page past the end, as after a deletion, falls back to the last. */
export function pageOf<Row>(rows: readonly Row[], page: number, size: number) {
  const totalPages = Math.max(1, Math.ceil(rows.length / size))
  const currentPage = Math.min(page, totalPages)
  return { rows: rows.slice((currentPage - 1) * size, currentPage * size), currentPage, totalPages }
}
